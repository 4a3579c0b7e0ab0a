import { useMutateSavedList, useQuerySavedList } from 'modules/shared/savedList/savedList';
import { type FetchConfig, RetailQueryKeys, useFetch } from 'packages/network';

const url = '/v2/util/favorite/wallet';
const queryKey = [RetailQueryKeys.WALLET_FAVORITE_QUERY_KEY];

const getFavoriteWallets = (): FetchConfig<{ payload: { currencies: string[] } }> => ({
  url,
  showSnackbarOnError: false,
});

const putFavoriteWallets = (currencies: string[]): FetchConfig => ({
  method: 'PUT',
  url,
  data: { payload: { currencies } },
});

export function useQueryFavoriteWallets() {
  const fetch = useFetch(getFavoriteWallets);
  return useQuerySavedList(queryKey, async () => (await fetch()).data.payload.currencies);
}

export const useMutatePutFavoriteWallets = () => useMutateSavedList(queryKey, useFetch(putFavoriteWallets));
