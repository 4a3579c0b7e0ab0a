/*
 * Checks the time arithmetic at its edges, where an hour decides the result.
 */
import { countdown, elapsedDays, elapsedPart } from './elapsed';

// With 0 hours to go the part is 1, yet the days stay at 29.
test.each([
  [720, 0, 0],
  [360, 15, 0.5],
  [1, 29, 719 / 720],
  [0, 29, 1],
])('a lock of 30 days with %i hours to go has %i days behind it', (remaining_hours, days, part) => {
  const lock = { period: 30, remaining_hours };
  expect(elapsedDays(lock)).toBe(days);
  expect(elapsedPart(lock)).toBeCloseTo(part);
});

/**
 * Passed in as the present, so results don't depend on the clock.
 */
const now = Date.parse('2026-08-05T10:00:00Z');

// 77 hours are 3 days and 5 hours, counted as 3.
test.each([
  ['2026-08-08T15:00:00Z', 77, 'history.days_countdown.label', 3],
  ['2026-08-06T06:00:00Z', 20, 'earn.countdown.less_1day', 20],
  ['2026-08-05T09:00:00Z', 0, 'earn.countdown.less_1hour', 1],
])('a lock until %s is counted down in full days, then in hours', (due, hours, text, value) => {
  expect(countdown(due, hours, now)).toEqual([text, { value }]);
});
