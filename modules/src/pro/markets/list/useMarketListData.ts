/*
 * Turns the tickers of the live stores into sorted, filtered rows for the market lists. The spot
 * and perps hooks drop what is switched off, map each ticker to a row and sort;
 * `useMarketListData` picks one of the two, and the pill and watchlist hooks narrow its result.
 * Both row makers remember their rows by ticker, and the single-market hook shares them, so a list
 * and its cards get the same objects. In the results, undefined data means not there yet, and an
 * empty array means there are none.
 */
import { useCalmStore, usePerpsMarkets, useSpotMarkets } from 'modules/pro/core/live/public';
import {
  calculateSettlementVolume,
  type PerpsTicker,
  type ProMarketTicker,
  usePerpsStore,
  useProStore,
  useTokenStatsStore,
} from 'modules/pro/core/public';
import { FeatureFlagStatus, featureControlStore, getFeatureStatus } from 'packages/navigation/featureControl';
import { combineQueries, type QueryState } from 'packages/network';
import { useMemo } from 'react';
import { ProWatchlistCategory } from '../watchlist/api';
import { useProWatchlist } from '../watchlist/queries';
import { filterMarkets, type MarketFilter, type MarketSort, type ProMarketListItem, sortMarkets } from './marketList';

/** A market that hasn't moved keeps its row, so that lists leave it alone. */
function keepingRows<Ticker extends object>(toRow: (ticker: Ticker) => ProMarketListItem) {
  // Keyed by the ticker object itself, so a row stays the same until the store puts a new ticker
  // in its place. A ticker changed in place would go on showing its old figures. The weak keys let
  // rows go together with tickers that nobody holds any more.
  const rows = new WeakMap<Ticker, ProMarketListItem>();
  return (ticker: Ticker) => {
    const row = rows.get(ticker) ?? toRow(ticker);
    rows.set(ticker, row);
    return row;
  };
}

const spotRow = keepingRows(({ symbol, price, changes, volumeQuote }: ProMarketTicker) => ({
  symbol,
  price,
  changes,
  volume: volumeQuote,
}));
/**
 * The volume is converted with the last price, so that it stands in the currency of the price like
 * the spot one. The cache keeps this sum from being done again for a ticker that hasn't changed.
 */
const perpsRow = keepingRows(({ symbol, lastPrice, changes, volume }: PerpsTicker) => ({
  symbol,
  price: lastPrice,
  changes,
  volume: calculateSettlementVolume(volume, lastPrice).toNumber(),
}));

/**
 * One shared object, so that a market without a ticker gives the same reference at each read. NaN,
 * unlike 0, tells an unknown figure from a real one, and `sortMarkets` puts it last.
 */
const unknown = { price: Number.NaN, changes: Number.NaN, volume: Number.NaN };
const figures = {
  [ProWatchlistCategory.SPOT]: {
    subscribe: useProStore.subscribe,
    of(symbol: string): Omit<ProMarketListItem, 'symbol'> {
      const ticker = useProStore.getState().market.market.get(symbol);
      return ticker ? spotRow(ticker) : unknown;
    },
  },
  [ProWatchlistCategory.PERPS]: {
    subscribe: usePerpsStore.subscribe,
    of(symbol: string): Omit<ProMarketListItem, 'symbol'> {
      const ticker = usePerpsStore.getState().market.tickers.get(symbol);
      return ticker ? perpsRow(ticker) : unknown;
    },
  },
};

/** What one market does at the moment. */
export function useMarketFigures(category: ProWatchlistCategory, symbol: string, isLive: boolean) {
  const { subscribe, of } = figures[category];
  // The reader returns the remembered row and not a fresh object, so two reads without a new
  // ticker are equal by reference.
  return useCalmStore(subscribe, () => of(symbol), isLive);
}

