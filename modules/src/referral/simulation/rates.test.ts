/*
 * Pins down the rate helpers: whole rupiah, missing rates, the written form of a percentage and
 * the inclusive ends of a promotion.
 */
import { isPromoRunning, showRate, simulateCommission } from './rates';

/**
 * Out of order and partly without "%", so the tests also cover the lookup by level and the
 * stripping of the sign.
 */
const rates = [
  { level: 3, percentage: '0.01' },
  { level: 1, percentage: '0.04%' },
  { level: 2, percentage: '0.02%' },
];

test('friends of all levels earn the customer their share, in whole rupiah', () => {
  expect(simulateCommission({ amount: 500_000, friends: 5, rates })?.toFixed()).toBe('1750');
  expect(simulateCommission({ amount: 250_001, friends: 1, rates })?.toFixed()).toBe('475');
  // A fee of 0.1 per cent turns 1,750 into 1.75, and the expected 1 shows that fractions are cut
  // off, not rounded to the nearest rupiah.
  expect(simulateCommission({ amount: 500_000, friends: 5, rates, fee: '0.1' })?.toFixed()).toBe('1');
});

test('what isn’t known gives no figure', () => {
  expect(simulateCommission({ amount: 500_000, friends: 5, rates: undefined })).toBeUndefined();
  expect(simulateCommission({ amount: 500_000, friends: 5, rates: rates.slice(1) })).toBeUndefined();
  expect(simulateCommission({ amount: 500_000, friends: 5, rates, fee: '' })).toBeUndefined();
  expect(['20%', '0.5', undefined].map(showRate)).toEqual(['20%', '0,5%', '-']);
});

test('a promotion runs from its first moment to its last', () => {
  const promo = { start_promo_at: '2026-01-01T00:00:00Z', end_promo_at: '2026-01-31T00:00:00Z' };
  const runsAt = (moment: string) => isPromoRunning(promo, Date.parse(moment));
  expect([promo.start_promo_at, promo.end_promo_at, '2026-01-31T00:00:01Z'].map(runsAt)).toEqual([true, true, false]);
  expect([null, {}, { ...promo, end_promo_at: 'soon' }].map((one) => isPromoRunning(one))).toEqual([
    false,
    false,
    false,
  ]);
});
