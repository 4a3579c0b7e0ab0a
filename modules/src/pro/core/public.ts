/*
 * Gathers the shared parts of the Pro core under one import path and adds four storage keys of its
 * own. Nearly all of it is re-exports, so importing a value from here also loads the modules
 * behind the others; `pageViews/public.ts` and `requests/public.ts` stand apart for code that runs
 * at start-up. Loading has effects, too: `usePerpsStore` registers the lock function that clears
 * the futures keys. Futures requests and queries are taken from `./futures`, not from `./perps`,
 * though both folders are sources of names such as `getOpenPositions`. A name listed here
 * explicitly wins over the same one from an `export *`.
 */
import { customerKey } from 'packages/storage';

export type { ProStepUpParams } from './askForProof';
export type { ProAsset, ProSymbol } from './balances/api';
export { useQueryAssets, useQueryGetMargins, useQuerySymbolsReference } from './balances/queries';
export * from './constants';
export * from './events';
export { FeatureControlProvider, useFeatureControlContext } from './featureControl/FeatureControlProvider';
export { useIsFeatureEntryAllowed } from './featureControl/useIsFeatureEntryAllowed';
export { fetchConfigBuilder, publicRequest, stripVersionPrefix } from './fetchConfigBuilder';
export { formatSignedCurrency, getPercentageColor, getPercentageConfig, getPnlPlusMinusSign } from './formats/changes';
export {
  abbreviatedNumber,
  countDecimals,
  roundDownByTickSize,
  roundToTickSize,
  stepByTick,
} from './formats/numbers';
export * from './formats/rupiah';
export * from './formats/spotDecimals';
export {
  getOpenPositions,
  getPerpsOpenOrders,
  getPerpsOrderHistory,
  getPerpsTradeHistory,
  type PerpsInstrument,
  type PerpsPositionRow,
  type PerpsTrade,
  type PlacedPerpsOrder,
  postCancelAllPerpsOrders,
  postCancelPerpsOrder,
  postClosePosition,
  postPerpsOrder,
  type WantedPerpsOrder,
} from './futures/api';
export * from './futures/constants';
export * from './futures/formats';
export type { PerpsOrder } from './futures/openOrders';
export * from './futures/orders';
export { readPosition } from './futures/positions';
export {
  useOpenPerpsOrders,
  useOpenPerpsPositions,
  useQueryPerpsInstruments,
  useQueryPerpsTradeHistory,
} from './futures/queries';
export * from './futures/triggers';
export { usePerpsFormatter } from './futures/usePerpsFormatter';
export { aggregatePerpsWalletBalances, type PerpsMarginRow } from './logic/aggregatePerpsWalletBalances';
export { computeSignature } from './logic/computeSignature';
export { generateDepthChartData } from './orderBook/generateDepthChartData';
export * from './orderBook/generateOrderBook';
export {
  filledPercent,
  isWaiting,
  ORDER_REJECTED,
  outcomeOf,
  statusOf,
  transformOrderStatus,
  transformPercentage,
  whatIsMissing,
  whyNothingCame,
} from './orderStatus';
export { cancelRefusalIn, mergeOrders, order, orderRefusalIn } from './orders';
export { ProPopupService } from './popup/ProPopupService';
export { tellPlaced } from './popup/tellPlaced';
export { proEvent } from './proEvent';
export {
  type PerpsPosition,
  type PerpsTicker,
  usePerpsInstrument,
  usePerpsStore,
} from './stores/usePerpsStore';
export {
  type ProAssetBalance,
  type ProAssetProperties,
  type ProMarketTicker,
  type ProSymbolReference,
  useProStore,
} from './stores/useProStore';
export { type TokenStats, useTokenStatsStore } from './stores/useTokenStatsStore';
export * from './transfer/constants';
export { useFundManagement } from './transfer/useFundManagement';
export type { ProAnswer, ProFetchParams, ProSignedRequestBody } from './types';
export { useFetch } from './useFetch';
export { useLoginPro } from './useLoginPro';
export { usePerpsConfigExperiment } from './usePerpsConfigExperiment';
export { useTrackWidgetClick } from './useTrackWidgetClick';
export { VerificationLevel } from './VerificationLevel';

// Marks of the customer who is signed in, in the plain store.
export const K_STORAGE_FIRST_TRADE_KEY = customerKey('K_STORAGE_FIRST_TRADE_KEY');
/**
 * Kept apart from `K_STORAGE_FIRST_TRADE_KEY`, so a first trade in futures and one outside them
 * can be marked independently. `customerKey` gets the text and not the constant's name: renaming
 * the constant alone leaves the key as it was, while changing the text asks for another one.
 */
export const K_STORAGE_PERPS_FIRST_TRADE_KEY = customerKey('K_STORAGE_PERPS_FIRST_TRADE_KEY');
/** Whether the warning of a liquidation was closed. It comes back once the margin has changed. */
export const K_STORAGE_HAS_CLOSED_LIQUIDATION_ALERT_FLAG_KEY = customerKey(
  'K_STORAGE_HAS_CLOSED_LIQUIDATION_ALERT_FLAG_KEY',
);
/**
 * Like the keys above, it is made once, when this module loads. Each of the four texts is
 * different, and a new one has to be as well, or two marks would ask `customerKey` for the same
 * key.
 */
export const K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN = customerKey('K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN');
