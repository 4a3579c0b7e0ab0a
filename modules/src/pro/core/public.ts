import { customerKey } from 'packages/storage';

export type { ProStepUpParams } from './askForProof';
export type { ProAsset, ProSymbol } from './balances/api';
export { useQueryAssets, useQueryGetMargins, useQuerySymbolsReference } from './balances/queries';
export { FeatureControlProvider, useFeatureControlContext } from './featureControl/FeatureControlProvider';
export { useIsFeatureEntryAllowed } from './featureControl/useIsFeatureEntryAllowed';
export { fetchConfigBuilder, stripVersionPrefix } from './fetchConfigBuilder';
export { aggregatePerpsWalletBalances } from './logic/aggregatePerpsWalletBalances';
export { computeSignature } from './logic/computeSignature';
export { usePerpsStore } from './stores/usePerpsStore';
export { useProStore } from './stores/useProStore';
export type { ProAnswer, ProFetchParams, ProSignedRequestBody } from './types';
export { useFetch } from './useFetch';
export { useLoginPro } from './useLoginPro';
export { usePerpsConfigExperiment } from './usePerpsConfigExperiment';
export { useProMoneyRequest } from './useProMoneyRequest';
export { useTrackWidgetClick } from './useTrackWidgetClick';
export { VerificationLevel } from './VerificationLevel';

// Marks of the customer who is signed in, in the plain store.
export const K_STORAGE_FIRST_TRADE_KEY = customerKey('K_STORAGE_FIRST_TRADE_KEY');
export const K_STORAGE_PERPS_FIRST_TRADE_KEY = customerKey('K_STORAGE_PERPS_FIRST_TRADE_KEY');
export const K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN = customerKey('K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN');
