/*
 * Checks the step from seconds to milliseconds, and month names by an index that starts at 0.
 */
import { getDateFromEpoch, getMonthName } from './dates';

test('the server counts in seconds, the app in milliseconds', () => {
  expect(getDateFromEpoch(1_700_000_000.9)).toBe(1_700_000_000_000);
  // The fallback reads the clock itself, so the two readings may differ slightly.
  expect(Math.abs(getDateFromEpoch(Number.NaN) - Date.now())).toBeLessThan(1000);
});

test('months are named as people in each language write them', () => {
  expect([getMonthName(7), getMonthName(7, 'en', true), getMonthName(11, 'id', true)]).toEqual([
    'Ags',
    'August',
    'Desember',
  ]);
});
