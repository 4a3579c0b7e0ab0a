import type { WalletBalanceListItem } from 'modules/coins/public';

type Known = {
  wallets: WalletBalanceListItem[] | undefined;
  /** Codes of what the customer holds; undefined while that is not known. */
  held: string[] | undefined;
  /** The balances could not be loaded. */
  isError: boolean;
};

/**
 * What the list shows to somebody who hides what they don't hold; undefined while nobody knows what to leave out. Whoever
 * holds nothing sees all there is, and so does everybody when the balances can't be had.
 */
export function withoutZeros({ wallets, held, isError }: Known): WalletBalanceListItem[] | undefined {
  if (!held) return isError ? wallets : undefined;
  return held.length ? wallets?.filter(({ currencyGroup }) => held.includes(currencyGroup)) : wallets;
}
