/*
 * Checks the reader for each form of an amount and the way back to smallest units. Missing figures
 * read as undefined, but an entry not typed yet reads as 0.
 */
import { bn } from './bn';
import { readDecimalText, readSmallestUnits, readTypedAmount, toSmallestUnits } from './readAmount';

test.each([
  ['decimal text', readDecimalText('1500000.50'), '1500000.5'],
  ['decimal text without a number', readDecimalText('soon'), undefined],
  ['no text', readDecimalText(''), undefined],
  ['no value', readDecimalText(null), undefined],
  ['a true zero', readDecimalText('0'), '0'],
  ['smallest units', readSmallestUnits('50000000', 8), '0.5'],
  ['smallest units of a long balance', readSmallestUnits('123456789012345678901', 18), '123.456789012345678901'],
  ['no smallest units', readSmallestUnits(undefined, 8), undefined],
  ['typed', readTypedAmount('1 234 567.89'), '1234567.89'],
  ['half typed', readTypedAmount('12.'), '12'],
  ['not typed yet', readTypedAmount(), '0'],
])('%s', (_form, read, expected) => {
  // `toFixed` writes every digit without an exponent, so the long balance is compared exactly.
  expect(read?.toFixed()).toBe(expected);
});

test('what is sent in smallest units never exceeds the amount', () => {
  // Shifted by 8 places this is 12345678.9, which the nearest whole number would exceed.
  expect(toSmallestUnits(bn('0.123456789'), 8)).toBe('12345678');
});
