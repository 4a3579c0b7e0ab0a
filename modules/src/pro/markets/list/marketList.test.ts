/*
 * Checks the ordering and filtering of market rows on three small markets, comparing the symbols
 * that are left as one string. Unknown figures, equal volumes and the limit of ten have cases of
 * their own.
 */
import { filterMarkets, type MarketFilter, type MarketSort, type ProMarketListItem, sortMarkets } from './marketList';

const row = (symbol: string, price: number, changes: number, volume: number): ProMarketListItem => ({
  symbol,
  price,
  changes,
  volume,
});
/**
 * SOL and ETH share the volume 20, so both VOL orders must put ETH before SOL: the tie goes by
 * name and isn't turned round with the direction.
 */
const markets = [row('SOL-IDR', 3, 0, 20), row('BTC-IDR', 9, -0.02, 30), row('ETH-IDR', 5, 0.01, 20)];
const namesOf = (rows: readonly ProMarketListItem[]) => rows.map(({ symbol }) => symbol.replace('-IDR', '')).join(' ');

test.each<[MarketSort, string]>([
  ['VOL_DESC', 'BTC ETH SOL'],
  ['VOL_ASC', 'ETH SOL BTC'],
  ['NAME_DESC', 'SOL ETH BTC'],
  ['PRICE_ASC', 'SOL ETH BTC'],
  ['CHANGE_DESC', 'ETH SOL BTC'],
])('markets in the order %s', (sort, order) => {
  expect(namesOf(sortMarkets(markets, sort))).toBe(order);
  const unknown = row('NEW-IDR', Number.NaN, Number.NaN, Number.NaN);
  // The unknown row goes in first, so it can only end up last by being sorted. Names are left out,
  // since a symbol is known even without figures.
  if (!sort.startsWith('NAME')) expect(namesOf(sortMarkets([unknown, ...markets], sort))).toBe(`${order} NEW`);
});

test.each<[MarketFilter, string]>([
  ['ALL', 'SOL BTC ETH'],
  ['GAINERS', 'ETH'],
  ['LOSERS', 'BTC'],
  ['TRENDING', 'ETH SOL'],
  ['NEW', 'BTC'],
])('the pill %s leaves its markets, in its own order', (filter, left) => {
  // "XRP-IDR" is switched off, so no list has a row of it.
  const stats = { trending: ['ETH-IDR', 'XRP-IDR', 'SOL-IDR'], newListings: ['BTC-IDR'] };
  expect(namesOf(filterMarkets(markets, filter, stats))).toBe(left);
});

// C0 hasn't risen, which leaves fourteen risers, and the cut keeps C14 down to C5.
test('of many risers the ten that rose most are shown', () => {
  const risers = Array.from({ length: 15 }, (_, rise) => row(`C${rise}-IDR`, 1, rise / 100, 1));
  const shown = filterMarkets(risers, 'GAINERS', { trending: [], newListings: [] });
  expect(shown).toHaveLength(10);
  expect(shown[0]!.symbol).toBe('C14-IDR');
});
