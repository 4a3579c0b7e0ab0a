/*
 * Couples the posting of a send with a way to find that same send among the records, and adds the
 * figures that revenue tracking wants.
 */
import { useQueryMarketTickers } from 'modules/coins/public';
import { isOfAmount, recordedMove, useRevenueMove } from 'modules/records/public';
import i18n from 'packages/i18n';
import { K_TRACKING_DOVRA_REVENUE_TYPE_SEND } from 'packages/tracking/events';
import { formatNumber } from 'packages/utils/formatAmount';
import type { Send } from '../routes';
import { postSend, type ReviewedSend } from './api';

/** Sends what the customer has reviewed, once. */
export const reviewedSend = recordedMove({
  name: 'send',
  type: 'send',
  what: ({ amount, wallet }) =>
    i18n.t('money.send.label', { amount: `${wallet.currencySymbol} ${formatNumber(amount)}` }),
  currencyGroup: ({ wallet }) => wallet.currencyGroup,
  request: postSend,
  // The address decides what is compared, just as it decides the endpoint in postSend. The
  // recipient alone is not enough: the transfer amount has to agree too.
  matches: (record, { address, username, amount }: ReviewedSend) => {
    const to = record.correspondent_address?.to_address;
    const isSame = address ? to?.address === address : to?.username === username;
    return isSame && isOfAmount(record, amount, 'transfer_amount');
  },
  // Gives a record the same shape as the answer to the request.
  answerOf: ({ transaction_id }) => ({ data: { transaction_id } }),
});

export function useSend({ wallet: { currencyGroup } }: Send) {
  // Without a ticker the price counts as 1, so an amount of 25 is reported as '25'.
  const { data: [ticker] = [] } = useQueryMarketTickers({ currencyGroup });
  return useRevenueMove(reviewedSend, ({ amount, walletChild }) => ({
    amount: amount.toNumber(),
    productId: walletChild.tokenSymbol,
    properties: {
      amountIDR: amount.times(ticker?.latestPrice ?? 1).toFixed(0),
      type: K_TRACKING_DOVRA_REVENUE_TYPE_SEND,
    },
  }));
}
