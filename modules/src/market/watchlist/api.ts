/*
 * Reads and replaces a watchlist at one address; a write carries the complete list, so currencies
 * left out of it are dropped.
 */
import { type FetchConfig, request } from 'packages/network';
import { ifTold, text } from 'packages/network/form';

const url = '/v2/retail-tools/watchlists';

export const getFavoriteMarkets = () =>
  request({ url, showSnackbarOnError: false, answer: { payload: { currencies: ifTold([text]) } } });

export const putFavoriteMarkets = (currencies: string[]): FetchConfig => ({
  method: 'put',
  url,
  data: { payload: { currencies } },
});
