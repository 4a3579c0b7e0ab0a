/*
 * Remembers in the key-value store, under a customer key, that the explanation was seen; a missing
 * entry reads as not seen.
 */
import { customerKey, defaultKVStore } from 'packages/storage';

const K_ASYNC_STORAGE_PRICE_ALERT_ONBOARDING = customerKey('_price_alert_onboarding');

/** The customer knows about price alerts. */
export const hasSeenPriceAlertOnboarding = () =>
  Boolean(defaultKVStore.getString(K_ASYNC_STORAGE_PRICE_ALERT_ONBOARDING));

export const keepPriceAlertOnboardingSeen = () => defaultKVStore.set(K_ASYNC_STORAGE_PRICE_ALERT_ONBOARDING, 'true');
