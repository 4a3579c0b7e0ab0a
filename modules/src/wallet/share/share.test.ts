/*
 * Pins the edge of 25 percent in both directions, where exactly 25 still counts as small.
 */
import { getEmojiForPriceChange } from './getEmojiForPriceChange';

test.each([
  [100, 125, '😎'],
  [100, 125.01, '🚀'],
  [100, 100, '😎'],
  [100, 75, '😵‍💫'],
  [100, 74.99, '😭'],
  [0, 1_000_000, '😎'],
])('from %d to %d a portfolio wears %s', (reference, current, face) => {
  expect(getEmojiForPriceChange(reference, current)).toBe(face);
});
