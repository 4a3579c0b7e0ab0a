/*
 * Checks the two directions of the fee sums, costOf and mostOf, under three kinds of terms: a
 * network fee alone, a network fee with a conversion, and neither.
 */
import { bn } from 'packages/utils/bn';
import { costOf, mostOf } from './cost';

const usdt = { networkFee: bn('0.9'), conversion: bn(0), decimals: 2 };
const rupiah = { networkFee: bn(5000), conversion: bn('0.5'), decimals: 0 };
const inside = { networkFee: bn(0), conversion: bn(0), decimals: 8 };

// For rupiah, 0.5 per cent of 100001 is 500.005, rounded up to 501, and 100001 + 5000 + 501 makes
// 105502.
test.each([
  ['10.5', usdt, '11.4', '0'],
  ['100001', rupiah, '105502', '501'],
  ['0.12345678', inside, '0.12345678', '0'],
])('so that %s arrives, the fees come on top', (amount, terms, total, conversionFee) => {
  const cost = costOf(bn(amount), terms);
  expect([cost.total.toFixed(), cost.conversionFee.toFixed()]).toEqual([total, conversionFee]);
});

// 45.999 less 0.9 is 45.099 and has to come down to 45.09, since 45.1 would need 46.
test.each([
  ['45', usdt, '44.1'],
  ['45.999', usdt, '45.09'],
  ['0.9', usdt, '0'],
  ['0.5', usdt, '0'],
  ['105501', rupiah, '100000'],
  ['0.12345678', inside, '0.12345678'],
])('a balance of %s holds the fees of the most that it can send', (balance, terms, most) => {
  expect(mostOf(bn(balance), terms).toFixed()).toBe(most);
  // Zero is left out: sending nothing would still cost the fee of 0.9, more than a balance of 0.5.
  if (most !== '0') expect(costOf(mostOf(bn(balance), terms), terms).total.lte(balance)).toBe(true);
});
