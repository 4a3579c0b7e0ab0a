/*
 * Describes the requests that read and replace a customer's watchlist.
 */
import { type FetchConfig, request } from 'packages/network';
import { maybe, text } from 'packages/network/form';

/** The two kinds of markets; each has a watchlist of its own. */
export enum ProWatchlistCategory {
  /**
   * The values are part of the address: SPOT leads to `/v3/user/watchlist/pro`. Changing one
   * changes where lists are read and saved.
   */
  SPOT = 'pro',
  PERPS = 'futures',
}

const address = (category: ProWatchlistCategory) => `/v3/user/watchlist/${category}`;

export const getProWatchlist = (category: ProWatchlistCategory) =>
  request({ url: address(category), showSnackbarOnError: false, answer: { data: { assets: maybe([text]) } } });

/**
 * Only describes the request; the caller has to send it.
 */
export const putProWatchlist = (category: ProWatchlistCategory, assets: string[]): FetchConfig => ({
  method: 'put',
  url: address(category),
  data: { payload: { assets } },
});
