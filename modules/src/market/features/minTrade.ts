import { type FetchConfig, RetailQueryKeys, useFetch, useQuery } from 'packages/network';

type MinTrade = { payload: { minTrade?: { minTradingAmount?: number | string }[] } };

export const fetchMinTrade = ({ currencyGroup }: { currencyGroup: string }): FetchConfig<MinTrade> => ({
  url: '/v2/trade/minimum-trade/',
  params: { currency: `${currencyGroup.toUpperCase()}-IDR` },
  showSnackbarOnError: false,
});

/** The smallest purchase of a coin, in rupiah. Asked for at each visit: the exchange changes it at any time. */
export function useQueryMinTrade(params: { currencyGroup: string }) {
  const fetch = useFetch(fetchMinTrade);
  return useQuery({
    queryKey: [RetailQueryKeys.TRADING_MINIMUM_TRADE_QUERY_KEY, params],
    queryFn: async () => (await fetch(params)).data,
    staleTime: 0,
  });
}
