import type { FetchConfig } from 'packages/network';

type V3<Data> = FetchConfig<{ data: Data }>;
type Amount = string | number;

export type FeeOptions = { amount: number; isUseStakingBenefitQuota: boolean; userBankId: string };

/** All in rupiah. */
export type WithdrawFee = { withdraw_amount: Amount; fee_amount: Amount; total_amount: Amount };
export type WithdrawConfig = { daily_withdrawal_limit?: Amount; daily_withdrawn?: Amount };
export type FreeWithdrawals = { current_balance?: Amount; quota_daily?: number; quota_left?: number };

export const askFee = ({ amount, isUseStakingBenefitQuota, userBankId }: FeeOptions): V3<WithdrawFee> => ({
  method: 'POST',
  url: '/v3/fund/fee',
  data: {
    payload: {
      amount: String(amount),
      currency: 'IDR',
      fee_version: 'v2',
      is_use_staking_benefit_quota: isUseStakingBenefitQuota,
      to_account: userBankId,
    },
  },
});

export const getConfig = (): V3<WithdrawConfig> => ({ url: '/v3/fund/withdraw/config', showSnackbarOnError: false });

export const getFreeWithdrawals = (): FetchConfig<{ payload: FreeWithdrawals }> => ({
  url: '/v2/staking/benefits/free-withdrawal',
  showSnackbarOnError: false,
});

/** What the customer has read, and nothing else. */
export type Withdrawal = {
  amount: string;
  feeAmount: string;
  totalAmount: string;
  isUseStakingBenefitQuota: boolean;
  userBankId: string;
  accountNumber: string;
};

export const postWithdrawal = (withdrawal: Withdrawal): V3<{ transaction_id?: string } | undefined> => ({
  method: 'POST',
  url: '/v3/fund/withdraw',
  data: {
    payload: {
      bank_account_id: withdrawal.userBankId,
      fee_amount: withdrawal.feeAmount,
      is_use_staking_benefit_quota: withdrawal.isUseStakingBenefitQuota,
      total_amount: withdrawal.totalAmount,
      withdraw_amount: withdrawal.amount,
    },
  },
});
