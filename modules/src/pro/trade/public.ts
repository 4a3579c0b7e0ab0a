export { FiatDepositBottomSheet } from './assets/FiatDepositBottomSheet';
export { FiatWithdrawalBottomSheet } from './assets/FiatWithdrawalBottomSheet';
export { EmptyList } from './history/EmptyList';
export { HistoryNotice } from './history/HistoryNotice';
export { QuickFilter, type QuickFilterItem } from './history/QuickFilter';
export * from './history/window';
export { TradeStack } from './stack/TradeStack';
export { TradeToCome } from './stack/TradeToCome';
