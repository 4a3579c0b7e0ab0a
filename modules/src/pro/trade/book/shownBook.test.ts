/*
 * Checks how amounts are shortened and how both sides of the book are cut to a fixed number of
 * places. Extra digits are cut off, not rounded up: 999 999 reads 999,99K and not 1,00M.
 */
import { generateOrderBook } from 'modules/pro/core/public';
import { formatOrderbookQty, shownBook } from './shownBook';

test.each([
  [999.99999, 4, '999,9999'],
  [1000, 4, '1,00K'],
  [1234.5, 0, '1,23K'],
  [999_999, 0, '999,99K'],
  [1_000_000, 2, '1,00M'],
  [2_500_000_000_000, 2, '2,50T'],
])('an amount of %d reads, with %d decimals, %s', (quantity, decimals, text) => {
  expect(formatOrderbookQty(quantity, decimals)).toBe(text);
});

test('the best prices stand in the middle, and each keeps its place when others are missing', () => {
  const prices = (count: number, first: number, step: number) =>
    Array.from({ length: count }, (_, index) => [first + index * step, 1, 1] as [number, number, number]);
  const { asks, bids } = shownBook(generateOrderBook(prices(50, 101, 1), prices(3, 100, -1)), 7);
  expect(asks.map((level) => level?.price)).toEqual([107, 106, 105, 104, 103, 102, 101]);
  expect(bids.map((level) => level?.price)).toEqual([100, 99, 98, undefined, undefined, undefined, undefined]);
  // Each price holds 1, so the ask farthest from the middle has all 7 of 7 waiting up to it, and
  // the nearest one 1 of 7.
  expect([asks[0]?.depth, bids[2]?.depth]).toEqual([100, 100]);
  expect(asks[6]?.depth).toBeCloseTo(100 / 7);
});
