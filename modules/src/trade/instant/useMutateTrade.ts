import type { SupportedCurrency } from 'modules/coins/public';
import { getAmountNumber, useRecordedMove } from 'modules/records/public';
import {
  K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_BUY,
  K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_SELL,
} from 'packages/tracking/events';
import type { LimitOrderSide } from '../limitOrder/api';
import type { TradeQuote } from '../routes';
import { placeTrade, type TradeAnswer } from './api';
import { sidesOf, tradedValue } from './quote';

type Trade = { type: LimitOrderSide; coin: SupportedCurrency; source?: string };

/** Trades at the price of a quote. */
export const useMutateTrade = ({ type, coin, source }: Trade) =>
  useRecordedMove({
    type: 'trading',
    currencyGroup: coin.currencyGroup,
    request: placeTrade,
    // A limit order may be filled at the same moment, and is listed among the trades.
    matches: (record, quote: TradeQuote) =>
      record.transaction_type === 'trading' &&
      Boolean(
        getAmountNumber(record, 'total_amount', type === 'buy' ? 'PAYOUT' : 'PAY')?.eq(
          sidesOf(quote, type).coins.totalAmountDecimal,
        ),
      ),
    answerOf: ({ transaction_id }): TradeAnswer => ({ payload: { transactionId: transaction_id } }),
    revenue: (quote) => ({
      amount: tradedValue(quote, type).toNumber(),
      productId: coin.currencyGroup,
      properties: {
        amountAppsFlyer: sidesOf(quote, type).rupiah.totalAmountDecimal,
        source,
        type: type === 'buy' ? K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_BUY : K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_SELL,
      },
    }),
  });
