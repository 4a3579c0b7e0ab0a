import { atServersPace, type Polled, useFetch, useQuery } from 'packages/network';
import { getPriceChanges, type MarketTicker } from './api';

const K_TRADING_PRICE_CHANGES_QUERY_KEY = 'trade_price-changes';

const listOf = ({ list }: Polled<MarketTicker>) => list;

/**
 * What currencies cost right now: one, as the only entry of the list, or all of them. A currency that the exchange has no
 * price for is missing. Asks again at the exchange's pace while the screen is in sight, unless `enableRefetch` is false.
 */
export function useQueryMarketTickers({
  currencyGroup,
  enabled = true,
  enableRefetch = true,
}: {
  currencyGroup?: string;
  enabled?: boolean;
  enableRefetch?: boolean;
} = {}) {
  const fetch = useFetch(getPriceChanges);
  return useQuery({
    queryKey: [K_TRADING_PRICE_CHANGES_QUERY_KEY, currencyGroup],
    queryFn: async () => {
      const { price_changes, refresh_rate_seconds } = (await fetch(currencyGroup)).data.data;
      return { list: price_changes, refresh_rate_seconds };
    },
    enabled,
    select: listOf,
    refetchInterval: enableRefetch && atServersPace,
  });
}
