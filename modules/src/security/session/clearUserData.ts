import { clearPerpsKYCStorageData } from 'modules/futures/public';
import { K_ASYNC_STORAGE_PRICE_ALERT_ONBOARDING } from 'modules/market/public';
import { clearReferralStorageData } from 'modules/referral/public';
import { forgetW3W } from 'modules/web3-wallet/core/public';
import { clearPin } from 'packages/auth/credentials';
import {
  deleteSavedKYCData,
  K_STORAGE_KYC_RENEWAL_TIMESTAMP,
  K_STORAGE_REQUEST_CHANGE_NUMBER_IMAGE_DATA,
  K_STORAGE_REQUEST_DELETE_ACCOUNT_IMAGE_DATA,
} from 'packages/auth/user';
import { K_STORAGE_NETWORK_CONNECTIVITY_CHECK } from 'packages/config/constants';
import { defaultKVStore } from 'packages/storage';
import { forgetPro } from './forgetPro';

const KEYS = [
  K_STORAGE_REQUEST_CHANGE_NUMBER_IMAGE_DATA,
  K_STORAGE_REQUEST_DELETE_ACCOUNT_IMAGE_DATA,
  K_STORAGE_KYC_RENEWAL_TIMESTAMP,
  K_STORAGE_NETWORK_CONNECTIVITY_CHECK,
  K_ASYNC_STORAGE_PRICE_ALERT_ONBOARDING,
];

/** Runs all steps at once, each whatever becomes of the others. */
export async function runAll(steps: readonly (() => unknown)[]): Promise<void> {
  await Promise.allSettled(steps.map(async (step) => step()));
}

/**
 * Wipes what a customer has left on this device. Every log-out and every new log-in calls it: whoever was locked out and
 * never logged out has left their Pro keys and wallets too.
 */
export const clearUserData = () =>
  runAll([
    clearPin,
    forgetPro,
    forgetW3W,
    deleteSavedKYCData,
    clearPerpsKYCStorageData,
    clearReferralStorageData,
    ...KEYS.map((key) => () => defaultKVStore.delete(key)),
  ]);
