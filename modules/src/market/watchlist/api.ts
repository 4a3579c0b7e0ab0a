import type { FetchConfig } from 'packages/network';

export enum ProWatchlistCategory {
  SPOT = 'pro',
  PERPS = 'futures',
}

const spot = '/v2/retail-tools/watchlists';
const pro = (category: ProWatchlistCategory) => `/v3/user/watchlist/${category}`;

export const getFavoriteMarkets = (): FetchConfig<{ payload: { currencies?: string[] } }> => ({
  url: spot,
  showSnackbarOnError: false,
});

export const putFavoriteMarkets = (currencies: string[]): FetchConfig => ({
  method: 'put',
  url: spot,
  data: { payload: { currencies } },
});

export const getProWatchlist = (category: ProWatchlistCategory): FetchConfig<{ data: { assets?: string[] } }> => ({
  url: pro(category),
  showSnackbarOnError: false,
});

export const putProWatchlist = (category: ProWatchlistCategory, assets: string[]): FetchConfig => ({
  method: 'put',
  url: pro(category),
  data: { payload: { assets } },
});
