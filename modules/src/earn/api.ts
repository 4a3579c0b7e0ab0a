import type { TransactionStatus } from 'modules/records/public';
import type { FetchConfig } from 'packages/network';

/** Amounts are in whole units, rates in per cent a year. */
type Amount = string | number;

/** "earn" is flexible; "locked_earn_30" is locked for 30 days. */
export type EarnProductType = 'earn' | `locked_earn_${number}`;

/** What a product offers for one asset at the customer's staking level. */
export type EarnProductCurrency = {
  asset_name: string;
  percentage: Amount;
  is_promo: boolean;
  is_maintenance: boolean;
  listing_date?: string;
  /** From this balance on interest is paid; the least that can be locked. */
  min_acquiring_balance: Amount;
  /** Up to this balance the rate holds; the most that can be locked, where it isn't 0. */
  max_allowed_balance: Amount;
  /** Decimals that an amount may have. */
  precision: number;
};

export type EarnProduct = {
  type: EarnProductType;
  /** Days that a locked product lasts. */
  period?: number;
  currencies?: EarnProductCurrency[];
};

/** The terms of one asset in the flexible product. */
export type EarnToken = Omit<EarnProductCurrency, 'is_promo' | 'listing_date'>;

/** Rates and limits of all products at all staking levels. */
export type EarnRateTable = {
  types: { type: EarnProductType }[];
  data: {
    /** The staking level. */
    tier: number;
    configs: {
      type: EarnProductType;
      currencies: {
        asset_name: string;
        percentage: Amount;
        max_allowed_balance: Amount;
        /** For what lies above the limit; 0 where nothing is paid for that. */
        percentage_above_limit: number;
        is_promo: boolean;
      }[];
    }[];
  }[];
};

type AboveLimit = { above_limit?: { balance: Amount } };

/** What the customer has of one asset in earn. */
export type EarnAssetBalances = {
  total_balance: Amount;
  data_flexible?: {
    balance: Amount;
    total_interest: Amount;
    percentage: Amount;
    is_promo: boolean;
    pre_promo?: AboveLimit;
    promo?: AboveLimit;
  };
  data_locked?: {
    balance: Amount;
    total_interest: Amount;
    min_percentage: Amount;
    max_percentage: Amount;
    details: {
      type: EarnProductType;
      balance: Amount;
      max_allowed_balance: Amount;
      percentage: Amount;
      is_promo: boolean;
    }[];
  };
};

export type EarnTotalBalance = {
  asset_name: string;
  balances?: Amount;
  total_interests?: Amount;
  types: ('earn' | 'locked')[];
};

export type EarnTransaction = {
  earn_transaction_id: string;
  /** Of the wallet's own history. */
  transaction_id: string;
  type: string;
  status: TransactionStatus;
  currency: string;
  amount: string;
  date: string;
  interest_metadata?: { apy: string };
};

/** Interest that has come together since the last payment. */
export type EarnOngoingInterest = {
  due_date?: string;
  total_interest_amount?: Amount;
  /** One for each hour. */
  interest_metadata?: { date: string; principal: Amount; yield_percentage: Amount; interest_amount: string }[];
};

export type EarnLockedRollOverOptions = 'all' | 'principal' | 'none';

/** A locked deposit, as the list has it. */
export type LockedEarnPosition = {
  earn_transaction_id: string;
  transaction_id: string;
  type: EarnProductType;
  period: number;
  remaining_hours: number;
  percentage: Amount;
  asset_amount: Amount;
  running_interest: Amount;
  raw_due_date: string;
  rollover_options: EarnLockedRollOverOptions;
  label?: { is_show: boolean; label_type: string; detail?: { max_limit: Amount } };
};

export type LockedEarnDetail = Omit<LockedEarnPosition, 'transaction_id' | 'type' | 'raw_due_date' | 'label'> & {
  asset_name: string;
  expected_interest: Amount;
  start_date_at: string;
  due_date_at: string;
  /** Whether the dates carry a time of day. */
  is_show_hour: boolean;
  rollover_options_types: EarnLockedRollOverOptions[];
};

/** The exchange's terms for a deposit; they go back to it whole, with whatever else they hold. */
export type LockedEarnDepositPreview = Pick<
  LockedEarnDetail,
  | 'asset_amount'
  | 'period'
  | 'start_date_at'
  | 'due_date_at'
  | 'is_show_hour'
  | 'percentage'
  | 'expected_interest'
  | 'rollover_options_types'
>;

