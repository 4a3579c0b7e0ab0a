import { K_MAX_DP_WALLET } from 'packages/config/constants';
import type { Decimal } from 'packages/utils/bn';
import { readSmallestUnits } from 'packages/utils/readAmount';
import type { TradingType, TransactionAmountKey, TransactionCurrencyMeta, TransactionRecord } from '../types';

/** How rupiah are written, and whatever a record says nothing about. */
export const IDR_CURRENCY_META: TransactionCurrencyMeta = {
  currency: 'IDR',
  currencyGroup: 'IDR',
  currencySymbol: 'Rp',
  decimal_point: 0,
  name: 'Rupiah',
  wallets: [{ blockchain: 'Ethereum', decimal_point: 0, tokenSymbol: 'IDR', tokenType: 'ERC-20' }],
};

const metaOf = ({ currency_metadata }: TransactionRecord, currency: string | undefined) =>
  currency_metadata.find((meta) => meta.currency === currency) ?? IDR_CURRENCY_META;

export const isTrade = ({ transaction_type: type }: Pick<TransactionRecord, 'transaction_type'>) =>
  type === 'trading' || type === 'trading_limit_order';

/** The side of a record that is meant: only trades have one that is paid out. */
const sideOf = (record: TransactionRecord, tradingType?: TradingType) =>
  isTrade(record) && tradingType === 'PAYOUT' ? record.trading_payout_amount : record.transaction_amount;

/** How the amounts of a side are written. */
export const getTransactionMeta = (record: TransactionRecord, tradingType?: TradingType): TransactionCurrencyMeta =>
  metaOf(record, sideOf(record, tradingType)?.currency);

/** For screens that show one side and name the other. */
export const getInverseTradingType = (tradingType?: TradingType): TradingType =>
  tradingType === 'PAY' ? 'PAYOUT' : 'PAY';

/** With all the decimals of its currency, for comparisons. */
export function getExactAmount(record: TransactionRecord, key: TransactionAmountKey, tradingType?: TradingType) {
  const side = sideOf(record, tradingType);
  // A reward has no other amount.
  const units = side?.[record.transaction_type === 'reward' ? 'total_amount' : key];
  return side && readSmallestUnits(units || '0', getTransactionMeta(record, tradingType).decimal_point ?? 0);
}

/** An amount of a record in whole units; nothing for a fee that was none, so that screens can say "free". */
export function getAmountNumber(
  record: TransactionRecord,
  key: TransactionAmountKey,
  tradingType?: TradingType,
): Decimal | undefined {
  const isFree = key === 'fee_amount' && sideOf(record, tradingType)?.fee_amount === '0';
  return isFree && record.transaction_type !== 'reward'
    ? undefined
    : getExactAmount(record, key, tradingType)?.dp(K_MAX_DP_WALLET);
}

/** The same as text: "Rp 1.500.000", "BTC 0,0015". */
export function getAmount(
  record: TransactionRecord,
  key: TransactionAmountKey,
  tradingType?: TradingType,
): string | undefined {
  const amount = getAmountNumber(record, key, tradingType);
  return amount && `${getTransactionMeta(record, tradingType).currencySymbol} ${amount.toFormat()}`;
}

/** What an amount was worth at the time, "Rp 20.000"; null where nobody knows, and for rupiah themselves. */
export function getExchangeValue(
  record: TransactionRecord,
  key: TransactionAmountKey,
  tradingType?: TradingType,
): string | null {
  const { exchange_rate, exchange_currency } = sideOf(record, tradingType) ?? {};
  if (!exchange_rate || exchange_rate === '0') return null;
  const value = getExactAmount(record, key, tradingType)?.times(exchange_rate).dp(0);
  if (!value?.isFinite()) return null;
  const text = `${metaOf(record, exchange_currency).currencySymbol} ${value.toFormat()}`;
  return text === getAmount(record, key, tradingType) ? null : text;
}
