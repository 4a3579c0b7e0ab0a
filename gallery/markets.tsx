/*
 * Shows market rows twice: as the general market list draws them and as Pro does. The first kind
 * gets its whole market as a prop, and buttons can move the price of one of them. The Pro cards
 * get little more than a symbol, so sample figures are written to the shared Pro and Perps stores
 * when the module loads, before anything renders. The samples include odd cases such as a missing
 * price, NaN and zero volume.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import type { MarketListItem } from 'modules/market/list/api';
import { MarketTokenSummaryCardV2 } from 'modules/market/list/MarketTokenSummaryCardV2';
import { TopMoversSection } from 'modules/market/movers/public';
import { type PerpsTicker, type ProMarketTicker, usePerpsStore, useProStore } from 'modules/pro/core/public';
import { AssetCard } from 'modules/pro/markets/list/AssetCard';
import { MarketFilterTabs } from 'modules/pro/markets/list/MarketFilterTabs';
import type { MarketFilter, MarketSort } from 'modules/pro/markets/list/marketList';
import { QuickFilterListHeader } from 'modules/pro/markets/list/QuickFilterListHeader';
import { EmptyMarketSearch, SkeletonLoadingMarket } from 'modules/pro/markets/list/states';
import { SimpleChartLine } from 'modules/pro/markets/topMarkets/SimpleChartLine';
import { ProWatchlistCategory } from 'modules/pro/markets/watchlist/api';
import { ConfigInit } from 'packages/config';
import { queryClient } from 'packages/network/query/queryClient';
import { Box, Button } from 'packages/tessel-ui';
import { useState } from 'react';
import { Group, Page, say } from './parts';

// Runs once on import, after the imported modules have been evaluated and before any component
// here renders.
ConfigInit();

const DAY_MS = 86_400_000;
/**
 * Takes negative numbers too: inDays(-1) is this time yesterday. Dates relative to now keep the
 * new and the announced market in their states whenever the page is opened.
 */
const inDays = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString();

/**
 * The base that the other samples spread, so a field added here reaches all of them.
 */
const bitcoin: MarketListItem = {
  currency_group: 'BTC',
  currency_symbol: 'BTC',
  name: 'Bitcoin',
  color: '#C2640F',
  latest_price: 1_842_350_000,
  day: 1.86,
  week: 0,
  month: 0,
  year: 0,
  is_market_visible: true,
  is_trading_enabled: true,
  is_upcoming: false,
  earn: { interest_percentage: '1.2' },
};
/**
 * Fields after the spread win. Each entry needs a currency_symbol of its own, as that is the row's
 * key; currency_group stays BTC for all.
 */
const others: MarketListItem[] = [
  { ...bitcoin, currency_symbol: 'NEW', name: 'Listed yesterday', day: 0, listing_date: inDays(-1) },
  { ...bitcoin, currency_symbol: 'OFF', name: 'Switched off', day: -12.5, is_trading_enabled: false },
  { ...bitcoin, currency_symbol: 'SOON', name: 'Announced', is_upcoming: true, listing_date: inDays(3) },
  { ...bitcoin, currency_symbol: 'ODD', name: 'Without a price or a change', latest_price: undefined, day: Number.NaN },
];

/** Markets as rows of a list, and the cards of those that moved most. */
export default function Markets() {
  // latest_price is optional in the type, hence the !, which holds because the literal above sets
  // it.
  const [price, setPrice] = useState(bitcoin.latest_price!);
  // Returns a handler, so move(1_000_000) can be given to onPress directly. One press takes
  // 1,842,350,000 to 1,843,350,000, and only the first row changes.
  const move = (by: number) => () => setPrice(price + by);
  return (
    <QueryClientProvider client={queryClient}>
      <Page>
        <Group title={say('Rows', 'Baris')}>
          <Box mx={-16}>
            {[{ ...bitcoin, latest_price: price }, ...others].map((market) => (
              <MarketTokenSummaryCardV2 key={market.currency_symbol} data={market} />
            ))}
          </Box>
          <Box flexDirection="row" gap="s">
            <Button variant="secondary" onPress={move(1_000_000)}>
              {say('Raise the price', 'Naikkan harga')}
            </Button>
            <Button variant="secondary" onPress={move(-1_000_000)}>
              {say('Lower it', 'Turunkan')}
            </Button>
          </Box>
        </Group>
        <Box mx={-16}>
          <TopMoversSection />
        </Box>
        <ProMarkets />
      </Page>
    </QueryClientProvider>
  );
}