type V2<Payload> = FetchConfig<{ payload: Payload }>;
type V3<Data> = FetchConfig<{ data: Data }>;
type EarnPage = V2<{ earn_transactions?: EarnTransaction[] }>;

/** Codes may come from a link, which brings any text; dots alone would lead to another address. */
const assetPath = (version: 'v2' | 'v3', currencyGroup: string) =>
  `/${version}/earn/${encodeURIComponent(currencyGroup).replace(/^\.+$/, '-')}`;

const quiet = { showSnackbarOnError: false };

export const getProducts = (stakingLevel: number): V3<EarnProduct[]> => ({
  url: `/v3/earn/tokens/${stakingLevel}`,
  ...quiet,
});
export const getRateTable = (): V3<EarnRateTable> => ({ url: '/v3/earn/all-tokens', ...quiet });
export const getTokens = (stakingLevel: number): V2<{ data: EarnToken[] }> => ({
  url: '/v2/earn/tokens',
  params: { stakingLevel },
  ...quiet,
});
export const getTotalBalances = (): V3<{ assets: EarnTotalBalance[] }> => ({ url: '/v3/earn/balances', ...quiet });
export const getAssetBalances = (currencyGroup: string): V3<EarnAssetBalances> => ({
  url: `${assetPath('v3', currencyGroup)}/balances`,
  ...quiet,
});
export const getFlexibleBalance = (currencyGroup: string): V2<{ balance: Amount }> => ({
  url: `${assetPath('v2', currencyGroup.toLowerCase())}/balance`,
  ...quiet,
});
export const getInOuts = (currencyGroup: string, types: string[], endTimestamp?: number): EarnPage => ({
  url: `${assetPath('v2', currencyGroup)}/transactions`,
  params: { endTimestamp, types },
  ...quiet,
});
export const getInterests = (currencyGroup: string, endTimestamp?: number): EarnPage => ({
  url: `${assetPath('v2', currencyGroup)}/transactions/interest`,
  params: { endTimestamp },
  ...quiet,
});
export const getInterest = (
  currencyGroup: string,
  earnTransactionId: string,
): V2<{ earn_transaction: EarnTransaction }> => ({
  url: `${assetPath('v2', currencyGroup)}/transactions/interest/${encodeURIComponent(earnTransactionId)}`,
  ...quiet,
});
export const getOngoingInterest = (currencyGroup: string): V3<EarnOngoingInterest> => ({
  url: `${assetPath('v3', currencyGroup)}/transactions/interest/on-progress`,
});
export const getLockeds = (
  currencyGroup: string,
  last_due_date?: number,
): V3<{ transactions?: LockedEarnPosition[] }> => ({
  url: `${assetPath('v3', currencyGroup)}/transactions/locked`,
  params: { last_due_date },
  ...quiet,
});
export const getLocked = (transactionId: string): V3<LockedEarnDetail> => ({
  url: `/v3/earn/locked/transactions/detail/${encodeURIComponent(transactionId)}`,
  ...quiet,
});
export type LockedDeposit = { asset_amount: string; currencyGroup: string; period: number };
export const previewLockedDeposit = ({ currencyGroup, ...params }: LockedDeposit): V3<LockedEarnDepositPreview> => ({
  url: `/v3/earn/locked/${encodeURIComponent(currencyGroup)}/deposit`,
  params,
  ...quiet,
});
export const getMaxYield = (): V3<{ percentage: number }> => ({ url: '/v3/earn/max-yield' });

export const postDeposit = (currencyGroup: string, amount: string): FetchConfig => ({
  method: 'POST',
  url: `${assetPath('v2', currencyGroup)}/deposit`,
  data: { amount },
});
export const postWithdrawal = (currencyGroup: string, amount: string): FetchConfig => ({
  method: 'POST',
  url: `${assetPath('v2', currencyGroup)}/withdraw`,
  data: { amount },
});
export const postLockedDeposit = (
  currencyGroup: string,
  preview: LockedEarnDepositPreview,
  rollover_options: EarnLockedRollOverOptions,
): FetchConfig => ({
  method: 'POST',
  url: `/v3/earn/locked/${encodeURIComponent(currencyGroup)}/deposit`,
  data: { payload: { ...preview, rollover_options } },
});
export const patchRollOver = (
  earn_transaction_id: string,
  rollover_options: EarnLockedRollOverOptions,
): FetchConfig => ({
  method: 'PATCH',
  url: '/v3/earn/locked/rollover',
  data: { payload: { earn_transaction_id, rollover_options } },
});
