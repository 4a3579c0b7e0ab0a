/*
 * Checks that the forms in which a birthday arrives come out as one padded text, and that what is
 * no real date gives undefined.
 */
import { fromDate, noonOf, readBirthDate, toDate } from './birthDate';

// Date.UTC counts months from 0, so its 11 is December, while the texts count from 1.
test.each([
  ['31-12-1990', '31-12-1990'],
  ['5-1-1990', '05-01-1990'],
  ['1990-12-31', '31-12-1990'],
  ['1990-12-31T12:00:00.000Z', '31-12-1990'],
  // Midnight in Jakarta.
  ['1990-12-30T17:00:00.000Z', '31-12-1990'],
  [Date.UTC(1990, 11, 31, 12), '31-12-1990'],
  [String(Date.UTC(1990, 11, 31, 12)), '31-12-1990'],
  ['31-02-1990', undefined],
  ['soon', undefined],
  ['', undefined],
  [null, undefined],
])('%j is the day %j', (wire, day) => {
  expect(readBirthDate(wire)).toBe(day);
});

test('the day stays the same on the way to the wheels and to the exchange', () => {
  expect(fromDate(toDate('31-12-1990'))).toBe('31-12-1990');
  expect(noonOf('31-12-1990').toISOString()).toBe('1990-12-31T12:00:00.000Z');
});
