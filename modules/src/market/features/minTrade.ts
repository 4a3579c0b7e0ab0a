import { type FetchConfig, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { readDecimalText } from 'packages/utils/readAmount';

type MinTrade = { payload: { minTrade?: { minTradingAmount?: number | string }[] } };

export const fetchMinTrade = ({ currencyGroup }: { currencyGroup: string }): FetchConfig<MinTrade> => ({
  url: '/v2/trade/minimum-trade/',
  params: { currency: `${currencyGroup.toUpperCase()}-IDR` },
  showSnackbarOnError: false,
});

/** The smallest purchase of a coin, in rupiah as decimal text. Asked for at each visit: the exchange changes it at any time. */
export function useQueryMinTrade(params: { currencyGroup: string }) {
  const fetch = useFetch(fetchMinTrade);
  return useQuery({
    queryKey: [RetailQueryKeys.TRADING_MINIMUM_TRADE_QUERY_KEY, params],
    queryFn: async () => {
      const minimum = readDecimalText((await fetch(params)).data.payload.minTrade?.[0]?.minTradingAmount);
      if (!minimum) throw new Error('No smallest purchase');
      return minimum.toFixed();
    },
    staleTime: 0,
  });
}
