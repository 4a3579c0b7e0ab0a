/*
 * Checks sortTokens with four tokens that cover its edge cases: A and D share a market cap of 900
 * and must keep their order, B has no market cap, D has an empty change, and 10000 would come
 * before 900 if compared as text.
 */
import type { W3WScreenerToken } from 'modules/web3-wallet/core/public';
import { sortTokens } from './sortTokens';

const tokens = [
  ['A', '900', '-2.5'],
  ['B', undefined, '10'],
  ['C', '10000', '0'],
  ['D', '900', ''],
].map(([symbol, market_cap, changes_price_percentage]) => ({ symbol, market_cap, changes_price_percentage }));

test.each([
  ['as they came', undefined, 'ABCD'],
  ['by market cap', { field: 'market_cap', isAscending: false }, 'CADB'],
  ['the smallest first', { field: 'market_cap', isAscending: true }, 'ADCB'],
  ['by their change', { field: 'price_change', isAscending: false }, 'BCAD'],
  ['the deepest fall first', { field: 'price_change', isAscending: true }, 'ACBD'],
] as const)('tokens stand %s, and those without a figure last', (_, sorting, order) => {
  const sorted = sortTokens(tokens as W3WScreenerToken[], sorting);
  expect(sorted.map(({ symbol }) => symbol).join('')).toBe(order);
});
