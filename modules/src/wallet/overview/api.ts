import type { FetchConfig } from 'packages/network';

/** What the customer holds of a currency in one retail wallet; decimal texts in whole units. */
export type WireHolding = {
  type: 'SPOT' | 'EARN' | 'LOCKED_EARN' | 'STAKING';
  balance?: string;
  /** Worth in rupiah. */
  balance_idr?: string;
};

export type UnifiedBalances = {
  wallet_balances: { crypto_asset: string; wallet_types?: WireHolding[] }[];
  /** Commission that the customer can claim, in rupiah. */
  summary_balances?: { commission_balance_idr?: string };
};

export const getUnifiedBalances = (): FetchConfig<{ data: UnifiedBalances }> => ({
  url: '/v3/wallet/unified-balances',
  showSnackbarOnError: false,
});
