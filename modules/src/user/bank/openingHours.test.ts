/*
 * Pins both sides of each edge of the two clock checks, with UTC times whose Jakarta time is 7
 * hours later.
 */
import { isOutsideBankHours, isWeekendOnGMT7 } from './openingHours';

// 22:59:59.999Z is a millisecond before 6:00 in Jakarta; 21:00 sharp still counts as open.
test.each([
  ['2026-01-01T22:59:59.999Z', true],
  ['2026-01-01T23:00:00.000Z', false],
  ['2026-01-02T14:00:00.000Z', false],
  ['2026-01-02T14:00:00.001Z', true],
])('at %s banks are closed: %s', (time, isClosed) => {
  expect(isOutsideBankHours(Date.parse(time))).toBe(isClosed);
});

// Friday 17:00Z is Saturday 0:00 in Jakarta, and Sunday 17:00Z is Monday 0:00.
test.each([
  ['2026-01-02T16:59:59Z', false],
  ['2026-01-02T17:00:00Z', true],
  ['2026-01-04T16:59:59Z', true],
  ['2026-01-04T17:00:00Z', false],
])('at %s it is weekend in Jakarta: %s', (time, isIt) => {
  expect(isWeekendOnGMT7(Date.parse(time))).toBe(isIt);
});
