/*
 * Checks that hours run on past a day and that a past moment reads zeros.
 */
import { timeUntil } from './timeUntil';

test.each([
  ['26:03:04', '2026-12-24T02:03:04Z'],
  ['150:00:00', '2026-12-29T06:00:00Z'],
  ['00:00:00', '2026-12-22T23:59:59Z'],
])('it reads %s', (read, opening) => {
  expect(timeUntil(Date.parse(opening), Date.parse('2026-12-23T00:00:00Z')).join(':')).toBe(read);
});
