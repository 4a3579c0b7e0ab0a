import { K_TOKEN_STATE_PINNED, type ListedToken } from 'modules/web3-wallet/core/public';
import { bn } from 'packages/utils/bn';

/** A token, or one coin on several networks. */
export type TokenRow = { token: ListedToken; members?: ListedToken[] };

const isEther = ({ is_native_token, symbol }: ListedToken) => is_native_token && symbol === 'ETH';

/** Anybody can call a token so: only those that the exchange itself has put into the wallet are what they say. */
const isDollar = ({ state, symbol, balance = '0' }: ListedToken) =>
  state === K_TOKEN_STATE_PINNED && ['USDC', 'USDT'].includes(symbol) && bn(balance).gt(0);

/** Two dollar tokens at the top of the list are worth a group; what has a balance comes before what has none. */
function areDollarsGrouped(tokens: ListedToken[]): boolean {
  const firstEmpty = tokens.findIndex(({ balance }) => balance === '0');
  return tokens.slice(0, firstEmpty < 0 ? undefined : firstEmpty).filter(isDollar).length >= 2;
}

/** Ether and the known dollar tokens stand once, where the first of their kind stood. */
export function groupTokens(tokens: ListedToken[]): TokenRow[] {
  const hasDollars = areDollarsGrouped(tokens);
  const groups = new Map<string, ListedToken[]>();
  const rows: TokenRow[] = [];
  for (const token of tokens) {
    const isGrouped = isEther(token) || (hasDollars && isDollar(token));
    const members = isGrouped ? groups.get(token.symbol) : undefined;
    if (members) {
      members.push(token);
    } else if (isGrouped) {
      const first = [token];
      groups.set(token.symbol, first);
      rows.push({ token, members: first });
    } else {
      rows.push({ token });
    }
  }
  return rows;
}
