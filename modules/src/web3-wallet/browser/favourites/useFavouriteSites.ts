import { useMutateSavedList, useQuerySavedList } from 'modules/shared/savedList/savedList';
import { useAuthW3W, useWeb3Fetch, web3Request } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { type QueryState, RetailQueryKeys, tellFailure } from 'packages/network';
import { currentSignIn } from 'packages/network/call/signIn';
import { anything, type Formed, maybe, readerOf, text } from 'packages/network/form';
import { useMemo } from 'react';
import { appendPrefixHttps } from '../addresses';
import { tellLimit, useBrowserLimit } from '../settings';
import { findSitesInfo } from '../sites/siteInfo';

const site = { id: text, link: text, title: maybe(text), image_url: maybe(text) };
export type FavouriteSite = Formed<typeof site>;

const getSites = () =>
  web3Request({
    url: '/v3/web3wallet/favorite-sites',
    // The page says so in their place.
    showSnackbarOnError: false,
    answer: { data: { sites: maybe([anything]) } },
  });
const putSites = (sites: unknown[]) =>
  web3Request({ url: '/v3/web3wallet/favorite-sites', method: 'put', data: { payload: { sites } }, answer: {} });

const readSite = readerOf(site);
// A saved list holds texts. In these a site keeps what the exchange has written to it, and the app knows nothing of.
const write = (site: unknown) => JSON.stringify(site);
const read = (entries: string[]) => entries.flatMap((entry) => readSite(JSON.parse(entry)) ?? []);

const isAt = ({ link }: FavouriteSite, address: string) => appendPrefixHttps(link) === address;

/** The sites that the customer has chosen, in their order. */
export function useFavouriteSites() {
  const { t } = useTranslation();
  const { user } = useAuthW3W();
  const limit = useBrowserLimit('max_number_of_favorite_sites');
  const fetchSites = useWeb3Fetch(getSites);
  const sendSites = useWeb3Fetch(putSites);
  const queryKey = [RetailQueryKeys.WEB3WALLET_BROWSER_FAVOURITE_SITES_QUERY_KEY, user?.user_id ?? ''];
  const { data, editable, isError, errorUpdateCount, refetch } = useQuerySavedList(queryKey, async () =>
    (await fetchSites()).data.data.sites.map(write),
  );
  const { mutate } = useMutateSavedList(queryKey, async (entries) => {
    const signIn = currentSignIn();
    const sites = await findSitesInfo(entries.map((entry) => JSON.parse(entry) as FavouriteSite));
    // Pages take their time, and the next customer has a list of their own.
    if (!signIn.isOver()) await sendSites(sites);
  });
  const sites = useMemo(() => data && read(data), [data]);

  /** Each change is made to the latest list, whoever has changed that last. */
  const change = (edit: (sites: FavouriteSite[]) => FavouriteSite[]) => {
    if (!editable) return;
    const written = new Map(editable.map((entry) => [readSite(JSON.parse(entry))?.id, entry]));
    mutate(edit(read(editable)).map((site) => written.get(site.id) ?? write(site)));
  };
  return {
    sites: { data: sites, isError, errorUpdateCount, refetch } as QueryState<FavouriteSite[]>,
    change,
    /** Nothing changes before the list is there: each save replaces it. */
    canChange: editable !== undefined,
    /** Whether there is room for one more beside so many. */
    canAdd: (count = sites?.length ?? 0) => editable !== undefined && count < limit,
    async tellWhyNot(): Promise<void> {
      if (editable) return tellLimit(t('web3.browser.max_favorites_reached.snackbar'));
      const { error } = await refetch();
      if (error) tellFailure(error, t('error.refresh_failed'));
    },
    isFavourite: (address: string) => sites?.some((site) => isAt(site, address)) ?? false,
    toggle: (address: string) =>
      change((sites) => {
        const others = sites.filter((site) => !isAt(site, address));
        return others.length < sites.length ? others : [...sites, newSite(address)];
      }),
  };
}

export const newSite = (address: string): FavouriteSite => ({
  id: String(Date.now()),
  link: appendPrefixHttps(address),
});
