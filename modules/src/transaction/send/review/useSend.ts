import { useQueryMarketTickers } from 'modules/coins/public';
import { getAmountNumber, type TransactionRecord, useRecordedMove } from 'modules/records/public';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { K_TRACKING_DOVRA_REVENUE_TYPE_SEND } from 'packages/tracking/events';
import type { Send } from '../routes';
import { postSend, type ReviewedSend, type SendAnswer } from './api';

const isThis = (record: TransactionRecord, { address, username, amount }: ReviewedSend) => {
  const to = record.correspondent_address?.to_address;
  const isSame = address ? to?.address === address : to?.username === username;
  // Records give no more decimals than screens do.
  return isSame && Boolean(getAmountNumber(record, 'transfer_amount')?.eq(amount.dp(K_MAX_DP_WALLET)));
};

/** Sends what the customer has reviewed, once. */
export function useSend({ wallet: { currencyGroup } }: Send) {
  const { data: [ticker] = [] } = useQueryMarketTickers({ currencyGroup });
  return useRecordedMove({
    type: 'send',
    currencyGroup,
    request: postSend,
    matches: isThis,
    answerOf: ({ transaction_id }): SendAnswer => ({ data: { transaction_id } }),
    revenue: ({ amount, walletChild }: ReviewedSend) => ({
      amount: amount.toNumber(),
      productId: walletChild.tokenSymbol,
      properties: {
        amountIDR: amount.times(ticker?.latestPrice ?? 1).toFixed(0),
        type: K_TRACKING_DOVRA_REVENUE_TYPE_SEND,
      },
    }),
  });
}
