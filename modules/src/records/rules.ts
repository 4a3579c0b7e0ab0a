import { getTokenNameFromWalletChild } from 'modules/coins/public';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { readDecimalText, readSmallestUnits } from 'packages/utils/readAmount';
import { getTransactionMeta, isTrade } from './trades/amounts';
import type {
  TradingType,
  TransactionAdditionalFee,
  TransactionRecord,
  TransactionStatus,
  TransactionType,
} from './types';

const failures: readonly (TransactionStatus | undefined)[] = ['failed', 'rejected', 'canceled', 'reversed'];
const incoming: readonly TransactionType[] = [
  'receive',
  'receive_campaign_reward',
  'receive_perps',
  'receive_pro',
  'deposit',
  'reward',
  'staking_interest',
  'locked_earn_interest',
  'receive_adjustment',
];
const outgoing: readonly TransactionType[] = [
  'withdraw',
  'send',
  'send_campaign_reward',
  'send_perps',
  'send_pro',
  'send_adjustment',
];

/** Whatever has not failed may still succeed. */
export const getTransactionStatus = (status?: TransactionStatus) => (failures.includes(status) ? 'failed' : 'success');

/** What stands before the amount. What did not happen has no sign; a trade shows both of its sides all the same. */
export function getTransactionSign(record: TransactionRecord, tradingType?: TradingType): '+' | '-' | '' {
  if (isTrade(record)) return tradingType === 'PAYOUT' ? '+' : tradingType === 'PAY' ? '-' : '';
  if (getTransactionStatus(record.status) === 'failed') return '';
  const { transaction_type: type } = record;
  return incoming.includes(type) ? '+' : outgoing.includes(type) ? '-' : '';
}

/** Green for what came in; money from the futures wallet was the customer's before. */
export function getTransactionTextColor(record: TransactionRecord, tradingType?: TradingType) {
  const isGain = getTransactionSign(record, tradingType) === '+' && record.transaction_type !== 'receive_perps';
  return isGain && getTransactionStatus(record.status) !== 'failed' ? 'alertSuccess' : 'inkPrimary';
}

export function getTransactionIconColor(status: TransactionStatus): ColorToken {
  if (status === 'frozen' || getTransactionStatus(status) === 'failed') return 'alertDanger';
  return ['pending', 'inprocess', 'under_review'].includes(status) ? 'alertWarning' : 'productPrimary';
}

/** Whether the other party is a customer of the exchange too. */
export function getIsInternalTransfer({ transaction_type, correspondent_address }: TransactionRecord): boolean {
  const party = correspondent_address?.[transaction_type === 'send' ? 'to_address' : 'from_address'];
  return Boolean(party?.username);
}

/** The fees of the rupiah token. */
export const getFilteredIDRTFees = (fees: TransactionAdditionalFee[] = []): TransactionAdditionalFee[] =>
  fees.filter(({ crypto_asset, percentage }) => crypto_asset === 'IDR' && readDecimalText(percentage)?.gt(0));

/** The same of a record, with amounts to read: records count them in the smallest unit. */
export const getIDRTFeeTexts = (record: TransactionRecord) =>
  getFilteredIDRTFees(record.transaction_amount.additional_fees).map((fee) => ({
    ...fee,
    amount: readSmallestUnits(fee.amount, getTransactionMeta(record).decimal_point)?.toFormat() ?? '-',
  }));

/** What stands behind the kind of a movement, " (BTC)"; rupiah need no name. The record knows delisted coins as well. */
export function getTokenInBrackets(record: TransactionRecord): string {
  const { currency } = record.transaction_amount;
  if (currency === 'IDR') return '';
  const meta = getTransactionMeta(record);
  const currencyGroup = meta.currency === currency ? meta.currencyGroup : undefined;
  return ` (${getTokenNameFromWalletChild({ tokenSymbol: currency, currencyGroup })})`;
}

/** What became of money that did not move, as a key; "rejected" alone explains nothing. */
export function getStatusNote({ status, status_info = '' }: TransactionRecord): string | undefined {
  const info = status_info.toLowerCase();
  if (status === 'failed' && info && info !== 'rejected') return 'history.detail.label.balance_not_deducted';
  return status === 'canceled' && info === 'reversal' ? 'history.detail.label.refunded' : undefined;
}
