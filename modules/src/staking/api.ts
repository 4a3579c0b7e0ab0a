import type { TransactionStatus } from 'modules/records/public';
import type { FetchConfig } from 'packages/network';

/** Amounts of the exchange's own token in whole units. */
type Amount = string | number;

/** What a level grants by its key, in per cent or as a count. Keys that the app doesn't know yet may be among them. */
export const BenefitTypeKey = {
  apy: 'apy',
  countSendBlockchainFree: 'count_send_blockchain_free',
  countWithdrawalFree: 'count_withdrawal_free',
  maxEarnPercentage: 'max_earn_percentage',
  referralCommissionBonusPercentage: 'referral_commission_bonus_percentage',
} as const;

export type StakingBenefitLevel = {
  /** Counts from 0, as the list does. */
  level: number;
  /** The staked balance from which the level applies. */
  minimum_stake_amount: Amount;
  benefits: Partial<Record<string, number>>;
};

export type StakingBenefits = {
  /** Of the customer; 0 for guests and without a stake. */
  current_user_level?: number;
  benefits?: StakingBenefitLevel[];
};

export type StakingTransaction = {
  /** Of the wallet's own history. */
  transaction_id: string;
  type: 'stake' | 'unstake';
  status: TransactionStatus;
  amount: Amount;
  date: string;
  /** When an unstake will have come back. */
  unstake_metadata?: { end_unstake_date?: string };
};

export type StakingTransactionPage = {
  staking_transactions: StakingTransaction[];
  /** Of the next page; empty on the last one. */
  cursor?: string;
};

export type UnstakeDuration = { duration_in_days: number; fee_percentage: number };

export type UnstakeCalculation = { fee_amount: Amount; final_amount: Amount; duration: number };

export type UnstakeTransactionDetail = {
  amount: Amount;
  fee_amount: Amount;
  final_amount: Amount;
  fee_percentage: number;
  asset_name: string;
  status: TransactionStatus;
  end_unstake_date_time?: string;
};

type V2<Payload> = FetchConfig<{ payload: Payload }>;

/** Codes may come from a link, which brings any text. */
const pathOf = (currencyGroup: string) => `/v2/staking/${encodeURIComponent(currencyGroup)}`;

export const getBenefits = (isLoggedIn: boolean): V2<StakingBenefits> => ({
  url: '/v2/staking/DVQ/benefits',
  params: { isLoggedIn },
  showSnackbarOnError: false,
});

export const getStakingBalance = (currencyGroup: string): V2<{ balance: Amount }> => ({
  url: `${pathOf(currencyGroup)}/balance`,
  showSnackbarOnError: false,
});

/** What is staked and no longer on its way. */
export const getSettledBalance = (currencyGroup: string): V2<{ balance: Amount }> => ({
  url: `${pathOf(currencyGroup)}/balance-settled`,
  showSnackbarOnError: false,
});

export const getTotalInterest = (currencyGroup: string): V2<{ total: Amount }> => ({
  url: `${pathOf(currencyGroup)}/interest-summary`,
  showSnackbarOnError: false,
});

export const getUnstakingBalance = (currencyGroup: string): V2<{ balance: Amount }> => ({
  url: `${pathOf(currencyGroup)}/unstake/balance`,
  showSnackbarOnError: false,
});

/** Unstakes on their way, or all others. */
export const getUnstakes = (
  currencyGroup: string,
  isPending: boolean,
  cursor?: string,
): V2<StakingTransactionPage> => ({
  url: `${pathOf(currencyGroup)}/${isPending ? 'pending' : 'non-pending'}-unstake-transactions`,
  params: { cursor },
  showSnackbarOnError: false,
});

export const getUnstakeDurations = (currencyGroup: string): V2<{ durations: UnstakeDuration[] }> => ({
  url: `${pathOf(currencyGroup)}/unstake/durations`,
  showSnackbarOnError: false,
});

export const calculateUnstake = (currencyGroup: string, amount: string, duration: number): V2<UnstakeCalculation> => ({
  url: `${pathOf(currencyGroup)}/unstake/calculation`,
  params: { amount, duration },
});

export const getUnstake = (transactionId: string): V2<UnstakeTransactionDetail> => ({
  url: `/v2/staking/transactions/unstake/${encodeURIComponent(transactionId)}`,
  showSnackbarOnError: false,
});

export const postStake = (currencyGroup: string, amount: string): FetchConfig => ({
  method: 'POST',
  url: `${pathOf(currencyGroup)}/stake`,
  data: { amount },
});

export const postUnstake = (
  currencyGroup: string,
  amount: string,
  duration: number,
): V2<{ transaction_id: string }> => ({
  method: 'POST',
  url: `${pathOf(currencyGroup)}/unstake`,
  data: { amount, duration },
});
