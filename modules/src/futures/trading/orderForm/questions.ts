import { customerKey, defaultKVStore } from 'packages/storage';

/** A question that is asked until the customer wants to hear it no more; asked again from the preferences. */
function question(key: string) {
  const change = (isShown: boolean) => defaultKVStore.set(key, isShown);
  const settings = {
    isShow: () => defaultKVStore.getBoolean(key) ?? true,
    change,
    hide: () => change(false),
    reset: () => change(true),
  };
  return () => settings;
}

/** Whether an order, or the end of a position, is to be confirmed first. */
export const usePerpsConfirmationSettings = question(customerKey('K_PERPS_CONFIRMATION_SETTINGS'));

/** Whether an order is to be held up where much of the margin is in use already. */
export const usePerpsShowMarginUsageWarning = question(customerKey('K_STORAGE_PERPS_SHOW_MARGIN_USAGE_WARNING'));
