import type { SupportedCurrency, WalletChild } from 'modules/wallet/public';
import type { TransactionRecord } from '../record/types';

/** What the details of every kind of record are given. */
export type BodyProps = {
  transaction: TransactionRecord;
  /** The currency that was paid or has moved, and its network; nothing for one that isn't listed. */
  wallet?: SupportedCurrency;
  walletChild?: WalletChild;
};
