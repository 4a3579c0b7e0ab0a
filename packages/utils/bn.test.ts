/*
 * Pins the settings of the decimal type: lenient parsing, plain digits at both extremes, rounding
 * down, Indonesian separators.
 */
import { bn } from './bn';

test('what a customer typed or a server left out never throws', () => {
  for (const value of ['', 'abc', '1,5', undefined, null]) expect(bn(value as string).isNaN()).toBe(true);
});

test('the smallest amounts stay plain numbers, never "1e-8"', () => {
  expect(bn('0.00000001').toString()).toBe('0.00000001');
  expect(bn(1e21).times(10).toString()).toBe('10000000000000000000000');
});

test('a share of the balance never exceeds it, and reads in Indonesian form', () => {
  expect(bn('1234567.89').times(1).dp(1).toFormat()).toBe('1.234.567,8');
  // Two thirds is 0.666..., so rounding to the nearest would read "0,67".
  expect(bn(2).dividedBy(3).toFormat(2)).toBe('0,66');
});
