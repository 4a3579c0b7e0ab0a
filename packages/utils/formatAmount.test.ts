/*
 * Fixes how amounts read at each size: where words take over, how many decimals stay, and that
 * digits are cut, not rounded up.
 */
import { formatCryptoAmount, formatIDRAmount, formatNumber } from './formatAmount';

// 12345678901 is 12.345678901 billion; one power of ten leaves 3 - 1 = 2 decimals, hence "12,34".
// Exactly 1e9 is not above the limit and stays in digits.
test.each([
  ['1500000000', 'id', '1,5 miliar'],
  ['1500000000', 'en', '1,5 billion'],
  [2.5e12, 'en', '2,5 trillion'],
  [5e15, 'id', '5.000 triliun'],
  [1.2e11, 'id', '120 miliar'],
  ['12345678901', 'id', '12,34 miliar'],
  [1e9, 'id', '1.000.000.000'],
  ['1234.5', 'id', '1.234,5'],
  ['0.00000001', 'id', '0,00000001'],
  ['', 'id', '0'],
  ['-2000000000', 'id', '-2.000.000.000'],
  ['-0.000000001', 'id', '0'],
  ['no number', 'id', 'NaN'],
])('%s in "%s" reads %s', (value, language, text) => {
  expect(formatCryptoAmount(value, language)).toBe(text);
});

test.each([
  ['1234567.89', '1.234.567'],
  ['150.56', '150,5'],
  ['12.259', '12,25'],
  ['9.99999', '9,9999'],
  ['0.5', '0,5'],
  ['-5000', '-5.000'],
  ['', '0'],
])('%s rupiah read %s', (value, text) => {
  expect(formatIDRAmount(value)).toBe(text);
});

test('a plain number keeps more digits than floating point could', () => {
  // This path never goes through `toNumber`, which would lose digits here.
  expect(formatNumber('12345678901234567890.123456789')).toBe('12.345.678.901.234.567.890,12345678');
  expect(formatNumber('3.14159', 2)).toBe('3,14');
});
