/*
 * Holds the requests behind a withdrawal: the fee, the limits, the free quota and the withdrawal
 * itself. Each states the form of its answer.
 */
import { request } from 'packages/network';
import { amount, maybe, number, text } from 'packages/network/form';

/**
 * The amount is a number here but goes out as text, like the amounts in Withdrawal.
 */
export type FeeOptions = { amount: number; isUseStakingBenefitQuota: boolean; userBankId: string };

/** All in rupiah. */
const withdrawFee = { withdraw_amount: amount, fee_amount: amount, total_amount: amount };
const withdrawConfig = { daily_withdrawal_limit: maybe(amount), daily_withdrawn: maybe(amount) };
const freeWithdrawals = { current_balance: maybe(amount), quota_daily: maybe(number), quota_left: maybe(number) };
export const askFee = ({ amount, isUseStakingBenefitQuota, userBankId }: FeeOptions) =>
  request({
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
    answer: { data: withdrawFee },
  });

/**
 * Errors raise no snackbar, here or for the free quota: both only add hints to a page that works
 * without them.
 */
export const getConfig = () =>
  request({ url: '/v3/fund/withdraw/config', showSnackbarOnError: false, answer: { data: withdrawConfig } });

export const getFreeWithdrawals = () =>
  request({
    url: '/v2/staking/benefits/free-withdrawal',
    showSnackbarOnError: false,
    answer: { payload: freeWithdrawals },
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

/**
 * Sends both the net and the gross sum along with the fee. The flag must be the one the fee was
 * asked with, or the amounts won't belong to it.
 */
export const postWithdrawal = (withdrawal: Withdrawal) =>
  request({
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
    answer: { data: { transaction_id: text } },
  });
