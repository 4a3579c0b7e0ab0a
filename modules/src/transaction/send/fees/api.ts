import type { TransactionAdditionalFee } from 'modules/records/public';
import i18n from 'packages/i18n';
import type { FetchConfig } from 'packages/network';

export type TransferFeeEntry = {
  tokenSymbol: string;
  /** In smallest units of the network. */
  fee: string | number;
  additionalFees?: { cryptoAsset: string; name: string; percentage: string; amountInDecimal?: string }[];
};

/** Decimal texts in whole units; empty where there is no limit. */
export type SendLimit = { daily_quota?: string; remaining_quota?: string };

export type FreeSendQuota = { quota_daily?: number; quota_left?: number };

export type FeeQuestion = {
  /** The token's symbol on its network. */
  currency: string;
  toAddress: { address?: string; currency: string; memo: string | null; username?: string };
  /** In smallest units. */
  transferAmount: string | 0;
  useMax: boolean;
  isUseStakingBenefitQuota?: boolean;
};

/** In smallest units too. */
export type FeeQuote = { feeAmount: string; totalAmount: string; additional_fees?: TransactionAdditionalFee[] };

export const getTransferFees = (): FetchConfig<{ payload: { wallets?: TransferFeeEntry[] }[] }> => ({
  url: '/v2/wallet/transfer/fees',
  showSnackbarOnError: false,
});

export const getSendLimit = (tokenSymbol: string): FetchConfig<{ payload: SendLimit }> => ({
  url: `/v2/wallet/send-limit/${encodeURIComponent(tokenSymbol)}`,
  showSnackbarOnError: false,
});

export const getFreeSends = (): FetchConfig<{ payload: FreeSendQuota }> => ({
  url: '/v2/staking/benefits/free-send',
  showSnackbarOnError: false,
});

export const askFee = (payload: FeeQuestion): FetchConfig<{ payload: FeeQuote }> => ({
  method: 'POST',
  url: '/v2/wallet/fee',
  headers: { 'Accept-Language': i18n.language },
  data: { payload },
});
