/*
 * Checks what closing a long or a short position is estimated to bring, at a limit price and at
 * the market, against small order books made by hand. The fees add up to 0.001 of the value for an
 * order that waits and to 0.002 for one that is filled at once.
 */
import { generateOrderBook, type OrderbookRow } from 'modules/pro/core/public';
import { bn } from 'packages/utils/bn';
import { estimateLimitClose, estimateMarketClose } from './closeEstimate';

const fees = { cfx_maker_fee: '0.0005', broker_maker_fee: '0.0005', cfx_taker_fee: '0.001', broker_taker_fee: '0.001' };
const bids = (...rows: [number, number][]) =>
  generateOrderBook(
    [],
    rows.map((row): OrderbookRow => [...row, 1]),
  );
const asks = (...rows: [number, number][]) =>
  generateOrderBook(
    rows.map((row): OrderbookRow => [...row, 1]),
    [],
  );
const long = { size: 2, entryPrice: 100 };
const short = { size: -2, entryPrice: 100 };

// Expected are gross, fees and net. In the first row (110 - 100) × 2 = 20, the fees are 220 ×
// 0.001 = 0.22, and 19.78 is left.
test.each([
  ['above the best bid waits', long, '110', bids([105, 1]), [20, 0.22, 19.78]],
  ['at a bid is filled at once, which costs more', long, '110', bids([112, 1]), [20, 0.44, 19.56]],
  ['of a short position waits below the best ask', short, '90', asks([95, 1]), [20, 0.18, 19.82]],
  ['of a short position takes an ask', short, '90', asks([85, 1]), [20, 0.36, 19.64]],
  ['waits where nobody offers anything', short, '110', asks(), [-20, 0.22, -20.22]],
])('a limit close %s', (_, position, price, book, expected) => {
  const { gross, totalFees, net } = estimateLimitClose(position, bn(price), book, fees);
  expect([gross, totalFees, net].map(Number)).toEqual(expected);
});

// In the first row 1 of the 1.5 goes at 100 and the rest at 99, so the price is 99 and the result
// (99 - 100) × 1.5 = -1.5. In the second only 1.5 of 2 is offered, so the mark price of 97 counts:
// (97 - 100) × -2 = 6.
test.each([
  ['takes the worst price that it needs', { ...long, size: 1.5 }, bids([100, 1], [99, 1], [98, 5]), 99, -1.5],
  ['goes by the mark price where too little is offered', short, asks([101, 1], [102, 0.5]), 97, 6],
  ['goes by the mark price without a book', short, undefined, 97, 6],
])('a market close %s', (_, position, book, price, gross) => {
  const estimate = estimateMarketClose({ ...position, markPrice: 97 }, book, fees);
  expect([estimate.price, estimate.gross].map(Number)).toEqual([price, gross]);
});

test('what hangs on a missing figure is not known', () => {
  expect(estimateLimitClose(long, undefined, bids([105, 1]), fees).gross.isNaN()).toBe(true);
  const { gross, net } = estimateLimitClose(long, bn(110), bids([105, 1]), {});
  expect([gross.toNumber(), net.isNaN()]).toEqual([20, true]);
});
