/*
 * Logs an event when the given trade is the sole entry in the customer's trading history. The
 * history defaults to an empty list until it is read, so nothing is reported before then.
 */
import { getAmountNumber, type TransactionRecord, useQueryTransactionHistory } from 'modules/records/public';
import type { RouteParams } from 'packages/navigation/routes';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_FIRST_TRADING } from 'packages/tracking/events';
import { useEffect } from 'react';

/** Reports a trade that is the only one in the customer's history. */
export function useFirstTradeEvent(
  trade: TransactionRecord | undefined,
  { fromWallet, toWallet, transactionType }: RouteParams['TradingTransitionScreen'],
) {
  const { logEvent } = useTracking();
  const { data: history = [] } = useQueryTransactionHistory({ transactionType: 'trading' });
  // The history may have been read before the trade.
  const isFirst = history.length === 1 && history[0]?.transaction_id === trade?.transaction_id;

  useEffect(() => {
    if (!isFirst || !trade) return;
    // A buyer pays rupiah and is paid out coins, a seller the reverse. For a buy of 0.01 coins for
    // 100000 rupiah, `idrAmount` is read from PAY and `tokenAmount` from PAYOUT.
    const isBuy = transactionType === 'BUY';
    logEvent(K_TRACKING_DOVRA_FIRST_TRADING, {
      idrAmount: getAmountNumber(trade, 'total_amount', isBuy ? 'PAY' : 'PAYOUT')?.toNumber(),
      tokenAmount: getAmountNumber(trade, 'total_amount', isBuy ? 'PAYOUT' : 'PAY')?.toNumber(),
      tokenSymbol: (isBuy ? toWallet : fromWallet).currencyGroup,
      tradingType: transactionType,
    });
  }, [isFirst, trade, fromWallet, toWallet, transactionType, logEvent]);
}
