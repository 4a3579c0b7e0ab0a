import type { SupportedCurrency } from 'modules/coins/public';
import { amount, type Formed, maybe, number, text, word } from 'packages/network/form';

/** The exchange may name a type that came after this version of the app. */
export type TransactionType =
  | 'send'
  | 'receive'
  | 'deposit'
  | 'withdraw'
  | 'trading'
  | 'trading_limit_order'
  | 'transfer'
  | 'stake'
  | 'unstake'
  | 'staking_interest'
  | 'earn'
  | 'earn_deposit'
  | 'earn_withdraw'
  | 'locked_earn_deposit'
  | 'locked_earn_disburse'
  | 'locked_earn_interest'
  | 'referral_commission'
  | 'reward'
  | 'send_campaign_reward'
  | 'receive_campaign_reward'
  | 'send_pro'
  | 'receive_pro'
  | 'send_perps'
  | 'receive_perps'
  | 'send_adjustment'
  | 'receive_adjustment'
  | (string & {});

/** The exchange may name a status that came after this version of the app. */
export type TransactionStatus =
  | 'pending'
  | 'inprocess'
  | 'success'
  | 'under_review'
  | 'frozen'
  | 'failed'
  | 'canceled'
  | 'rejected'
  | 'reversed'
  | (string & {});

/** Which side of a trade is meant: what the customer pays, or what they receive. Other records have one side only. */
export type TradingType = 'PAY' | 'PAYOUT';

export type TransactionAmountKey = 'total_amount' | 'transfer_amount' | 'fee_amount';

export const additionalFee = {
  id: text,
  name: text,
  /** "IDR" for the fee of the rupiah token. */
  crypto_asset: text,
  percentage: amount,
  amount,
};
export type TransactionAdditionalFee = Formed<typeof additionalFee>;

/** One side of a record. */
const transactionAmount = {
  /** A network's own symbol, "IDR" for rupiah. */
  currency: text,
  /** This and the next two are whole numbers of the currency's smallest unit. */
  total_amount: amount,
  transfer_amount: maybe(amount),
  fee_amount: maybe(amount),
  /** Rupiah for one unit. */
  exchange_rate: maybe(amount),
  exchange_currency: maybe(text),
  fee_label: maybe(text),
  additional_fees: maybe([additionalFee]),
  purchase_amount: maybe(amount),
  tax_amount: maybe(amount),
  tax_percentage: maybe(amount),
  bourse_fee: maybe({ name: text, amount }),
};
export type TransactionAmount = Formed<typeof transactionAmount>;

/** How amounts of a currency are written. */
const currencyMeta = {
  currency: text,
  currencyGroup: maybe(text),
  /** Stands before amounts. */
  currencySymbol: text,
  decimal_point: number,
  name: maybe(text),
  wallets: maybe([{ blockchain: text, decimal_point: number, tokenSymbol: text, tokenType: maybe(text) }]),
};
export type TransactionCurrencyMeta = Formed<typeof currencyMeta>;

const inTwoLanguages = { en: text, id: text };
const party = {
  address: maybe(text),
  currency: maybe(text),
  memo: maybe(text),
  /** Only of a customer of the exchange. */
  username: maybe(text),
  themeImage: maybe(text),
  themeImageTitle: maybe(text),
  benefitInfo: maybe({ campaignName: maybe(inTwoLanguages) }),
};
export type TransactionParty = Formed<typeof party>;

/** A movement of the retail wallet, as the exchange records it. */
export const transactionRecord = {
  transaction_id: text,
  transaction_type: word<TransactionType>(),
  status: word<TransactionStatus>(),
  /** Why it failed, in words for the customer; "rejected" and "reversal" are marks. */
  status_info: maybe(text),
  created_at: text,
  /** What the customer pays in a trade, what has moved otherwise. */
  transaction_amount: transactionAmount,
  trading_payout_amount: maybe(transactionAmount),
  currency_metadata: maybe([currencyMeta]),
  correspondent_address: maybe({
    from_address: maybe(party),
    to_address: maybe(party),
    bank_account: maybe({ bank_id: text, fullname: text, account_number: text }),
    adjustment_message: maybe(inTwoLanguages),
  }),
  reference_tx_id: maybe(text),
  message: maybe(text),
  transaction_method: maybe(text),
  /** Rupiah for one unit, at which a trade was filled. */
  final_price: maybe(amount),
  dca: maybe({ title: text }),
};
export type TransactionRecord = Formed<typeof transactionRecord>;

/** What a customer wants to see of the history. */
export type TransactionHistoryFilter = {
  from?: Date;
  to?: Date;
  token?: SupportedCurrency;
  transactionType?: TransactionType;
};
