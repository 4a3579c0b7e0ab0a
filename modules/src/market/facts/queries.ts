/*
 * Fetches what is known of a coin and keeps the answers under keys that name the coin. The three
 * hooks work alike: useFetch wraps a request from the api file, and the query function hands on
 * only the inner part of the answer.
 */
import { RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { coinFigures, getAssetInfo, getCoinMetrics, getTradingActivity } from './api';

const { MARKET_TRADING_ACTIVITY_QUERY_KEY, TRADING_COIN_METRICS_QUERY_KEY } = RetailQueryKeys;
const K_MARKET_ASSET_INFO = 'market-asset-info';
const HOUR_MS = 3_600_000;

export function useQueryDovraTradingActivity({ currencyGroup }: { currencyGroup: string }) {
  const fetch = useFetch(getTradingActivity);
  return useQuery({
    queryKey: [MARKET_TRADING_ACTIVITY_QUERY_KEY, { currencyGroup }],
    queryFn: async () => (await fetch(currencyGroup)).data.data,
  });
}

/** They change slowly: an answer serves for an hour, and is there at once when the app starts again. */
export function useQueryCoinMetrics(currency: string) {
  const fetch = useFetch(getCoinMetrics);
  // The key holds the code as it was given, while the request writes it in small letters, so BTC
  // and btc would be two entries for one coin.
  return useQuery({
    queryKey: [TRADING_COIN_METRICS_QUERY_KEY, currency],
    queryFn: async () => (await fetch(currency)).data.payload,
    staleTime: HOUR_MS,
    meta: { persist: coinFigures },
  });
}

export function useQueryMarketAssetInfo({ currencyId }: { currencyId: number }) {
  const fetch = useFetch(getAssetInfo);
  return useQuery({
    queryKey: [K_MARKET_ASSET_INFO, currencyId],
    queryFn: async () => (await fetch(currencyId)).data.data,
  });
}
