import type { TransactionStatus } from 'modules/records/public';
import { type FetchConfig, pathPart, request } from 'packages/network';
import {
  allOf,
  amount,
  anything,
  type Formed,
  flag,
  maybe,
  number,
  oneOf,
  or,
  type Reader,
  readerOf,
  soundIfThere,
  text,
  word,
} from 'packages/network/form';

/** "earn" is flexible; "locked_earn_30" is locked for 30 days. */
export type EarnProductType = 'earn' | `locked_earn_${number}`;
const earnProductType: Reader<EarnProductType> = (value) =>
  /^(earn|locked_earn_\d+)$/.test(String(value)) ? (value as EarnProductType) : undefined;

/** What a product offers for one asset, in whole units and in per cent a year, at the customer's staking level. */
const earnProductCurrency = {
  asset_name: text,
  percentage: amount,
  is_promo: flag,
  is_maintenance: flag,
  listing_date: maybe(text),
  /** From this balance on interest is paid; the least that can be locked. */
  min_acquiring_balance: amount,
  /** Up to this balance the rate holds; the most that can be locked, where it isn't 0. */
  max_allowed_balance: amount,
  /** Decimals that an amount may have. */
  precision: number,
};
export type EarnProductCurrency = Formed<typeof earnProductCurrency>;

const earnProduct = {
  type: earnProductType,
  /** Days that a locked product lasts. */
  period: maybe(number),
  currencies: maybe([earnProductCurrency]),
};
export type EarnProduct = Formed<typeof earnProduct>;

/** The terms of one asset in the flexible product. */
const { is_promo, listing_date, ...earnToken } = earnProductCurrency;
export type EarnToken = Formed<typeof earnToken>;

/** Rates and limits of all products at all staking levels. */
const earnRateTable = {
  types: [{ type: earnProductType }],
  data: [
    {
      /** The staking level. */
      tier: number,
      configs: [
        {
          type: earnProductType,
          currencies: [
            {
              asset_name: text,
              percentage: amount,
              max_allowed_balance: amount,
              /** For what lies above the limit; 0 where nothing is paid for that. */
              percentage_above_limit: number,
              is_promo: flag,
            },
          ],
        },
      ],
    },
  ],
};
export type EarnRateTable = Formed<typeof earnRateTable>;

const aboveLimit = { above_limit: maybe({ balance: amount }) };

const lockedProduct = {
  type: earnProductType,
  balance: amount,
  max_allowed_balance: amount,
  percentage: amount,
  is_promo: flag,
};
export type LockedProduct = Formed<typeof lockedProduct>;
const lockedProducts: Reader<LockedProduct[] | null> = readerOf(maybe(allOf(lockedProduct)));

/** What the customer has of one asset in earn. */
const earnAssetBalances = {
  total_balance: amount,
  data_flexible: soundIfThere({
    balance: amount,
    total_interest: amount,
    percentage: amount,
    is_promo: flag,
    pre_promo: maybe(aboveLimit),
    promo: maybe(aboveLimit),
  }),
  data_locked: soundIfThere({
    balance: amount,
    total_interest: amount,
    min_percentage: amount,
    max_percentage: amount,
    /** Null where one of them can't be read, which is no reason to hide all the rest. */
    details: or(lockedProducts, null),
  }),
};
export type EarnAssetBalances = Formed<typeof earnAssetBalances>;

const earnTotalBalance = {
  asset_name: text,
  balances: soundIfThere(amount),
  total_interests: soundIfThere(amount),
  types: [word<'earn' | 'locked'>()],
};
export type EarnTotalBalance = Formed<typeof earnTotalBalance>;

const earnTransaction = {
  earn_transaction_id: text,
  /** The id in the wallet's own history. */
  transaction_id: text,
  type: text,
  status: word<TransactionStatus>(),
  currency: text,
  amount,
  date: text,
  interest_metadata: maybe({ apy: amount }),
};
export type EarnTransaction = Formed<typeof earnTransaction>;

/** Interest that has come together since the last payment. */
const earnOngoingInterest = {
  due_date: maybe(text),
  total_interest_amount: soundIfThere(amount),
  /** One for each hour. */
  interest_metadata: maybe([{ date: text, principal: amount, yield_percentage: amount, interest_amount: amount }]),
};
export type EarnOngoingInterest = Formed<typeof earnOngoingInterest>;

const earnLockedRollOverOptions = oneOf('all', 'principal', 'none');
export type EarnLockedRollOverOptions = Formed<typeof earnLockedRollOverOptions>;

const lockedEarn = {
  earn_transaction_id: text,
  period: number,
  remaining_hours: number,
  percentage: amount,
  asset_amount: amount,
  running_interest: amount,
  rollover_options: earnLockedRollOverOptions,
};

/** A locked deposit, as the list has it. */
const lockedEarnPosition = {
  ...lockedEarn,
  transaction_id: text,
  type: earnProductType,
  raw_due_date: text,
  label: maybe({ is_show: flag, label_type: text, detail: maybe({ max_limit: amount }) }),
};
export type LockedEarnPosition = Formed<typeof lockedEarnPosition>;

const terms = {
  asset_amount: amount,
  period: number,
  percentage: amount,
  expected_interest: amount,
  start_date_at: text,
  due_date_at: text,
  /** Whether the dates carry a time of day. */
  is_show_hour: flag,
  rollover_options_types: maybe([earnLockedRollOverOptions]),
};

