import { customerKey } from 'packages/storage';

export { useIsShowFuturesExperiment } from './useIsShowFuturesExperiment';

/** The customer knows about price alerts. */
export const K_ASYNC_STORAGE_PRICE_ALERT_ONBOARDING = customerKey('_price_alert_onboarding');
