import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useRecordedMove } from 'modules/records/public';
import { RetailQueryKeys, useFetch } from 'packages/network';
import {
  K_TRACKING_DOVRA_REVENUE_EARN_DEPOSIT,
  K_TRACKING_DOVRA_REVENUE_EARN_WITHDRAW,
  K_TRACKING_DOVRA_REVENUE_LOCKED_EARN_DEPOSIT,
} from 'packages/tracking/events';
import {
  type EarnLockedRollOverOptions,
  type LockedEarnDepositPreview,
  type LockedEarnDetail,
  patchRollOver,
  postDeposit,
  postLockedDeposit,
  postWithdrawal,
} from './api';

type Amount = { amount: string };

const revenueOf = (type: string, productId: string, amount: string | number) => ({
  amount: Number(amount),
  productId,
  properties: { type },
});

export const useMutateEarnDeposit = (currencyGroup: string) =>
  useRecordedMove({
    type: 'earn_deposit',
    currencyGroup,
    request: ({ amount }: Amount) => postDeposit(currencyGroup, amount),
    answerOf: () => ({}),
    revenue: ({ amount }) => revenueOf(K_TRACKING_DOVRA_REVENUE_EARN_DEPOSIT, currencyGroup, amount),
  });

export const useMutateEarnWithdraw = (currencyGroup: string) =>
  useRecordedMove({
    type: 'earn_withdraw',
    currencyGroup,
    request: ({ amount }: Amount) => postWithdrawal(currencyGroup, amount),
    answerOf: () => ({}),
    revenue: ({ amount }) => revenueOf(K_TRACKING_DOVRA_REVENUE_EARN_WITHDRAW, currencyGroup, amount),
  });

type LockedDeposit = {
  /** The exchange's terms as they came. */
  preview: LockedEarnDepositPreview;
  rolloverOptions: EarnLockedRollOverOptions;
};

export const useMutateEarnLockedDeposit = (currencyGroup: string) =>
  useRecordedMove({
    type: 'locked_earn_deposit',
    currencyGroup,
    request: ({ preview, rolloverOptions }: LockedDeposit) =>
      postLockedDeposit(currencyGroup, preview, rolloverOptions),
    answerOf: () => ({}),
    revenue: ({ preview }) =>
      revenueOf(K_TRACKING_DOVRA_REVENUE_LOCKED_EARN_DEPOSIT, currencyGroup, preview.asset_amount),
  });

/** What becomes of a locked deposit at its end. */
export function useMutateEarnLockedChangeRollOver({
  currencyGroup,
  earnTransactionId,
  transactionId,
}: {
  currencyGroup: string;
  earnTransactionId: string;
  /** Of the wallet's own history. */
  transactionId: string;
}) {
  const client = useQueryClient();
  const send = useFetch(patchRollOver);
  const { EARN_LOCKED_DETAIL_QUERY_KEY, EARN_LOCKED_QUERY_KEY } = RetailQueryKeys;
  return useMutation({
    mutationFn: (choice: EarnLockedRollOverOptions) => send(earnTransactionId, choice),
    onSuccess: (_, rollover_options) =>
      client.setQueryData(
        [EARN_LOCKED_DETAIL_QUERY_KEY, transactionId],
        (known: LockedEarnDetail | undefined) => known && { ...known, rollover_options },
      ),
    // After a failure too: the answer alone may have been lost.
    onSettled: () => {
      void client.invalidateQueries({ queryKey: [EARN_LOCKED_QUERY_KEY, currencyGroup] });
      void client.invalidateQueries({ queryKey: [EARN_LOCKED_DETAIL_QUERY_KEY, transactionId] });
    },
  });
}
