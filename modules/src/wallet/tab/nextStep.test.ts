/*
 * Pins which step nextStepOf picks for empty, zero, rupiah, coin and unreadable balances.
 */
import { nextStepOf } from './DepositOrTradeBanner';

/**
 * Turns { IDR: '0', BTC: '0.5' } into two holdings with just the two fields that nextStepOf reads.
 */
const holdings = (amounts: Record<string, string>) =>
  Object.entries(amounts).map(([currencyGroup, amount]) => ({ currencyGroup, amount }));

test.each([
  ['nothing at all', {}, 'deposit'],
  ['zeros', { IDR: '0', BTC: '0' }, 'deposit'],
  ['zeros with decimals', { IDR: '0.00', BTC: '0.00000000' }, 'deposit'],
  ['rupiah', { IDR: '10000', BTC: '0' }, 'trade'],
  ['coins alone', { IDR: '0', BTC: '0.00000001' }, undefined],
  ['rupiah and coins', { IDR: '10000', BTC: '0.5' }, undefined],
  ['an amount that is no number', { IDR: '0', BTC: 'soon' }, undefined],
])('the next step of somebody with %s', (_who, amounts, step) => {
  expect(nextStepOf(holdings(amounts as Record<string, string>))).toBe(step);
});
