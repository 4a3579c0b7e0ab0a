/*
 * Checks the running totals of an order book and the depth curves drawn from them, both on one
 * small book with a middle of 100.
 */
import { generateDepthChartData } from './generateDepthChartData';
import { generateOrderBook } from './generateOrderBook';

/**
 * Text here and numbers in the bids: rows may hold either.
 */
const asks = [
  ['101', '1', '4'],
  ['102', '2', '1'],
  ['103', '3', '1'],
] as [string, string, string][];
const bids = [
  [99, 2, 1],
  [96, 5, 2],
] as [number, number, number][];

test('each price tells what waits up to it, counted from the best one', () => {
  const book = generateOrderBook(asks, bids);
  const totals = (levels: typeof book.asks) => levels.map((level) => [level.price, level.totalBase, level.totalQuote]);
  // The dearest ask comes first but holds the largest total: 1 + 2 + 3 = 6, and 101 + 204 + 309 =
  // 614.
  expect(totals(book.asks)).toEqual([
    [103, 6, 614],
    [102, 3, 305],
    [101, 1, 101],
  ]);
  expect(totals(book.bids)).toEqual([
    [99, 2, 198],
    [96, 7, 678],
  ]);
  expect([book.bestAsks?.openOrders, book.bestBids?.price]).toEqual([4, 99]);
  expect(generateOrderBook([], [])).toEqual({ asks: [], bids: [], bestAsks: undefined, bestBids: undefined });
});

test('both curves of the depth chart begin at the best price and reach equally far', () => {
  // The furthest order is the bid at 96, 4 from the middle, so the asks are drawn on to 104. The
  // bids end at 96 already, hence that point twice.
  expect(generateDepthChartData({ ...generateOrderBook(asks, bids), decimalPlaces: 1 })).toEqual({
    asks: [
      { x: 101, y: -100 },
      { x: 101, y: 1 },
      { x: 102, y: 3 },
      { x: 103, y: 6 },
      { x: 104, y: 6 },
    ],
    bids: [
      { x: 96, y: 7 },
      { x: 96, y: 7 },
      { x: 99, y: 2 },
      { x: 99, y: -100 },
    ],
  });
  // A missing side counts as price 0: the middle is 50.5 and the reach 52.5, which ends the curve
  // at 103, the last ask.
  const oneSided = generateDepthChartData({ ...generateOrderBook(asks, []), decimalPlaces: 0 });
  expect([oneSided.bids, oneSided.asks[0], oneSided.asks.at(-1)]).toEqual([[], { x: 101, y: -100 }, { x: 103, y: 6 }]);
});