const lockedEarnDetail = { ...lockedEarn, ...terms, asset_name: text };
export type LockedEarnDetail = Formed<typeof lockedEarnDetail>;

/** The exchange's terms for a deposit. They go back to it as they came, with whatever else they hold. */
export type LockedEarnDepositPreview = Formed<typeof terms> & { asTheyCame: object };
const readTerms = readerOf(terms);
const lockedEarnDepositPreview: Reader<LockedEarnDepositPreview> = (value) => {
  const known = readTerms(value);
  return known && { ...known, asTheyCame: value as object };
};

/** An empty list may be left out. */
const earnPage = { payload: { earn_transactions: maybe([earnTransaction]) } };

const assetPath = (version: 'v2' | 'v3', currencyGroup: string) => `/${version}/earn/${pathPart(currencyGroup)}`;

const quiet = { showSnackbarOnError: false };

export const getProducts = (stakingLevel: number) =>
  request({
    url: `/v3/earn/tokens/${stakingLevel}`,
    ...quiet,
    answer: { data: [earnProduct] },
  });
export const getRateTable = () => request({ url: '/v3/earn/all-tokens', ...quiet, answer: { data: earnRateTable } });
export const getTokens = (stakingLevel: number) =>
  request({
    url: '/v2/earn/tokens',
    params: { stakingLevel },
    ...quiet,
    answer: { payload: { data: [earnToken] } },
  });
export const getTotalBalances = () =>
  request({ url: '/v3/earn/balances', ...quiet, answer: { data: { assets: allOf(earnTotalBalance) } } });
export const getAssetBalances = (currencyGroup: string) =>
  request({
    url: `${assetPath('v3', currencyGroup)}/balances`,
    ...quiet,
    answer: { data: earnAssetBalances },
  });
export const getFlexibleBalance = (currencyGroup: string) =>
  request({
    url: `${assetPath('v2', currencyGroup.toLowerCase())}/balance`,
    ...quiet,
    answer: { payload: { balance: amount } },
  });
export const getInOuts = (currencyGroup: string, types: string[], endTimestamp?: number) =>
  request({
    url: `${assetPath('v2', currencyGroup)}/transactions`,
    params: { endTimestamp, types },
    ...quiet,
    answer: earnPage,
  });
export const getInterests = (currencyGroup: string, endTimestamp?: number) =>
  request({
    url: `${assetPath('v2', currencyGroup)}/transactions/interest`,
    params: { endTimestamp },
    ...quiet,
    answer: earnPage,
  });
export const getInterest = (currencyGroup: string, earnTransactionId: string) =>
  request({
    url: `${assetPath('v2', currencyGroup)}/transactions/interest/${encodeURIComponent(earnTransactionId)}`,
    ...quiet,
    answer: { payload: { earn_transaction: earnTransaction } },
  });
export const getOngoingInterest = (currencyGroup: string) =>
  request({
    url: `${assetPath('v3', currencyGroup)}/transactions/interest/on-progress`,
    answer: { data: earnOngoingInterest },
  });
export const getLockeds = (currencyGroup: string, last_due_date?: number) =>
  request({
    url: `${assetPath('v3', currencyGroup)}/transactions/locked`,
    params: { last_due_date },
    ...quiet,
    answer: { data: { transactions: maybe([lockedEarnPosition]) } },
  });
export const getLocked = (transactionId: string) =>
  request({
    url: `/v3/earn/locked/transactions/detail/${encodeURIComponent(transactionId)}`,
    ...quiet,
    answer: { data: lockedEarnDetail },
  });
export type LockedDeposit = { asset_amount: string; currencyGroup: string; period: number };
export const previewLockedDeposit = ({ currencyGroup, ...params }: LockedDeposit) =>
  request({
    url: `/v3/earn/locked/${encodeURIComponent(currencyGroup)}/deposit`,
    params,
    ...quiet,
    answer: { data: lockedEarnDepositPreview },
  });
export const getMaxYield = () => request({ url: '/v3/earn/max-yield', answer: { data: { percentage: number } } });

export const postDeposit = (currencyGroup: string, amount: string) =>
  request({
    method: 'POST',
    url: `${assetPath('v2', currencyGroup)}/deposit`,
    data: { amount },
    answer: { payload: anything },
  });
export const postWithdrawal = (currencyGroup: string, amount: string) =>
  request({
    method: 'POST',
    url: `${assetPath('v2', currencyGroup)}/withdraw`,
    data: { amount },
    answer: { payload: anything },
  });
export const postLockedDeposit = (
  currencyGroup: string,
  preview: LockedEarnDepositPreview,
  rollover_options: EarnLockedRollOverOptions,
) =>
  request({
    method: 'POST',
    url: `/v3/earn/locked/${encodeURIComponent(currencyGroup)}/deposit`,
    data: { payload: { ...preview.asTheyCame, rollover_options } },
    answer: { data: anything },
  });
export const patchRollOver = (
  earn_transaction_id: string,
  rollover_options: EarnLockedRollOverOptions,
): FetchConfig => ({
  method: 'PATCH',
  url: '/v3/earn/locked/rollover',
  data: { payload: { earn_transaction_id, rollover_options } },
});