/**
 * The change is written as 0.0186 here, where the market above has day: 1.86, so figures from one
 * sample don't fit the other as they are.
 */
const pair = { price: 1_842_350_000, changes: 0.0186, volumeQuote: 70_300_000_000 };
/**
 * Covers a fall, a price with many decimals, a market with no change or volume, and one where
 * every figure is NaN.
 */
const pairs = [
  { ...pair, symbol: 'BTC-IDR' },
  { symbol: 'SHIB-IDR', price: 0.21873456, changes: -0.125, volumeQuote: 812_000 },
  { symbol: 'STILL-USDT', price: 1, changes: 0, volumeQuote: 0 },
  { symbol: 'ODD-IDR', price: Number.NaN, changes: Number.NaN, volumeQuote: Number.NaN },
];
// AssetCard is given the symbol but no price, so this has to run before ProMarkets renders. The
// cast is needed because the samples fill only a few fields of a ticker, and the compiler won't
// report the others.
useProStore.getState().market.setMarket(pairs as ProMarketTicker[]);
const futures = [
  { symbol: 'BTCUSDT-PERP', lastPrice: 112_730.5, changes: 0.0186, volume: 18_000 },
  { symbol: 'ETHUSDT-PERP', lastPrice: 3_818.01, changes: -0.0074, volume: 240_000 },
  { symbol: '1000PEPEUSDT-PERP', lastPrice: 0.0127, changes: 1.4, volume: 1e9 },
];
usePerpsStore.getState().market.setMarket(futures as PerpsTicker[]);
// The symbols repeat those in futures, which ties each instrument to its ticker. One is under
// maintenance, and two of them leave out an optional figure.
usePerpsStore.getState().instrument.setInstruments([
  { symbol: 'BTCUSDT-PERP', status: 'LIVE', initial_margin_requirement: '0.01', price_tick_size: '0.1' },
  { symbol: 'ETHUSDT-PERP', status: 'MAINTENANCE', initial_margin_requirement: '0.03' },
  { symbol: '1000PEPEUSDT-PERP', status: 'LIVE', price_tick_size: '0.0001' },
]);
/**
 * Props common to both kinds of card. It is spread before isLogoVisible={false} on the futures, so
 * that later prop wins there.
 */
const shown = { isLogoVisible: true, isWaiting: false, pressStar: async () => {}, onPress() {} };

/** Markets as Pro lists them. */
function ProMarkets() {
  // Any filter but ALL disables the quick filters in the header. The cards don't depend on it:
  // both arrays are always drawn in full.
  const [filter, setFilter] = useState<MarketFilter>('ALL');
  const [sortBy, setSortBy] = useState<MarketSort>('VOL_DESC');
  // !index is true only for index 0, so the first card of each array shows as watched and the rest
  // as not watched.
  return (
    <Group title="Pro">
      <Box mx={-16}>
        <MarketFilterTabs activeTab={filter} onTabChange={setFilter} />
        <QuickFilterListHeader sortBy={sortBy} onPressSort={setSortBy} isFilterDisabled={filter !== 'ALL'} />
        {pairs.map(({ symbol }, index) => (
          <AssetCard
            key={symbol}
            symbol={symbol}
            {...shown}
            category={ProWatchlistCategory.SPOT}
            star="mark"
            isWatched={!index}
          />
        ))}
        {futures.map(({ symbol }, index) => (
          <AssetCard
            key={symbol}
            symbol={symbol}
            {...shown}
            category={ProWatchlistCategory.PERPS}
            star="toggle"
            isLogoVisible={false}
            isWatched={!index}
          />
        ))}
        <SkeletonLoadingMarket length={2} />
        <EmptyMarketSearch keyword="DOGGE" />
      </Box>
      <SimpleChartLine data={[3, 4, 2, 5, 6, 5, 8]} color="#14976a" />
    </Group>
  );
}
