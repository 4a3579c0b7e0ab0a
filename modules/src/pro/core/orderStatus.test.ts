/*
 * Pins down how status, side, type and filled size together decide what a customer is told of an
 * order. The cases turn on market purchases of spot, which name money instead of a size, and on
 * rounding.
 */
import { bn } from 'packages/utils/bn';
import { filledPercent, outcomeOf, statusOf, transformOrderStatus, transformPercentage } from './orderStatus';

test('an order that has spent its rupiah is filled, whatever is left of them', () => {
  const order = { isMarketBuyOrder: true, status: 'PARTIALLY_FILLED' };
  // By amounts alone this would be 3 / 4 = 0.75, as the sale below shows; the purchase counts as
  // 1.
  const [amount, total] = [bn(3), bn(4)];
  expect([transformOrderStatus(order), transformPercentage({ ...order, amount, total }).toNumber()]).toEqual([
    'FILLED',
    1,
  ]);
  const sale = { ...order, isMarketBuyOrder: false };
  expect([transformOrderStatus(sale), transformPercentage({ ...sale, amount, total }).toNumber()]).toEqual([
    'PARTIALLY_FILLED',
    0.75,
  ]);
});

const order = { symbol: 'BTC-IDR', side: 'BUY', type: 'LIMIT', status: 'PARTIALLY_FILLED', size: '1' };
/**
 * No size to divide by, as the order named money.
 */
const purchase = { ...order, type: 'MARKET', size: undefined };

// In floating point 0.57 * 100 falls just short of 57, and rounding down would give 56; decimals
// keep it exact. Rounding down matters for 0.9999: 99.99 becomes 99, not 100. The futures symbol
// makes the same market purchase count by its size, 1 of 2.
test.each([
  ['nothing yet', order, 0, 'PARTIALLY_FILLED'],
  ['57 %, which floating point makes 56', { ...order, cum_size: '0.57' }, 57, 'PARTIALLY_FILLED'],
  ['not quite all', { ...order, cum_size: '0.9999' }, 99, 'PARTIALLY_FILLED'],
  ['money that was spent', { ...purchase, cum_size: '0.001' }, 100, 'FILLED'],
  [
    'half of what was sold at once',
    { ...order, type: 'MARKET', side: 'SELL', cum_size: '0.5' },
    50,
    'PARTIALLY_FILLED',
  ],
  [
    'half of a futures purchase, which names its size',
    { ...purchase, symbol: 'BTCUSDT-PERP', size: '2', cum_size: '1' },
    50,
    'PARTIALLY_FILLED',
  ],
])('%s is that much of an order', (_, one, percent, status) => {
  expect([filledPercent(one), statusOf(one)]).toEqual([percent, status]);
});

// Only a size that reads as zero makes a canceled order unfilled; an absent one may hide a part.
test.each([
  ['PLACED', '0', 'standing'],
  ['FILLED', '1', 'filled'],
  ['CANCELED', '0', 'unfilled'],
  ['CANCELED', '0.5', 'partlyFilled'],
  ['CANCELED', undefined, 'partlyFilled'],
  ['REJECTED', '0', 'rejected'],
])('a placed order that comes back as %s with %s filled is %s', (status, cum_size, outcome) => {
  expect(outcomeOf({ status, cum_size })).toBe(outcome);
});
