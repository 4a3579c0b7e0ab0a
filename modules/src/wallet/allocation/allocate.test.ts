/*
 * Checks how `allocate` rounds, sorts, groups and leaves out, with each result written as one line
 * of text.
 */
import { allocate } from './allocate';

const hold = (held: Record<string, number | string>) =>
  Object.entries(held).map(([currencyGroup, amount]) => ({ currencyGroup, amount: String(amount) }));
/**
 * One price for all keeps the sums easy: 3000 BTC are worth 3,000,000 of 4,019,000, so 74.6%.
 */
const tickers = ['btc', 'ada', 'xlm', 'doge'].map((code) => ({
  pair: `${code}/idr`,
  latestPrice: 1000,
  day: 0,
  year: 0,
}));

// Dust still counts in the total: 1000 of 1001 gives BTC 99.9 and not 100.
test.each([
  [
    'small shares are one, the largest of them first',
    { IDR: 1_000_000, BTC: 3000, ADA: 5, XLM: 9, DOGE: 5 },
    'BTC 74.6, IDR 24.9 + XLM 0.2, ADA 0.1, DOGE 0.1 = 0.4',
  ],
  ['a single small share stays by itself', { IDR: 5, BTC: 1, ADA: '0.000' }, 'BTC 99.5, IDR 0.5'],
  ['dust and what has no price are left out', { IDR: 1, BTC: 1, ABC: 1000 }, 'BTC 99.9'],
  ['nothing', { IDR: 0, BTC: 0 }, ''],
])('%s', (_, held: Record<string, number | string>, expected) => {
  const { shares, others } = allocate(hold(held), tickers);
  const list = (some: typeof shares) => some.map(({ code, percentage }) => `${code} ${percentage}`).join(', ');
  expect(list(shares) + (others ? ` + ${list(others.shares)} = ${others.percentage}` : '')).toBe(expected);
});
