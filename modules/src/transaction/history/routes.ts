import type { SupportedCurrency } from 'modules/wallet/public';
import type { Routes } from 'packages/navigation/routes';
import { createElement } from 'react';
import { TransactionHistoryRightHeaderPlaceholder } from './TransactionHistoryRightHeaderPlaceholder';

type Amount = {
  /** A network's own symbol, "IDR" for rupiah. */
  currency: string;
  /** This and the next three are whole numbers of the currency's smallest unit. */
  total_amount: string;
  transfer_amount: string;
  fee_amount: string;
  exchange_rate?: string;
  fee_label?: string;
  additional_fees?: { id: string; name: string; crypto_asset: string; percentage: string; amount: string }[];
  purchase_amount?: string;
  tax_amount?: string;
  tax_percentage?: string;
  bourse_fee?: { name: string; amount: string };
};
type Party = {
  address?: string;
  currency?: string;
  memo?: string;
  username?: string;
  themeImage?: string;
  themeImageTitle?: string;
  benefitInfo?: { campaignName?: { en: string; id: string } };
};
/** A movement of the retail wallet, as the exchange records it. */
export type TransactionRecord = {
  transaction_id: string;
  transaction_type: string;
  status: string;
  status_info?: string;
  created_at: string;
  /** What the customer pays in a trade, what has moved otherwise. */
  transaction_amount: Amount;
  trading_payout_amount?: Amount;
  currency_metadata?: {
    currency: string;
    currencyGroup: string;
    currencySymbol: string;
    decimal_point: number;
    name: string;
  }[];
  correspondent_address?: {
    from_address?: Party;
    to_address?: Party;
    bank_account?: { bank_id: string; fullname: string; account_number: string };
    adjustment_message?: { en: string; id: string };
  };
  reference_tx_id?: string;
  message?: string;
  transaction_method?: string;
  final_price?: string;
  dca?: { title: string };
};

/** One of the two says which record it is. */
type TransactionToShow = { tradingType?: 'PAY' | 'PAYOUT' } & (
  | { transactionId: string; transaction?: TransactionRecord }
  | { transactionId?: string; transaction: TransactionRecord }
);
export type TransactionHistoryFilter = {
  from?: Date;
  to?: Date;
  token?: SupportedCurrency;
  transactionType?: string;
};

declare module 'packages/navigation/routes' {
  interface RouteParams {
    TransactionDetailScreen: TransactionToShow;
    TransactionHistoryFilterScreen: TransactionHistoryFilter | undefined;
    TransactionHistoryScreen: TransactionHistoryFilter | undefined;
    TaxReportScreen: undefined;
  }
}

export const routes = {
  TransactionDetailScreen: { in: 'MainStack' },
  TransactionHistoryFilterScreen: { in: 'MainStack' },
  TransactionHistoryScreen: {
    in: 'MainStack',
    options: { headerRight: () => createElement(TransactionHistoryRightHeaderPlaceholder) },
  },
  TaxReportScreen: { in: 'MainStack' },
} satisfies Routes;
