/*
 * Table-driven check of isPlacedAt: a row gives an announcement's pages and specifics, then the
 * page being shown and the expected answer. Both the page name and the specifics must fit, except
 * that a page without additionalInfo skips the second test.
 */
import { isPlacedAt } from './placements';

const names = (...all: string[]) => all.map((name) => ({ name }));

// ALL_TOKENS fails on the web3 row because the wildcard there is ALL_NETWORKS.
test.each([
  ['its token, however it is written', ['SEND_SCREEN'], ['btc'], 'SEND_SCREEN', 'BTC', false, true],
  ['another token', ['SEND_SCREEN'], ['btc'], 'SEND_SCREEN', 'ETH', false, false],
  ['every token', ['SEND_SCREEN'], ['ALL_TOKENS'], 'SEND_SCREEN', 'ETH', false, true],
  ['every token, on a page of a network', ['W3W_SEND'], ['ALL_TOKENS'], 'W3W_SEND', 'Solana', true, false],
  ['a page about no token', ['HOME_SCREEN'], ['BTC'], 'HOME_SCREEN', undefined, false, true],
  ['another page', ['home_screen'], [], 'HOME_SCREEN', undefined, false, false],
])('an announcement and %s', (_name, pages, specifics, screen, additionalInfo, isWeb3, isThere) => {
  const announcement = { page: names(...pages), page_specifics: names(...specifics) };
  expect(isPlacedAt(announcement, { screen, additionalInfo, isWeb3 })).toBe(isThere);
});
