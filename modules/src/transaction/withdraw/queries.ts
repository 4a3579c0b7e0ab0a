/*
 * Reads what a withdrawal is bound by and what it costs, and describes the withdrawal itself as a
 * recorded move. The query hooks turn the raw answers into numbers or Decimals that can be
 * compared and shown. The mutation at the end hands the recorded move to useRevenueMove, together
 * with the amount and type to report.
 */
import { useQuery as useContentQuery } from '@tanstack/react-query';
import { formatRupiah } from 'modules/coins/public';
import { isOfAmount, recordedMove, useRevenueMove } from 'modules/records/public';
import { BenefitTypeKey, useQueryStakingBenefitMinimumBalance } from 'modules/staking/public';
import { useAuth } from 'packages/auth';
import i18n from 'packages/i18n';
import { RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { contentRecord } from 'packages/network/content/contentService';
import { amount, maybe } from 'packages/network/form';
import { K_TRACKING_DOVRA_REVENUE_TYPE_WITHDRAW } from 'packages/tracking/events';
import { bn, type Decimal } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import { askFee, type FeeOptions, getConfig, getFreeWithdrawals, postWithdrawal, type Withdrawal } from './api';

const {
  WITHDRAW_CONFIG_QUERY_KEY,
  WITHDRAW_FEE_QUERY_KEY,
  WITHDRAW_SETTINGS_QUERY_KEY,
  WITHDRAW_STAKING_BENEFITS_QUERY_KEY,
} = RetailQueryKeys;

const settings = {
  minimum_withdrawal_amount: maybe(amount),
  ewallet_maximum_withdrawal_amount: maybe(amount),
  ewallet_minimum_warning_amount: maybe(amount),
  max_unverified_balance: maybe(amount),
  max_verified_balance: maybe(amount),
  max_monthly_transaction: maybe(amount),
};

/** The limits of withdrawals in rupiah; the usual ones as long as nothing else is known. */
export function useQueryWithdrawalSettings() {
  // This is the query library's own useQuery, while the other hooks here go through the one of
  // packages/network. Until it answers, data is undefined and each limit below is the usual one,
  // so callers needn't wait.
  const { data } = useContentQuery({
    queryKey: [WITHDRAW_SETTINGS_QUERY_KEY],
    queryFn: () => contentRecord('withdrawal-settings', settings),
  });
  // A field that gives no number falls back to the usual one, and so does a 0, because || takes
  // both as absent.
  const read = (name: keyof typeof settings, usual: number) => readDecimalText(data?.[name])?.toNumber() || usual;
  return {
    minimum: read('minimum_withdrawal_amount', 50_000),
    eWalletMaximum: read('ewallet_maximum_withdrawal_amount', 10_000_000),
    eWalletWarning: read('ewallet_minimum_warning_amount', 2_000_000),
    maxUnverifiedBalance: read('max_unverified_balance', 2_000_000),
    maxVerifiedBalance: read('max_verified_balance', 20_000_000),
    maxMonthlyTransaction: read('max_monthly_transaction', 40_000_000),
  };
}

/** All in rupiah: what arrives at the bank, what it takes, and what leaves the wallet. */
export type Quote = Record<'received' | 'fee' | 'total', Decimal>;

/** What a withdrawal costs: asked anew for each amount, account and state of the free switch. */
export function useQueryWithdrawFee(options: FeeOptions) {
  const fetch = useFetch(askFee);
  return useQuery({
    queryKey: [WITHDRAW_FEE_QUERY_KEY, options],
    queryFn: async () => {
      // The three figures are taken over as answered. Nothing here adds the fee to what is
      // received, so the total shown is the one the exchange reckons with.
      const { withdraw_amount, fee_amount, total_amount } = (await fetch(options)).data.data;
      return { received: bn(withdraw_amount), fee: bn(fee_amount), total: bn(total_amount) };
    },
  });
}

/** What may leave in a day, and what has left today; nothing as long as that isn't known. */
export function useQueryWithdrawConfig() {
  const fetch = useFetch(getConfig);
  // What has been withdrawn changes with each withdrawal, so staleTime 0 makes a cached answer
  // count as old at once, to be asked for again when the next screen mounts.
  return useQuery({
    queryKey: [WITHDRAW_CONFIG_QUERY_KEY],
    queryFn: async () => {
      const { daily_withdrawal_limit, daily_withdrawn } = (await fetch()).data.data;
      // Either of them can be missing: limitOf then takes a missing limit as none at all, and a
      // missing withdrawn as 0.
      return { limit: readDecimalText(daily_withdrawal_limit), withdrawn: readDecimalText(daily_withdrawn) };
    },
    staleTime: 0,
  });
}

/** How many withdrawals cost nothing today, for whoever stakes the exchange's token. */
export function useQueryStakingBenefitFreeWithdrawalQuota() {
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(getFreeWithdrawals);
  // Only asked for a logged-in customer. With gcTime 0 the answer is dropped once no component
  // uses it, so a count from an earlier visit isn't shown on the next.
  const { data, ...query } = useQuery({
    queryKey: [WITHDRAW_STAKING_BENEFITS_QUERY_KEY],
    queryFn: async () => (await fetch()).data.payload,
    enabled: isLoggedIn,
    gcTime: 0,
    staleTime: 0,
  });
  // Compared below with the current balance, where a missing balance counts as 0 and an equal one
  // is enough. As long as there is no answer, data stays undefined, so that "not known" differs
  // from "none left".
  const minimumStakeBalance = useQueryStakingBenefitMinimumBalance(BenefitTypeKey.countWithdrawalFree);
  return {
    ...query,
    data: data && {
      quota_daily: data.quota_daily ?? 0,
      quota_left: data.quota_left ?? 0,
      hasReachedMinimumTier: Number(data.current_balance ?? 0) >= minimumStakeBalance,
    },
  };
}

export const withdrawal = recordedMove({
  name: 'withdrawal',
  type: 'withdraw',
  what: ({ totalAmount }) => i18n.t('money.withdraw.label', { amount: formatRupiah(totalAmount) }),
  currencyGroup: () => 'IDR',
  request: postWithdrawal,
  // The amount alone would confuse two withdrawals of the same size, so the account number has to
  // agree as well.
  matches: (record, { totalAmount, accountNumber }: Withdrawal) =>
    isOfAmount(record, totalAmount) && record.correspondent_address?.bank_account?.account_number === accountNumber,
  answerOf: ({ transaction_id }) => ({ data: { transaction_id } }),
});

/** Withdraws rupiah, once. */
export const useMutateWithdraw = () =>
  useRevenueMove(withdrawal, ({ totalAmount }) => ({
    amount: Number(totalAmount),
    productId: '',
    properties: { type: K_TRACKING_DOVRA_REVENUE_TYPE_WITHDRAW },
  }));
