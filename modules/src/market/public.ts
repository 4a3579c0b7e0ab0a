export { useIsShowFuturesExperiment } from './useIsShowFuturesExperiment';

/** The customer knows about price alerts. */
export const K_ASYNC_STORAGE_PRICE_ALERT_ONBOARDING = '_price_alert_onboarding';
