export type { MarketTicker, WalletBalance, WalletBalanceValue } from './balances/api';
export {
  useQueryBalanceBulkWallet,
  useQueryBalanceWallet,
  useQueryUserBalanceTotal,
  useQueryWalletBalanceList,
  useQueryWalletBalanceValue,
  useQueryWalletBalanceValues,
  useVisibleBalanceCurrencies,
  type WalletBalanceListItem,
} from './balances/queries';
export { useQueryMarketTickers } from './balances/tickers';
export type { SupportedCurrency, TokenSettings, WalletChild } from './catalogue/api';
export * from './catalogue/networks';
export {
  useQueryWallet,
  useQueryWalletByCurrencyId,
  useQueryWalletByTokenSymbol,
  useQueryWalletIsSendBlockchainEnabled,
  useQueryWallets,
  useQueryWalletTokenSettings,
} from './catalogue/queries';
export { useUnifiedWalletStore } from './useUnifiedWalletStore';
