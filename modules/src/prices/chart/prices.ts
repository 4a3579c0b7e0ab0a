import { useQueryClient } from '@tanstack/react-query';
import type { ChartInterval } from 'modules/shared/charts/intervals';
import { useDocumentData } from 'modules/shared/documents/useDocumentData';
import { useIsFirestoreEnabled } from 'modules/shared/documents/useIsFirestoreEnabled';
import { RetailQueryKeys, request, useFetch, useQuery } from 'packages/network';
import { amount, type Formed, number, readerOf } from 'packages/network/form';
import { useEffect, useMemo } from 'react';

/** What a price did in a span of time, in rupiah. */
const candle = {
  /** When it began, in seconds: what a candle is known by. */
  block: number,
  open: amount,
  high: amount,
  low: amount,
  close: amount,
};
export type PriceCandle = Formed<typeof candle>;
const readCandle = readerOf(candle);

type PriceParams = { currencyGroup: string; interval: ChartInterval };

const getPrices = ({ currencyGroup, ...params }: PriceParams) =>
  request({
    url: `/v2/trade/chart/${currencyGroup.toLowerCase()}`,
    params,
    showSnackbarOnError: false,
    answer: { payload: { chart: [candle] } },
  });

const keyOf = (params: PriceParams) => [RetailQueryKeys.TRADING_PRICES_QUERY_KEY, params];

/** The price history of a coin as the exchange last told it, oldest first. */
function useQueryPricesConfig(params: PriceParams) {
  const fetch = useFetch(getPrices);
  return useQuery({
    queryKey: keyOf(params),
    queryFn: async () => (await fetch(params)).data.payload.chart,
  });
}

/** The candle that is still moving. */
function useQueryNewPricePointFirestore({ currencyGroup, interval }: PriceParams, enabled = true) {
  const path = enabled && `chart-latest-candles/${currencyGroup.toUpperCase()}-IDR`;
  const [candles] = useDocumentData<Record<ChartInterval, unknown>>(path);
  const latest = candles?.[interval];
  return useMemo(() => readCandle(latest), [latest]);
}

/** The history with its newest candle renewed, or followed by the next one. */
export function withLatest(history: PriceCandle[], latest: PriceCandle): PriceCandle[] {
  if (history.some(({ block }) => block === latest.block)) {
    return history.map((candle) => (candle.block === latest.block ? latest : candle));
  }
  const last = history.at(-1);
  return last && last.block > latest.block ? history : [...history, latest];
}

/** Whether candles are missing between the history and the newest one, as after a while on another screen. */
function hasHole(history: PriceCandle[], latest: PriceCandle): boolean {
  const [before, last] = history.slice(-2);
  return Boolean(before && last) && latest.block - last!.block > 1.5 * (last!.block - before!.block);
}

/**
 * The price history of a coin up to this moment. Each live candle goes into the history that is kept: once the next one
 * begins, the line would otherwise jump across the place of the last.
 */
export function useQueryPrices(params: PriceParams) {
  const client = useQueryClient();
  const query = useQueryPricesConfig(params);
  const latest = useQueryNewPricePointFirestore(params, useIsFirestoreEnabled());
  const { dataUpdatedAt } = query;

  // biome-ignore lint/correctness/useExhaustiveDependencies: for each new candle, and for each new history
  useEffect(() => {
    const queryKey = keyOf(params);
    const history = client.getQueryData<PriceCandle[]>(queryKey);
    if (!history || !latest) return;
    if (hasHole(history, latest)) void client.refetchQueries({ queryKey, stale: true });
    // With its old age: the history itself has not been asked for again.
    client.setQueryData(queryKey, withLatest(history, latest), { updatedAt: dataUpdatedAt });
  }, [client, latest, dataUpdatedAt]);

  return query;
}
