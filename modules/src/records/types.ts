import type { SupportedCurrency } from 'modules/coins/public';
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
  | 'receive_adjustment';

/** Or one that came later. */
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

/** One side of a record. */
export type TransactionAmount = {
  /** A network's own symbol, "IDR" for rupiah. */
  currency: string;
  /** This and the next two are whole numbers of the currency's smallest unit. */
  total_amount: string;
  transfer_amount: string;
  fee_amount: string;
  /** Rupiah for one unit. */
  exchange_rate?: string;
  exchange_currency?: string;
  fee_label?: string;
  additional_fees?: TransactionAdditionalFee[];
  purchase_amount?: string;
  tax_amount?: string;
  tax_percentage?: string;
  bourse_fee?: { name: string; amount: string };
};

export type TransactionAdditionalFee = {
  id: string;
  name: string;
  /** "IDR" for the fee of the rupiah token. */
  crypto_asset: string;
  percentage: string;
  amount: string;
};

/** How amounts of a currency are written. */
export type TransactionCurrencyMeta = {
  currency: string;
  currencyGroup: string;
  /** Stands before amounts. */
  currencySymbol: string;
  decimal_point: number;
  name: string;
  wallets?: { blockchain: string; decimal_point: number; tokenSymbol: string; tokenType?: string }[];
};

export type TransactionParty = {
  address?: string;
  currency?: string;
  memo?: string;
  /** Only of a customer of the exchange. */
  username?: string;
  themeImage?: string;
  themeImageTitle?: string;
  benefitInfo?: { campaignName?: { en: string; id: string } };
};

/** A movement of the retail wallet, as the exchange records it. */
export type TransactionRecord = {
  transaction_id: string;
  transaction_type: TransactionType;
  status: TransactionStatus;
  /** Why it failed, in words for the customer; "rejected" and "reversal" are marks. */
  status_info?: string;
  created_at: string;
  /** What the customer pays in a trade, what has moved otherwise. */
  transaction_amount: TransactionAmount;
  trading_payout_amount?: TransactionAmount;
  currency_metadata?: TransactionCurrencyMeta[];
  correspondent_address?: {
    from_address?: TransactionParty;
    to_address?: TransactionParty;
    bank_account?: { bank_id: string; fullname: string; account_number: string };
    adjustment_message?: { en: string; id: string };
  };
  reference_tx_id?: string;
  message?: string;
  transaction_method?: string;
  /** Rupiah for one unit, at which a trade was filled. */
  final_price?: string;
  dca?: { title: string };
};

/** What a customer wants to see of the history. */
export type TransactionHistoryFilter = {
  from?: Date;
  to?: Date;
  token?: SupportedCurrency;
  transactionType?: TransactionType;
};
