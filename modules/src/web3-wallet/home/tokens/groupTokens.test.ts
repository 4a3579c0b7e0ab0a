/*
 * Checks which tokens groupTokens folds together and where the groups stand. Each case writes its
 * tokens as short strings, which token turns into objects and rowsOf turns back into short strings
 * after grouping, so order and group sizes are compared at once.
 */
import type { ListedToken } from 'modules/web3-wallet/core/public';
import { groupTokens } from './groupTokens';

/**
 * Reads symbol, balance and state; what is left out becomes a balance of 0 and PINNED. The place
 * in the list serves as id, so equal symbols stay distinct tokens.
 */
const token = (text: string, place: number) => {
  const [symbol = '', balance = '0', state = 'PINNED'] = text.split(' ');
  const is_native_token = symbol === 'ETH' || symbol === 'SOL';
  return { id: String(place), symbol, balance, state, is_native_token } as ListedToken;
};

/** "ETH×2" is a group of two. */
const rowsOf = (...tokens: string[]) =>
  groupTokens(tokens.map(token)).map(({ token, members }) =>
    members ? `${token.symbol}×${members.length}` : token.symbol,
  );

// In the last case the empty SOL is at index 0, so no token is left to count and the dollars stay
// apart.
test.each([
  ['ether stands once, whatever there is of it', ['ETH 1', 'SOL 2', 'ETH 0'], ['ETH×2', 'SOL']],
  ['on one network it is a group as well', ['ETH 1'], ['ETH×1']],
  ['dollars on two networks stand once', ['USDC 5', 'ETH 1', 'USDC 3'], ['USDC×2', 'ETH×1']],
  ['two kinds of dollars are two groups', ['USDC 5', 'USDT 3'], ['USDC×1', 'USDT×1']],
  ['a single one is a token like others', ['USDC 5', 'SOL 1', 'USDC 0'], ['USDC', 'SOL', 'USDC']],
  ['what a stranger calls so never joins them', ['USDC 5', 'USDC 9 LISTED', 'USDC 3'], ['USDC×2', 'USDC']],
  ['an empty one at the top ends the search for them', ['SOL 0', 'USDC 5', 'USDT 3'], ['SOL', 'USDC', 'USDT']],
])('%s', (_, tokens, rows) => expect(rowsOf(...tokens)).toEqual(rows));
