/*
 * Turns the markets that the two stores hold into lists with the loading state of a query, so a
 * screen can treat them like any answer. Prices come out of the stores through `useCalmStore`;
 * failure and retry come from the stream for spot, and from two queries for futures.
 */
import { combineQueries, type QueryState } from 'packages/network';
import { useMemo } from 'react';
import { useQueryPerpsInstruments, useQueryPerpsTickers } from '../futures/queries';
import { type PerpsTicker, usePerpsStore } from '../stores/usePerpsStore';
import { type ProMarketTicker, useProStore } from '../stores/useProStore';
import { spotStream } from './spotStream';
import { useCalmStore } from './useCalmStore';

const spotMarkets = () => useProStore.getState().market.market;
const futuresMarkets = () => usePerpsStore.getState().market.tickers;

/** All spot markets with their prices, about once a second. `useFeeds` brings them. */
export function useSpotMarkets(isInView = true): QueryState<ProMarketTicker[]> {
  const markets = useCalmStore(useProStore.subscribe, spotMarkets, isInView);
  // An empty map counts as not loaded: it gives undefined, not an empty list.
  const data = useMemo(() => (markets.size ? [...markets.values()] : undefined), [markets]);
  return { data, isError: spotStream.useIsDown(), refetch: spotStream.retry };
}

/** The same of all futures markets that have rules, whether they are live or not. */
export function usePerpsMarkets(isInView = true): QueryState<PerpsTicker[]> {
  const state = combineQueries<unknown[], true>([useQueryPerpsInstruments(), useQueryPerpsTickers()], () => true);
  const instruments = usePerpsStore(({ instrument }) => instrument.instruments);
  const tickers = useCalmStore(usePerpsStore.subscribe, futuresMarkets, isInView);
  // A ticker without an instrument is dropped: tickers A and B with rules for A alone give [A].
  // Until both sides are there, data stays undefined.
  const data = useMemo(
    () =>
      instruments && tickers.size ? [...tickers.values()].filter(({ symbol }) => instruments.has(symbol)) : undefined,
    [instruments, tickers],
  );
  // `data` comes last to replace the mere `true` of the combined queries.
  return { ...state, data };
}
