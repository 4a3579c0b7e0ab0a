import { RetailQueryKeys, request, useFetch, useQuery } from 'packages/network';
import { amount } from 'packages/network/form';

export const fetchMinTrade = ({ currencyGroup }: { currencyGroup: string }) =>
  request({
    url: '/v2/trade/minimum-trade/',
    params: { currency: `${currencyGroup.toUpperCase()}-IDR` },
    showSnackbarOnError: false,
    answer: { payload: { minTrade: [{ minTradingAmount: amount }] } },
  });

/** The smallest purchase of a coin, in rupiah as decimal text. Asked for at each visit: the exchange changes it at any time. */
export function useQueryMinTrade(params: { currencyGroup: string }) {
  const fetch = useFetch(fetchMinTrade);
  return useQuery({
    queryKey: [RetailQueryKeys.TRADING_MINIMUM_TRADE_QUERY_KEY, params],
    queryFn: async () => {
      const [minimum] = (await fetch(params)).data.payload.minTrade;
      if (!minimum) throw new Error('No smallest purchase');
      return minimum.minTradingAmount;
    },
    staleTime: 0,
  });
}
