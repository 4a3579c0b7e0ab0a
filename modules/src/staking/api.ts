import type { TransactionStatus } from 'modules/records/public';
import { request } from 'packages/network';
import { amount, anything, type Formed, mapOf, maybe, number, oneOf, text, word } from 'packages/network/form';

/** What a level grants by its key, in per cent or as a count. Keys that the app doesn't know yet may be among them. */
export const BenefitTypeKey = {
  apy: 'apy',
  countSendBlockchainFree: 'count_send_blockchain_free',
  countWithdrawalFree: 'count_withdrawal_free',
  maxEarnPercentage: 'max_earn_percentage',
  referralCommissionBonusPercentage: 'referral_commission_bonus_percentage',
} as const;

const level = {
  /** Counts from 0, as the list does. */
  level: number,
  /** The staked balance from which the level applies. */
  minimum_stake_amount: amount,
  benefits: maybe(mapOf(number)),
};
export type StakingBenefitLevel = Formed<typeof level>;

/** The level is the customer's own; 0 for guests and without a stake. */
const benefits = { current_user_level: maybe(number), benefits: [level] };
export type StakingBenefits = Formed<typeof benefits>;

const transaction = {
  /** The id in the wallet's own history. */
  transaction_id: text,
  type: oneOf('stake', 'unstake'),
  status: word<TransactionStatus>(),
  amount,
  date: text,
  /** When an unstake will have come back. */
  unstake_metadata: maybe({ end_unstake_date: maybe(text) }),
};
export type StakingTransaction = Formed<typeof transaction>;

/** The cursor is that of the next page; empty on the last one. */
const transactionPage = { staking_transactions: [transaction], cursor: maybe(text) };

const unstake = {
  amount,
  fee_amount: amount,
  final_amount: amount,
  fee_percentage: number,
  asset_name: text,
  status: word<TransactionStatus>(),
  end_unstake_date_time: maybe(text),
};
export type UnstakeTransactionDetail = Formed<typeof unstake>;

/** What an unstake costs and brings. */
const calculation = { fee_amount: amount, final_amount: amount, duration: number };

/** Codes may come from a link, which brings any text. */
const pathOf = (currencyGroup: string) => `/v2/staking/${encodeURIComponent(currencyGroup)}`;

export const getBenefits = (isLoggedIn: boolean) =>
  request({
    url: '/v2/staking/DVQ/benefits',
    params: { isLoggedIn },
    showSnackbarOnError: false,
    answer: { payload: benefits },
  });

export const getStakingBalance = (currencyGroup: string) =>
  request({
    url: `${pathOf(currencyGroup)}/balance`,
    showSnackbarOnError: false,
    answer: { payload: { balance: amount } },
  });

/** What is staked and no longer on its way. */
export const getSettledBalance = (currencyGroup: string) =>
  request({
    url: `${pathOf(currencyGroup)}/balance-settled`,
    showSnackbarOnError: false,
    answer: { payload: { balance: amount } },
  });

export const getTotalInterest = (currencyGroup: string) =>
  request({
    url: `${pathOf(currencyGroup)}/interest-summary`,
    showSnackbarOnError: false,
    answer: { payload: { total: amount } },
  });

export const getUnstakingBalance = (currencyGroup: string) =>
  request({
    url: `${pathOf(currencyGroup)}/unstake/balance`,
    showSnackbarOnError: false,
    answer: { payload: { balance: amount } },
  });

/** Unstakes on their way, or all others. */
export const getUnstakes = (currencyGroup: string, isPending: boolean, cursor?: string) =>
  request({
    url: `${pathOf(currencyGroup)}/${isPending ? 'pending' : 'non-pending'}-unstake-transactions`,
    params: { cursor },
    showSnackbarOnError: false,
    answer: { payload: transactionPage },
  });

export const getUnstakeDurations = (currencyGroup: string) =>
  request({
    url: `${pathOf(currencyGroup)}/unstake/durations`,
    showSnackbarOnError: false,
    answer: { payload: { durations: [{ duration_in_days: number, fee_percentage: number }] } },
  });

export const calculateUnstake = (currencyGroup: string, amount: string, duration: number) =>
  request({
    url: `${pathOf(currencyGroup)}/unstake/calculation`,
    params: { amount, duration },
    answer: { payload: calculation },
  });

export const getUnstake = (transactionId: string) =>
  request({
    url: `/v2/staking/transactions/unstake/${encodeURIComponent(transactionId)}`,
    showSnackbarOnError: false,
    answer: { payload: unstake },
  });

export const postStake = (currencyGroup: string, amount: string) =>
  request({
    method: 'POST',
    url: `${pathOf(currencyGroup)}/stake`,
    data: { amount },
    answer: { payload: anything },
  });

export const postUnstake = (currencyGroup: string, amount: string, duration: number) =>
  request({
    method: 'POST',
    url: `${pathOf(currencyGroup)}/unstake`,
    data: { amount, duration },
    answer: { payload: { transaction_id: text } },
  });