/** The pairs that the exchange offers. They follow their prices while `isLive`. */
export function useSpotMarketListData(
  sortBy: MarketSort = 'VOL_DESC',
  isLive = false,
): QueryState<ProMarketListItem[]> {
  const { data: tickers, ...state } = useSpotMarkets(isLive);
  // The value is used only as a dependency below: `getFeatureStatus` gets no store passed to it,
  // so without this the list would keep its old choice after a switch.
  const offer = featureControlStore();
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is offered changes with it
  const data = useMemo(() => {
    // The switch belongs to the base token: "BTC-IDR" is looked up as "BTC". Only OFF hides a
    // pair; any other status leaves it in the list.
    const isOffered = ({ symbol }: ProMarketTicker) =>
      getFeatureStatus('trade', { token: symbol.split('-')[0] }) !== FeatureFlagStatus.OFF;
    return tickers && sortMarkets(tickers.filter(isOffered).map(spotRow), sortBy);
  }, [tickers, offer, sortBy]);
  return { ...state, data };
}

/** The futures markets that the exchange offers, as `useSpotMarketListData`. */
export function usePerpsMarketListData(
  sortBy: MarketSort = 'VOL_DESC',
  isLive = false,
): QueryState<ProMarketListItem[]> {
  const { data: tickers, ...state } = usePerpsMarkets(isLive);
  const instruments = usePerpsStore(({ instrument }) => instrument.instruments);
  const data = useMemo(() => {
    // A contract without an instrument stays in the list, as do all of them while the instruments
    // aren't loaded, because undefined isn't OFF.
    const isOffered = ({ symbol }: PerpsTicker) => instruments?.get(symbol)?.status !== FeatureFlagStatus.OFF;
    return tickers && sortMarkets(tickers.filter(isOffered).map(perpsRow), sortBy);
  }, [tickers, instruments, sortBy]);
  return { ...state, data };
}

type Options = {
  category: ProWatchlistCategory;
  sortBy?: MarketSort;
  isLive: boolean;
};

/** The markets of one kind. */
export function useMarketListData({ category, sortBy, isLive }: Options): QueryState<ProMarketListItem[]> {
  const isSpot = category === ProWatchlistCategory.SPOT;
  // Both hooks run at each render, since hooks can't be called conditionally. Only the one of the
  // chosen kind is told to be live.
  const spot = useSpotMarketListData(sortBy, isLive && isSpot);
  const perps = usePerpsMarketListData(sortBy, isLive && !isSpot);
  return isSpot ? spot : perps;
}

/** Those that a pill leaves. An empty list means that there are none, not that they are on their way. */
export function useFilteredMarkets(
  markets: QueryState<ProMarketListItem[]>,
  category: ProWatchlistCategory,
  filter: MarketFilter,
): QueryState<readonly ProMarketListItem[]> {
  const { isLoading, pro, perps } = useTokenStatsStore();
  const stats = category === ProWatchlistCategory.SPOT ? pro : perps;
  const { data } = markets;
  const left = useMemo(() => data && filterMarkets(data, filter, stats), [data, filter, stats]);
  const isNamed = filter === 'TRENDING' || filter === 'NEW';
  // Those two pills depend on names from the token stats, so finding nothing before the stats
  // arrive proves nothing and is passed on as undefined. Rows that are already found stay visible
  // while loading goes on. Risers and fallers come from the rows themselves and don't wait.
  return { ...markets, data: isNamed && isLoading && !left?.length ? undefined : left };
}

/** The markets that the customer follows, in the order of the list or in their own. */
export function useProWatchlistItem({
  keepWatchlistOrder = false,
  ...options
}: Options & { keepWatchlistOrder?: boolean }): QueryState<ProMarketListItem[]> {
  const markets = useMarketListData(options);
  const watchlist = useProWatchlist(options.category);
  return combineQueries([markets, watchlist], (rows, symbols) => {
    // Filtering the rows keeps the order of `sortBy`.
    if (!keepWatchlistOrder) return rows.filter(({ symbol }) => symbols.includes(symbol));
    const bySymbol = new Map(rows.map((row) => [row.symbol, row]));
    // Going through the symbols keeps the customer's order instead, and a followed market without
    // a row, such as one that is switched off, drops out.
    return symbols.flatMap((symbol) => bySymbol.get(symbol) ?? []);
  });
}
