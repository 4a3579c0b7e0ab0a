/*
 * Tracks what was signed: with a preview as a contract call and its balance changes, without one
 * as a plain signing.
 */
import { getNFTName, trackTransaction } from 'modules/web3-wallet/core/public';
import type { Dapp } from '../who/dapp';
import type { BalanceChange } from './requests';
import type { Preview, Wanted } from './work';

/** Where several changes go in one direction, the last one counts. */
export function getBalanceChangeDetails(changes: BalanceChange[]): Record<string, string | undefined> {
  return Object.assign(
    {},
    ...changes.map(({ diff, token, nft }) => {
      // The sign moves into the key: for a token, a diff of "-5" gives `amountOut` "5", and a diff
      // of "5" gives `amountIn` "5".
      const way = diff.includes('-') ? 'Out' : 'In';
      const amount = diff.replace('-', '');
      if (token?.id) return { [`amount${way}`]: amount, [`token${way}`]: token.name };
      return nft?.id ? { [`amount${way}`]: amount, [`nft${way}`]: getNFTName(nft.name, nft.token_id ?? '') } : {};
    }),
  );
}

export function trackSigned({ name }: Dapp, wanted: Wanted, preview?: Preview): void {
  // Solana requests have no `network`, and spreading false adds no key.
  const about = { dappName: name, ...('network' in wanted && { network: wanted.network }) };
  if (preview) {
    const details = getBalanceChangeDetails(preview.call.summary.effects.balance_changes);
    trackTransaction('Contract Call', { ...about, ...details });
  } else {
    trackTransaction('Signing', about);
  }
}
