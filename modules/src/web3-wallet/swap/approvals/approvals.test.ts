/*
 * Checks that allowance cuts surplus decimals: eight kept below one, two otherwise.
 */
import { allowance } from './approvals';

test.each([
  ['0.123456789', '0,12345678'],
  ['1234.567', '1.234,56'],
  ['0.000000009', '0'],
  ['0.999999999', '0,99999999'],
])('a permission of %s reads %s', (permitted, text) => {
  expect(allowance(permitted)).toBe(text);
});
