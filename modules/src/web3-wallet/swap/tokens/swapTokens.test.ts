/*
 * Pins down how a token list is cut into sections and when typed text becomes a query, using bare
 * tokens with just an id and a balance.
 */
import type { W3WSwapToken } from './swapTokens';
import { asQuery, sectionsOf } from './swapTokens';

const token = (id: string, balance?: string) => ({ id, balance }) as W3WSwapToken;
/**
 * `late` has a balance but follows `dvq`, which has none: the cut falls at the first token without
 * a balance, so `late` stays under `all`.
 */
const listed = [token('eth', '0.5'), token('usdc', '20'), token('dvq', '0'), token('late', '3'), token('new')];

test('what the wallet holds comes first, and a search has one list', () => {
  const ids = (query: string, tokens = listed) =>
    sectionsOf(tokens, query).map(({ key, data }) => [key, data.map(({ id }) => id).join(' ')]);
  expect(ids('')).toEqual([
    ['own', 'eth usdc'],
    ['all', 'dvq late new'],
  ]);
  expect(ids('', listed.slice(2))).toEqual([['all', 'dvq late new']]);
  expect(ids('', listed.slice(0, 2))).toEqual([
    ['own', 'eth usdc'],
    ['all', ''],
  ]);
  expect(ids('usd')).toEqual([['found', 'eth usdc dvq late new']]);
  expect(ids('', [])).toEqual([]);
  expect([' us ', 'usd '].map(asQuery)).toEqual(['', 'usd']);
});
