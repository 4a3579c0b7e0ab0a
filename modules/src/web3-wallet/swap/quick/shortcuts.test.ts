/*
 * Checks that namedShortcuts gives all four amounts of a chain, or nothing.
 */
import { namedShortcuts } from './shortcuts';

test('a shortcut is never more than whoever named it has meant', () => {
  const named = (...amounts: unknown[]) => namedShortcuts({ ethereum: amounts }, 'ethereum');
  expect(named('0,02', '0,5', 1, '1.500')).toEqual(['0,02', '0,5', '1', '1.500']);
  // Without their points these would be 2, 5 and 15 coins.
  expect(named('0.02', '0,5', '1', '2')).toBeUndefined();
  // As text, 0.5 has a point that no three digits follow, and one unreadable amount drops all
  // four.
  expect(named(0.5, 1, 2, 3)).toBeUndefined();
  expect(named('1.5', '2', '3', '4')).toBeUndefined();
  expect(named('1', '2', '3')).toBeUndefined();
});
