/*
 * Defines the moves that bring money into and out of earning, and the hooks that screens run them
 * with. Each move tells `recordedMove` how to send its request, how to describe it and how to
 * recognise it among the records by its amount. Its hook joins it with the revenue event to be
 * tracked. The change of a renewal moves no money, so it is a plain mutation that takes care of
 * the cache itself.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { isOfAmount, recordedMove, useRevenueMove } from 'modules/records/public';
import i18n from 'packages/i18n';
import { RetailQueryKeys, useFetch } from 'packages/network';
import {
  K_TRACKING_DOVRA_REVENUE_EARN_DEPOSIT,
  K_TRACKING_DOVRA_REVENUE_EARN_WITHDRAW,
  K_TRACKING_DOVRA_REVENUE_LOCKED_EARN_DEPOSIT,
} from 'packages/tracking/events';
import { formatNumber } from 'packages/utils/formatAmount';
import {
  type EarnLockedRollOverOptions,
  type LockedEarnDepositPreview,
  type LockedEarnDetail,
  patchRollOver,
  postDeposit,
  postLockedDeposit,
  postWithdrawal,
} from './api';

type Amount = { currencyGroup: string; amount: string };

const written = (currencyGroup: string, amount: string | number) => `${currencyGroup} ${formatNumber(amount)}`;

/**
 * The amount travels as text up to here and becomes a number only for tracking; the request gets
 * it as it was entered.
 */
const revenueOf = (type: string, productId: string, amount: string | number) => ({
  amount: Number(amount),
  productId,
  properties: { type },
});

export const earnDeposit = recordedMove({
  name: 'earnDeposit',
  type: 'earn_deposit',
  what: ({ currencyGroup, amount }) => i18n.t('money.earn_deposit.label', { amount: written(currencyGroup, amount) }),
  currencyGroup: ({ currencyGroup }) => currencyGroup,
  request: ({ currencyGroup, amount }: Amount) => postDeposit(currencyGroup, amount),
  matches: (record, { amount }) => isOfAmount(record, amount),
  answerOf: () => ({ payload: {} }),
});
export const useMutateEarnDeposit = () =>
  useRevenueMove(earnDeposit, ({ currencyGroup, amount }) =>
    revenueOf(K_TRACKING_DOVRA_REVENUE_EARN_DEPOSIT, currencyGroup, amount),
  );

export const earnWithdrawal = recordedMove({
  name: 'earnWithdrawal',
  type: 'earn_withdraw',
  what: ({ currencyGroup, amount }) => i18n.t('money.earn_withdraw.label', { amount: written(currencyGroup, amount) }),
  currencyGroup: ({ currencyGroup }) => currencyGroup,
  request: ({ currencyGroup, amount }: Amount) => postWithdrawal(currencyGroup, amount),
  matches: (record, { amount }) => isOfAmount(record, amount),
  answerOf: () => ({ payload: {} }),
});
export const useMutateEarnWithdraw = () =>
  useRevenueMove(earnWithdrawal, ({ currencyGroup, amount }) =>
    revenueOf(K_TRACKING_DOVRA_REVENUE_EARN_WITHDRAW, currencyGroup, amount),
  );

/**
 * Has no amount of its own. Label, match and revenue all read `preview.asset_amount`, so they
 * can't differ from the terms that are sent.
 */
type LockedDeposit = {
  currencyGroup: string;
  /** The exchange's terms as they came. */
  preview: LockedEarnDepositPreview;
  rolloverOptions: EarnLockedRollOverOptions;
};

export const earnLockedDeposit = recordedMove({
  name: 'earnLockedDeposit',
  type: 'locked_earn_deposit',
  what: ({ currencyGroup, preview }) =>
    i18n.t('money.earn_deposit.label', { amount: written(currencyGroup, preview.asset_amount) }),
  currencyGroup: ({ currencyGroup }) => currencyGroup,
  // Passes the preview on whole, so the deposit is made on the very terms that were shown to the
  // caller.
  request: ({ currencyGroup, preview, rolloverOptions }: LockedDeposit) =>
    postLockedDeposit(currencyGroup, preview, rolloverOptions),
  matches: (record, { preview }) => isOfAmount(record, preview.asset_amount),
  answerOf: () => ({ data: {} }),
});
export const useMutateEarnLockedDeposit = () =>
  useRevenueMove(earnLockedDeposit, ({ currencyGroup, preview }) =>
    revenueOf(K_TRACKING_DOVRA_REVENUE_LOCKED_EARN_DEPOSIT, currencyGroup, preview.asset_amount),
  );

/** What becomes of a locked deposit at its end. */
export function useMutateEarnLockedChangeRollOver({
  currencyGroup,
  earnTransactionId,
  transactionId,
}: {
  /**
   * Names the cached list that holds the deposit; it isn't part of the request.
   */
  currencyGroup: string;
  earnTransactionId: string;
  /** The id in the wallet's own history. */
  transactionId: string;
}) {
  const client = useQueryClient();
  const send = useFetch(patchRollOver);
  const { EARN_LOCKED_DETAIL_QUERY_KEY, EARN_LOCKED_QUERY_KEY } = RetailQueryKeys;
  return useMutation({
    mutationFn: (choice: EarnLockedRollOverOptions) => send(earnTransactionId, choice),
    // Puts the choice into the cached detail at once, so the screen doesn't fall back to the old
    // option while it is fetched again. The copy is new, as cached data mustn't be changed in
    // place. If no detail is cached, the updater returns undefined and nothing is written, which
    // avoids an entry with this one field.
    onSuccess: (_, rollover_options) =>
      client.setQueryData(
        [EARN_LOCKED_DETAIL_QUERY_KEY, transactionId],
        (known: LockedEarnDetail | undefined) => known && { ...known, rollover_options },
      ),
    // After a failure too: the answer alone may have been lost.
    onSettled: () => {
      // The list isn't patched above, so this is what brings the new option to its rows. Neither
      // fetch is awaited: the mutation stops being pending without waiting for them.
      void client.invalidateQueries({ queryKey: [EARN_LOCKED_QUERY_KEY, currencyGroup] });
      void client.invalidateQueries({ queryKey: [EARN_LOCKED_DETAIL_QUERY_KEY, transactionId] });
    },
  });
}
