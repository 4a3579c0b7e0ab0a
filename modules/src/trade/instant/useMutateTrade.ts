/*
 * Places a confirmed trade and reports it to tracking once it is done. `trade` describes the move:
 * its label, its request, how to find it among the customer's records, and how to make an answer
 * out of such a record. `useMutateTrade` hands that description to `useMoneyRequest` and adds the
 * reports, which take their figures from the quote, not from the answer.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { getTradedCurrencyGroup, isOfAmount, recordedMove } from 'modules/records/public';
import i18n from 'packages/i18n';
import { useMoneyRequest } from 'packages/network';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_FIRST_TRADING,
  K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_BUY,
  K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_SELL,
} from 'packages/tracking/events';
import { formatNumber } from 'packages/utils/formatAmount';
import type { LimitOrderSide } from '../limitOrder/api';
import type { TradeQuote } from '../routes';
import { placeTrade } from './api';
import { sidesOf, tradedValue } from './quote';

type Trade = { type: LimitOrderSide; currencyGroup: string; quote: TradeQuote };

/** Trades at the price of a quote. */
export const trade = recordedMove({
  name: 'trade',
  type: 'trading',
  what: ({ type, currencyGroup, quote }) =>
    i18n.t(type === 'buy' ? 'money.buy.label' : 'money.sell.label', {
      amount: `${currencyGroup} ${formatNumber(sidesOf(quote, type).coins.totalAmountDecimal)}`,
    }),
  // The quote alone is sent. `type` and `currencyGroup` serve the label and the search for a
  // matching record.
  request: ({ quote }: Trade) => placeTrade(quote),
  // A limit order may be filled at the same moment, and is listed among the trades.
  matches: (record, { type, currencyGroup, quote }) =>
    record.transaction_type === 'trading' &&
    getTradedCurrencyGroup(record) === currencyGroup &&
    isOfAmount(
      record,
      sidesOf(quote, type).coins.totalAmountDecimal,
      'total_amount',
      type === 'buy' ? 'PAYOUT' : 'PAY',
    ),
  // Gives a record the same shape as the answer of `placeTrade`, so the confirmation screen finds
  // `payload.transactionId` in either.
  answerOf: ({ transaction_id }) => ({ payload: { transactionId: transaction_id } }),
});

type Options = { type: LimitOrderSide; coin: SupportedCurrency; source?: string };

export function useMutateTrade({ type, coin, source }: Options) {
  const tracking = useTracking();
  return useMoneyRequest(trade, {
    onDone: ({ quote }, _, tradesBefore) => {
      const { coins, rupiah } = sidesOf(quote, type);
      // `amount` leaves out tax and fee, while the properties carry the total. For a purchase of
      // 100000 rupiah with 332 of tax and fee, they are 99668 and 100000.
      tracking.revenue({
        amount: tradedValue(quote, type).toNumber(),
        productId: coin.currencyGroup,
        properties: {
          amountAppsFlyer: rupiah.totalAmountDecimal,
          source,
          type: type === 'buy' ? K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_BUY : K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_SELL,
        },
      });
      // Revenue is reported for each trade that is done, the first trade only when none came
      // before it. The return therefore has to stay below the revenue report.
      if (tradesBefore.length > 0) return;
      tracking.logEvent(K_TRACKING_DOVRA_FIRST_TRADING, {
        idrAmount: Number(rupiah.totalAmountDecimal),
        tokenAmount: Number(coins.totalAmountDecimal),
        tokenSymbol: coin.currencyGroup,
        tradingType: type === 'buy' ? 'BUY' : 'SELL',
      });
    },
  });
}
