/*
 * Pins down how figuresOf splits a quote, with units such as '50000000' at 8 decimals read as 0.5.
 */
import { figuresOf } from './figures';

const quote = { feeAmount: '1000', totalAmount: '50000000', additional_fees: [] };
/**
 * Fields in over replace those of the quote, and toFixed turns the Decimals into texts that
 * compare exactly.
 */
const texts = (terms: Parameters<typeof figuresOf>[1], over = {}) => {
  const { amount, fee, total } = figuresOf({ ...quote, ...over }, terms);
  return [amount, fee, total].map((figure) => figure.toFixed());
};

// 0.5 less 0.00001 leaves 0.49999. A free send keeps the whole 0.5 yet still reports the fee.
test('whoever sends everything sends what the fees leave', () => {
  expect(texts({ decimals: 8, isFree: false })).toEqual(['0.49999', '0.00001', '0.5']);
  expect(texts({ decimals: 8, isFree: true })).toEqual(['0.5', '0.00001', '0.5']);
  const additional_fees = [{ id: '1', name: 'Minting', crypto_asset: 'IDR', percentage: '0.5', amount: '2000' }];
  expect(texts({ decimals: 8, isFree: false }, { additional_fees })).toEqual(['0.49997', '0.00001', '0.5']);
});

test('a typed amount is what arrives, and a fee that is no number is no fee of 0', () => {
  expect(texts({ decimals: 8, amount: '0.1', isFree: false })[0]).toBe('0.1');
  expect(() => texts({ decimals: 8, isFree: false }, { feeAmount: undefined })).toThrow();
});
