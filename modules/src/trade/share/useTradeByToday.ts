import { useQueryMarketTickers } from 'modules/coins/public';
import type { TransactionRecord } from 'modules/records/public';
import { getTradedCurrencyGroup, getTransactionTradingDirection } from 'modules/records/public';
import type { QueryState } from 'packages/network';
import { outcomeOf } from './outcome';

/** A trade beside what its coin costs now. Without that price there is nothing to compare, and nothing to share. */
export function useTradeByToday(transaction: TransactionRecord) {
  const direction = getTransactionTradingDirection(transaction) ?? 'BUY';
  const code = getTradedCurrencyGroup(transaction);
  const tickers = useQueryMarketTickers({ currencyGroup: code, enableRefetch: false });
  const price = tickers.data?.[0]?.latestPrice || undefined;
  const currentPrice: QueryState<number> = {
    ...tickers,
    data: price,
    // An answer without the price will not bring it later.
    isError: tickers.isError || tickers.data !== undefined,
  };
  return { direction, code, currentPrice, outcome: outcomeOf(direction, transaction.final_price, price) };
}
