/*
 * Checks `levelProgress` against three levels that start at 0, 100 and 500, including a stake on a
 * threshold, beyond the last level, below the first, and without levels.
 */
import { levelProgress } from './levelProgress';

const levels = ['0', '100', '500'].map((minimum_stake_amount, level) => ({
  level,
  minimum_stake_amount,
  benefits: {},
}));

test.each([
  [0, levels, 0],
  ['99.5', levels, 0.995],
  [100, levels, 1],
  [300, levels, 1.5],
  [500, levels, 2],
  ['800', levels, 2],
  [50, [], 0],
  [50, levels.slice(1).map((level, index) => ({ ...level, level: index })), 0],
])('a stake of %s has come this far', (balance, steps, progress) => {
  expect(levelProgress(balance, steps)).toBe(progress);
});
