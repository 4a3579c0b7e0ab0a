/*
 * Reads and writes the customer's favorite wallets as a list of currency codes. Both requests use
 * one path and the same payload shape.
 */
import { useMutateSavedList, useQuerySavedList } from 'modules/shared/savedList/savedList';
import { type FetchConfig, RetailQueryKeys, request, useFetch } from 'packages/network';
import { text } from 'packages/network/form';

const url = '/v2/util/favorite/wallet';
/**
 * Reading and saving must share this key, or a save would concern a different list from the one on
 * display.
 */
const queryKey = [RetailQueryKeys.WALLET_FAVORITE_QUERY_KEY];

const getFavoriteWallets = () =>
  request({ url, showSnackbarOnError: false, answer: { payload: { currencies: [text] } } });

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
