export { BalanceText } from './amounts/BalanceText';
export { Arrow, DiffPriceText } from './amounts/DiffPriceText';
export { FormattedBalanceText } from './amounts/FormattedBalanceText';
export { formatRupiah } from './amounts/formats';
export { RealtimeIDRValueText, StaticIDRValueText } from './amounts/IDRValueText';
export { LeadingFigure } from './amounts/LeadingFigure';
export { PercentChange } from './amounts/PercentChange';
export { TotalAssetValueHeader } from './amounts/TotalAssetValueHeader';
export { TotalFigure, TotalValue } from './amounts/TotalValue';
export { WalletBalanceText } from './amounts/WalletBalanceText';
export { WalletBalanceValueText } from './amounts/WalletBalanceValueText';
export type { MarketTicker } from './balances/api';
export {
  inRupiah,
  useFollowMoney,
  useQueryBalanceBulkWallet,
  useQueryBalanceWallet,
  useQueryUserBalanceTotal,
  useQueryWalletBalanceList,
  useQueryWalletBalanceValue,
  useQueryWalletBalanceValues,
  useVisibleBalanceCurrencies,
  type WalletBalanceListItem,
  worthOfBalance,
} from './balances/queries';
export { useQueryMarketTickers } from './balances/tickers';
export { useAskUserBalanceTotal } from './balances/useAskUserBalanceTotal';
export { useOnceKnown } from './balances/useOnceKnown';
export type { SupportedCurrency, TokenSettings, WalletChild } from './catalogue/api';
export { isFound } from './catalogue/isFound';
export { KnownCoin } from './catalogue/KnownCoin';
export * from './catalogue/networks';
export {
  useQueryWallet,
  useQueryWalletByCurrencyId,
  useQueryWalletByTokenSymbol,
  useQueryWalletChild,
  useQueryWalletIsSendBlockchainEnabled,
  useQueryWallets,
  useQueryWalletTokenSettings,
} from './catalogue/queries';
export { CachedSVG } from './logos/CachedSVG';
export { DefaultTokenLogo } from './logos/DefaultTokenLogo';
export { NetworkLogo } from './logos/NetworkLogo';
export {
  RUPIAH_COLOR,
  WalletLogo,
  WalletLogoByCurrencyGroup,
  WalletLogoV2,
  WalletOverviewAssetLogo,
} from './logos/WalletLogo';
