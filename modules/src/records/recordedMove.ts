import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { type MoneyMove, useMoneyRequest } from 'packages/network';
import { type Revenue, useTracking } from 'packages/tracking';
import { bn, type Decimal } from 'packages/utils/bn';
import { getTransactions } from './api';
import { getExactAmount, getTransactionMeta } from './trades/amounts';
import type { TradingType, TransactionAmountKey, TransactionRecord, TransactionType } from './types';

type Recorded<Input, Body> = Pick<MoneyMove<Input, Body>, 'what' | 'request'> & {
  name: string;
  /** Under which type the history will tell of it. */
  type: TransactionType;
  /** Left out where the move has to know of all of this type. */
  currencyGroup?: (input: Input) => string;
  /** Tells it from other moves of this type that may happen at the same moment, by `isOfAmount` at least. */
  matches: (record: TransactionRecord, input: Input) => boolean;
  /** What the exchange has answered, when that was lost and only the record is there. */
  answerOf: (record: TransactionRecord) => Body;
};

/** Whether a record tells of that amount. It may have fewer decimals, and the exchange has rounded then. */
export const isOfAmount = (
  record: TransactionRecord,
  amount: string | number | Decimal,
  key: TransactionAmountKey = 'total_amount',
  side?: TradingType,
): boolean => {
  const decimals = Math.min(getTransactionMeta(record, side).decimal_point ?? 0, K_MAX_DP_WALLET);
  return getExactAmount(record, key, side)?.minus(amount).abs().lt(bn(10).pow(-decimals)) ?? false;
};

/**
 * A move of money that the history tells of: into one of the exchange's products, out of it, or away. What is new there
 * since the press is what a lost answer would have told.
 */
export function recordedMove<Input, Body>({
  type,
  currencyGroup,
  matches,
  answerOf,
  ...move
}: Recorded<Input, Body>): MoneyMove<Input, Body, string[]> {
  const history = (input: Input) => getTransactions({ txType: type, currency: currencyGroup?.(input) });
  return {
    ...move,
    note: async (input, ask) => (await ask(history(input))).data.payload.map(({ transaction_id }) => transaction_id),
    lookUp: async (input, ask, known) => {
      const records = (await ask(history(input))).data.payload;
      const record = records.find((each) => !known.includes(each.transaction_id) && matches(each, input));
      return record && answerOf(record);
    },
    list: () => ({ name: 'TransactionHistoryScreen' }),
  };
}

/** Sends one that brings the exchange something, and counts it. */
export function useRevenueMove<Input, Body, Note>(
  move: MoneyMove<Input, Body, Note>,
  revenue: (input: Input) => Revenue,
) {
  const tracking = useTracking();
  return useMoneyRequest(move, { onDone: (input) => tracking.revenue(revenue(input)) });
}
