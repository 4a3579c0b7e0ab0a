import type { SupportedCurrency, WalletChild } from 'modules/coins/public';
import type { TransactionRecord } from 'modules/records/public';

/** What the details of every kind of record are given. */
export type BodyProps = {
  transaction: TransactionRecord;
  /** The currency that was paid or has moved, and its network; nothing for one that isn't listed. */
  wallet?: SupportedCurrency;
  walletChild?: WalletChild;
};
