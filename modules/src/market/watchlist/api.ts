import type { FetchConfig } from 'packages/network';

const url = '/v2/retail-tools/watchlists';

export const getFavoriteMarkets = (): FetchConfig<{ payload: { currencies?: string[] } }> => ({
  url,
  showSnackbarOnError: false,
});

export const putFavoriteMarkets = (currencies: string[]): FetchConfig => ({
  method: 'put',
  url,
  data: { payload: { currencies } },
});
