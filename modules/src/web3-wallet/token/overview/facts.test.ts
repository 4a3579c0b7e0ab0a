/*
 * Checks ageOf against a fixed "now": the hours are told up to and including 24, the date stands
 * alone from 25 on, and text that is no date gives undefined.
 */
import { ageOf } from './facts';

const now = Date.parse('2026-08-05T14:05:00');
const agoIn = (hours: number) => new Date(now - hours * 3_600_000).toISOString();

test.each([
  [0.5, '< 1H', '05 Aug 2026 13:35'],
  [-1, '< 1H', '05 Aug 2026 15:05'],
  [5, '5 hours ago', '05 Aug 2026 09:05'],
  [24, '24 hours ago', '04 Aug 2026 14:05'],
  [25, undefined, '04 Aug 2026 13:05'],
])('a token made %s hours ago', (hours, text, date) => {
  expect(ageOf(agoIn(hours), now)).toEqual({ date, hours: text });
});

test('a date that cannot be read tells no age', () => {
  expect(ageOf('soon', now)).toBeUndefined();
});
