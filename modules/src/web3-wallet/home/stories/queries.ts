import { useQueries } from '@tanstack/react-query';
import { getJSONWithDuration } from 'modules/shared/stories/getJSONWithDuration';
import { story, type W3WStory } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys, useQuery } from 'packages/network';
import { contentList } from 'packages/network/content/contentService';

const FRESH_MS = 15 * 60_000;

/** What the exchange has to tell about the web3 wallet, in the customer's language. */
export function useQueryOnboardingStories() {
  const { language } = useTranslation().i18n;
  return useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_ONBOARDING_STORIES_QUERY_KEY, language],
    queryFn: () => contentList('web-3-onboarding-stories', story, { language, _sort: 'order:ASC' }),
    // Kept for the next start: the stories are there at once, and don't push the page down when they load.
    meta: { persist: [story] },
  });
}

/** The films of a story, page by page. */
export const useQueriesOnboardingLotties = (contents: W3WStory['contents']) =>
  useQueries({
    queries: contents.map(({ url }, index) => ({
      queryKey: [RetailQueryKeys.WEB3WALLET_ONBOARDING_LOTTIE_STORY_QUERY_KEY, index + 1, url],
      queryFn: () => getJSONWithDuration(url),
      staleTime: FRESH_MS,
    })),
  });
