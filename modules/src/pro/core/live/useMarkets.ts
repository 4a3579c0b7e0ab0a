import { combineQueries, type QueryState } from 'packages/network';
import { useRef } from 'react';
import { useQueryPerpsInstruments, useQueryPerpsTickers } from '../perps/queries';
import { type PerpsTicker, perpsMarkets, usePerpsStore } from '../stores/usePerpsStore';
import { type ProMarketTicker, useProStore } from '../stores/useProStore';
import { spotStream } from './spotStream';

/** Selects from a store, and stands still while nobody sees it: a hidden list is never drawn. */
function useWhileInView<Store, Value>(isInView: boolean, select: (store: Store) => Value) {
  const last = useRef<{ value: Value }>(undefined);
  return (store: Store): Value => {
    if (isInView || !last.current) last.current = { value: select(store) };
    return last.current.value;
  };
}

/** All spot markets with their prices, about once a second. `useFeeds` brings them. */
export function useSpotMarkets(isInView = true): QueryState<ProMarketTicker[]> {
  const data = useProStore(
    useWhileInView(isInView, ({ market }) => (market.market.size ? [...market.market.values()] : undefined)),
  );
  return { data, isError: spotStream.useIsDown(), refetch: spotStream.retry };
}

/** The same of all futures markets that have rules, whether they are live or not. */
export function usePerpsMarkets(isInView = true): QueryState<PerpsTicker[]> {
  const state = combineQueries<unknown[], true>([useQueryPerpsInstruments(), useQueryPerpsTickers()], () => true);
  const data = usePerpsStore(
    useWhileInView(isInView, (store) =>
      store.instrument.instruments && store.market.tickers.size ? perpsMarkets(store) : undefined,
    ),
  );
  return { ...state, data };
}
