/*
 * Pins down how amounts are shortened, rounded and read while typed, and which texts pass as a
 * contract's address.
 */
import { bn } from 'packages/utils/bn';
import { isContractAddress } from '../addresses';
import {
  isAmountInfinite,
  roundUpRupiahAmount,
  sanitizeAmount,
  w3wFormatCryptoAmount,
  w3wFormatGeneralAmount,
} from './formats';

// Decimals are cut, not rounded: 0.12345678 gives 0,12345. Above ten million one decimal is left,
// below that two.
test.each([
  ['0', 'ETH 0'],
  ['0.00', 'ETH 0'],
  ['0.000001', '< ETH 0,00001'],
  ['0.12345678', 'ETH 0,12345'],
  ['1234.56', 'ETH 1.234,56'],
  ['5550000', 'ETH 5,55M'],
  ['12300000', 'ETH 12,3M'],
  ['2500000000', 'ETH 2,5B'],
])('%s of a token reads %s', (amount, text) => expect(w3wFormatCryptoAmount(amount, 'ETH')).toBe(text));

// Limits are exclusive: 1000 isn't above 1e3, so it gets no K.
test.each([
  ['1', '$1'],
  ['1000', '$1.000'],
  ['1500', '$1,5K'],
  ['3400000000000', '$3,4T'],
])('%s dollars read %s', (amount, text) => expect(w3wFormatGeneralAmount(amount, '$')).toBe(text));

test('what something costs is rounded up, and never nothing', () => {
  expect(['-5', '0', '0.2', '12', '12.01'].map((value) => roundUpRupiahAmount(bn(value)).toNumber())).toEqual([
    1, 1, 1, 12, 13,
  ]);
});

// 31 signs are too few, 32 are enough once trimmed, dashes don't fit, and 64 such signs could be a
// key.
test('a permission above a trillion has no end; an address is long, has no other signs, and is no key of a wallet', () => {
  expect([isAmountInfinite('1000000000000'), isAmountInfinite('1000000000000.5')]).toEqual([false, true]);
  expect([
    isContractAddress('a'.repeat(31)),
    isContractAddress(` ${'a'.repeat(32)} `),
    isContractAddress(`0x${'-'.repeat(40)}`),
    isContractAddress('a'.repeat(64)),
  ]).toEqual([false, true, false, false]);
});

// Only a point at either end turns into a comma.
test.each([
  ['Rp .5', '0,5'],
  ['12.', '12,'],
  ['1.000.000', '1.000.000'],
  [',', '0,'],
])('%s is taken as %s', (typed, text) => expect(sanitizeAmount(typed)).toBe(text));
