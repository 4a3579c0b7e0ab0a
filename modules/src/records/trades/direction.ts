import type { SupportedCurrency } from 'modules/coins/public';
import type { TransactionRecord } from '../types';
import { getTransactionMeta } from './amounts';

export type TradingDirection = 'BUY' | 'SELL';

const indexes = new WeakMap<SupportedCurrency[], Map<string, SupportedCurrency>>();

/** The currency that has such a token on one of its networks. Long histories ask for each row, hence the index. */
export function getWalletByCurrency(
  wallets: SupportedCurrency[] | undefined,
  tokenSymbol: string | undefined,
): SupportedCurrency | undefined {
  if (!wallets || !tokenSymbol) return undefined;
  let index = indexes.get(wallets);
  if (!index) {
    const tokens = wallets.flatMap((wallet) =>
      [wallet.currencyGroup, ...wallet.wallets.map((child) => child.tokenSymbol)].map(
        (token) => [token, wallet] as const,
      ),
    );
    // The first one of a symbol wins.
    index = new Map(tokens.reverse());
    indexes.set(wallets, index);
  }
  return index.get(tokenSymbol);
}

/** Told by the record itself: the catalogue may not be there yet, and forgets coins that are no longer traded. */
export function getTransactionTradingDirection(record: TransactionRecord): TradingDirection | undefined {
  const isRupiah = (tradingType: 'PAY' | 'PAYOUT') => {
    const side = tradingType === 'PAY' ? record.transaction_amount : record.trading_payout_amount;
    if (!side) return false;
    const meta = getTransactionMeta(record, tradingType);
    return side.currency === 'IDR' || (meta.currency === side.currency && meta.currencyGroup === 'IDR');
  };
  if (isRupiah('PAYOUT')) return 'SELL';
  return isRupiah('PAY') ? 'BUY' : undefined;
}

/** The coin that was traded; nothing while the catalogue is on its way, and for a coin that it has forgotten. */
export function getTradingWalletNonIDR(
  wallets: SupportedCurrency[] | undefined,
  record: TransactionRecord,
): SupportedCurrency | undefined {
  const direction = getTransactionTradingDirection(record);
  const coin = direction === 'BUY' ? record.trading_payout_amount : record.transaction_amount;
  return direction && getWalletByCurrency(wallets, coin?.currency);
}

/** The code of the traded coin, as the record itself tells it: that also knows coins which are no longer listed. */
export function getTradedCurrencyGroup(record: TransactionRecord): string {
  const side = getTransactionTradingDirection(record) === 'BUY' ? 'PAYOUT' : 'PAY';
  const { currency = '' } = (side === 'PAYOUT' ? record.trading_payout_amount : record.transaction_amount) ?? {};
  const meta = getTransactionMeta(record, side);
  return (meta.currency === currency && meta.currencyGroup) || currency;
}
