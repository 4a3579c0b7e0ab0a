/*
 * Checks the texts made from a ticker: 105 after 100 reads "+5 (5,00%)", and a fall carries its
 * sign before the amount only. The volume of 1,239,000 is cut to "1,23M", not rounded up.
 */
import { marketFigures } from './marketFigures';

const ticker = {
  symbol: '',
  price: 105,
  open: 100,
  changes: 0.05,
  high: 110,
  low: 95,
  volume: 2,
  volumeQuote: 1_239_000,
  from: 0,
  to: 0,
};

test.each([
  ['a rise', ticker, 0, '+5 (5,00%)', '110'],
  ['a fall', { ...ticker, price: 95, changes: -0.05 }, 0, '-5 (5,00%)', '110'],
  [
    'a small rise in decimals',
    { ...ticker, price: 0.3, open: 0.1, changes: 2, high: 0.5 },
    2,
    '+0,2 (200,00%)',
    '0,50',
  ],
  ['a high with decimals', { ...ticker, high: 1234.5 }, 2, '+5 (5,00%)', '1.234,5'],
])('%s', (_, market, decimals, change, high) => {
  expect(marketFigures(market, decimals)).toMatchObject({ change, high, volumeQuote: '1,23M' });
});
