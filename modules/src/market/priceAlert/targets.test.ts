/*
 * Pins down the limits and direction of a target and the text that a percent step puts in the
 * field.
 */
import { toPriceEntry } from 'modules/shared/amount/priceEntry';
import { bn } from 'packages/utils/bn';
import { isWithinReach, targetAt, typeOf } from './targets';

// Both ends are included: 10,000 / 1,000,000 is exactly 0.01. A target equal to the price waits
// for a rise.
test.each([
  [9_999, false, 'less_than'],
  [10_000, true, 'less_than'],
  [999_999, true, 'less_than'],
  [1_000_000, true, 'greater_than'],
  [100_000_000, true, 'greater_than'],
  [100_000_001, false, 'greater_than'],
])('at a price of a million, an alert for %d', (target, isPossible, type) => {
  expect(isWithinReach(bn(target), bn(1_000_000))).toBe(isPossible);
  expect(typeOf(bn(target), bn(1_000_000))).toBe(type);
});

// For example, 0.5 × 103 / 100 = 0.515, so small prices keep their decimals.
test.each([
  [-20, 150_000_000, '120 000 000'],
  [3, 0.5, '0.515'],
  [10, 850, '935'],
])('%d percent from %d is %s', (percent, price, entry) => {
  expect(toPriceEntry(targetAt(percent, bn(price)))).toBe(entry);
});
