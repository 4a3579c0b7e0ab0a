/*
 * Works out the quote for a Pro withdrawal and describes how to send it. The confirmation page
 * shows the quote, then passes its amounts to proWithdrawal.
 */
import { formatRupiah } from 'modules/coins/public';
import { fetchConfigBuilder } from 'modules/pro/core/public';
import { fundsMove, useQueryProFiatWithdrawalFee } from 'modules/pro/shared/public';
import i18n from 'packages/i18n';
import type { QueryState } from 'packages/network';
import { text } from 'packages/network/form';
import { bn } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import type { Quote } from './queries';

/** What Pro takes out of a withdrawal. */
export function useProQuote(amount: string): QueryState<Quote> {
  const fees = useQueryProFiatWithdrawalFee();
  const fee = readDecimalText(fees.data?.fiat_withdrawal_fee);
  // An amount of 100000 with a fee of 5000 gives 95000 received. A fee of zero still makes a
  // quote, because a decimal object is truthy.
  const total = bn(amount);
  return {
    ...fees,
    data: fee && { received: total.minus(fee), fee, total },
    // Without the fee nobody knows what arrives.
    isError: fees.isError || (fees.data !== undefined && !fee),
  };
}

type ProWithdrawal = {
  account_number: string;
  beneficiary_name: string;
  /** The bank. */
  channel_title: string;
  /** What leaves the wallet. */
  amount: string;
  /**
   * Only used to recognise the movement later; it is taken out before the request is sent.
   */
  received: string;
  idempotency_key: string;
};

/** Withdraws rupiah out of the Pro wallet, once. */
export const proWithdrawal = fundsMove({
  name: 'proWithdrawal',
  what: ({ amount }) => i18n.t('money.withdraw.label', { amount: formatRupiah(amount) }),
  request: ({ received: _, ...params }: ProWithdrawal) =>
    fetchConfigBuilder({
      method: 'post',
      url: '/v1/fe-api/create-fiat-withdrawal',
      params,
      answer: { withdrawal_id: text },
      showSnackbarOnError: true,
      fromOutsidePro: true,
    }),
  types: () => ['FIAT_WITHDRAWAL'],
  // Accepts a movement of either the gross or the net sum, so 100000 or 95000 in the example
  // above.
  matches: (movement, { amount, received }) => [amount, received].some((own) => bn(own).eq(movement.amount)),
  // Gives a recognised movement the shape that the confirmation page reads its id from.
  answerOf: ({ id }) => ({ data: { withdrawal_id: id } }),
  tab: 'send-receive',
});
