/*
 * Checks which orders pass a filter, that fees add up exactly, and that a day is whole.
 */
import { matchesOrder } from './matches';
import { sumFees } from './sumFees';
import { wholeDays } from './window';

const market = { symbol: 'BTC-IDR', type: 'MARKET', side: 'BUY', status: 'PARTIALLY_FILLED' } as const;
const limit = { symbol: 'BTC-IDR', type: 'LIMIT', side: 'SELL', status: 'CANCELED' } as const;

// Each row gives the order, the wanted side and status, whether canceled orders are hidden, and
// whether the order shows. The last row asks for canceled orders and still gets none.
test.each([
  ['a purchase for an amount of money is filled with its first part', market, 'ALL', 'FILLED', false, true],
  ['and so it is not partly filled', market, 'ALL', 'PARTIALLY_FILLED', false, false],
  ['the other side is left out', limit, 'BUY', 'ALL', false, false],
  ['hidden orders stay hidden, whatever is asked for', limit, 'ALL', 'CANCELED', true, false],
] as const)('%s', (_, order, side, status, isCanceledHidden, isShown) => {
  expect(matchesOrder(order, { side, status }, isCanceledHidden)).toBe(isShown);
});

test('fees add up for each asset, to the last decimal; one day lasts from its first moment to its last', () => {
  const fee = (fee: string, fee_asset: string) => ({ fee, fee_asset });
  // Plain numbers would make 0.1 + 0.2 into 0.30000000000000004, so "0.3" proves decimal sums.
  expect(sumFees([fee('0.1', 'BTC'), fee('150', 'IDR'), fee('0.2', 'BTC')])).toEqual([
    ['BTC', '0.3'],
    ['IDR', '150'],
  ]);
  const noon = new Date(2026, 2, 3, 12);
  const { startDate, endDate } = wholeDays({ startDate: noon, endDate: noon });
  // The last moment is 23:59:59.999, one millisecond short of 24 hours.
  expect(endDate.getTime() - startDate.getTime()).toBe(86_400_000 - 1);
});
