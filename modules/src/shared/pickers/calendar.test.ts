/*
 * Checks how a month is laid out in weeks, and which days lie within bounds.
 */
import dayjs from 'dayjs';
import { isWithin, weeksOf } from './calendar';

test.each([
  // Begins on a Monday, ends on a Sunday; begins on a Sunday.
  ['2027-02-10', 4, 0],
  ['2026-11-10', 6, 6],
  ['2026-12-10', 5, 1],
])('the month of %s fills %i weeks, and begins in column %i', (day, count, column) => {
  // December 2026 begins on a Tuesday: one empty place and 31 days make 32, which need five weeks.
  const weeks = weeksOf(dayjs(day));
  expect(weeks).toHaveLength(count);
  // The index of the first day equals the number of empty places before it.
  expect(weeks[0]!.findIndex(Boolean)).toBe(column);
  const days = weeks.flat().filter((one) => one !== undefined);
  expect(days.map((one) => one.date())).toEqual(Array.from({ length: dayjs(day).daysInMonth() }, (_, at) => at + 1));
});

test('weeks may begin on a Sunday', () => {
  const [first] = weeksOf(dayjs('2026-12-10'), 0);
  expect(first!.map((day) => day?.date())).toEqual([undefined, undefined, 1, 2, 3, 4, 5]);
});

test('the first and the last day can be chosen at any hour', () => {
  const bounds = { min: new Date(2026, 2, 5, 18), max: new Date(2026, 2, 7, 1) };
  // Noon on the 5th is before min and noon on the 7th after max, so this passes only if whole days
  // are compared.
  const open = [4, 5, 7, 8].filter((day) => isWithin(dayjs(new Date(2026, 2, day, 12)), bounds));
  expect(open).toEqual([5, 7]);
});
