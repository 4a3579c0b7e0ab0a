/*
 * Asks for the four onboarding films as separate queries. The list calls the hook a fixed four
 * times, so the order of hooks stays the same on each render.
 */
import { getJSONWithDuration, type StoryPage } from 'modules/shared/stories/getJSONWithDuration';
import { K_LINK_DOVRA_CDN } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys, useQuery } from 'packages/network';

const FRESH_MS = 15 * 60_000;

/** The films that explain recurring buy, in the customer's language. */
export const useQueriesDCAOnboardingLotties = (): StoryPage[] => [useFilm(1), useFilm(2), useFilm(3), useFilm(4)];

function useFilm(page: number): StoryPage {
  const { i18n } = useTranslation();
  // Any language but Indonesian gets the English films. Page 2 ends in ID-SC2.json or EN-SC2.json.
  const folder = i18n.language === 'id' ? 'lottie-id/ID' : 'lottie-en/EN';
  const address = `${K_LINK_DOVRA_CDN}/dca-onboarding/${folder}-SC${page}.json`;
  return useQuery({
    queryKey: [RetailQueryKeys.DCA_ONBOARDING_LOTTIE_QUERY_KEY, page, address],
    queryFn: () => getJSONWithDuration(address),
    staleTime: FRESH_MS,
  });
}
