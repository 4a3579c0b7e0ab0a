/*
 * Checks how records are read and how typed prices are tidied. One purchase and its mirror image,
 * a sale, feed the amount and direction tests, which copy them by spreading instead of changing
 * them. The price helpers are tested on plain strings.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { transaction } from '../../../../tools/jest/transaction';
import type { TransactionRecord } from '../types';
import { getAmount, getAmountNumber, getExchangeValue } from './amounts';
import { getTradingWalletNonIDR, getTransactionTradingDirection } from './direction';
import { decimalInputFormatter, replaceDotWithComma } from './typedPrice';

/**
 * `more` is spread last, so it can add a rate or replace a default.
 */
const side = (currency: string, total_amount: string, more = {}) => ({
  currency,
  total_amount,
  transfer_amount: total_amount,
  fee_amount: '0',
  additional_fees: [],
  ...more,
});
/**
 * A group apart from the currency lets "WBTC" be written as "BTC".
 */
const meta = (currency: string, decimal_point: number, currencyGroup = currency) => ({
  currency,
  currencyGroup,
  currencySymbol: currencyGroup === 'IDR' ? 'Rp' : currencyGroup,
  decimal_point,
  name: currency,
  wallets: [],
});
/**
 * The sides agree: 150000 units with 8 decimals are 0.0015, and times 1000000000 that is 1500000
 * rupiah.
 */
const purchase = {
  ...transaction({}),
  transaction_type: 'trading',
  transaction_amount: side('IDR', '1500000', { exchange_rate: '1', exchange_currency: 'IDR' }),
  trading_payout_amount: side('WBTC', '150000', { exchange_rate: '1000000000', exchange_currency: 'IDR' }),
  currency_metadata: [meta('IDR', 0), meta('WBTC', 8, 'BTC')],
} as TransactionRecord;
/**
 * Metadata is looked up by currency, so swapping the two amounts is enough.
 */
const sale = {
  ...purchase,
  transaction_amount: purchase.trading_payout_amount,
  trading_payout_amount: purchase.transaction_amount,
} as TransactionRecord;

test('each side of a trade is written in its own currency', () => {
  expect(getAmount(purchase, 'total_amount', 'PAY')).toBe('Rp 1.500.000');
  expect(getAmount(purchase, 'total_amount', 'PAYOUT')).toBe('BTC 0,0015');
  expect(getExchangeValue(purchase, 'total_amount', 'PAYOUT')).toBe('Rp 1.500.000');
  // At a rate of 1 the worth reads the same as the amount itself, so it is left out.
  expect(getExchangeValue(purchase, 'total_amount', 'PAY')).toBeNull();
});

test('no digit of an amount is lost, and a fee of nothing is no amount', () => {
  const send = { ...purchase, transaction_type: 'send' } as const;
  // Eighteen digits are more than a JavaScript number holds exactly, so a detour through one would
  // change the last digits.
  const long = { ...send, transaction_amount: side('WBTC', '123456789012345678') };
  expect(getAmount(long, 'total_amount')).toBe('BTC 1.234.567.890,12345678');
  expect(getAmountNumber(long, 'fee_amount')).toBeUndefined();
  // A reward reads its total even when asked for the fee, so the fee of "0" does not count.
  expect(getAmount({ ...long, transaction_type: 'reward' }, 'fee_amount')).toBe('BTC 1.234.567.890,12345678');
});

test('a purchase is one before the catalogue is there, and after it has forgotten the coin', () => {
  expect([purchase, sale].map(getTransactionTradingDirection)).toEqual(['BUY', 'SELL']);
  const bitcoin = { currencyGroup: 'BTC', wallets: [{ tokenSymbol: 'WBTC' }] } as SupportedCurrency;
  const rupiah = { currencyGroup: 'IDR', wallets: [] as object[] } as SupportedCurrency;
  // The sale pays in WBTC, which is found through the network token, not the group "BTC".
  expect(getTradingWalletNonIDR([rupiah, bitcoin], sale)).toBe(bitcoin);
  expect(getTradingWalletNonIDR([rupiah], purchase)).toBeUndefined();
  expect(getTradingWalletNonIDR(undefined, purchase)).toBeUndefined();
});

// The decimals kept depend on the size: 5 keeps four, 1500 none. A lone comma stays, so that
// typing can go on.
test.each([
  ['abc', '0'],
  [',', '0,'],
  ['012', '12'],
  ['5.12345', '5,1234'],
  ['1500,5', '1500'],
  ['1,2,3', '1,23'],
])('a typed price of "%s" becomes "%s"', (typed, price) => {
  expect(decimalInputFormatter(typed)).toBe(price);
});

// One call turns only the first dot into a comma and drops only the last of several commas, hence
// "1,2,34" and "1,2.3".
test('a second decimal sign is dropped', () => {
  expect(['12,5.', '1,2,3,4', '1.2.3'].map(replaceDotWithComma)).toEqual(['12,5', '1,2,34', '1,2.3']);
});
