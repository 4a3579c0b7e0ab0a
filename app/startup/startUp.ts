import { startNetworkLogger } from 'modules/debug/public';
import { showEKYCRenewalBottomSheet } from 'modules/identity/renewal/showEKYCRenewalBottomSheet';
import { Auth, authInit } from 'packages/auth';
import { ensureDeviceId } from 'packages/auth/user';
import { BrowserLink, exchangePages } from 'packages/components/links';
import { activeEnvironmentConfig, ConfigInit } from 'packages/config';
import {
  K_APPSFLYER_BRANDED_DOMAIN,
  K_APPSFLYER_ONELINK_TEMPLATE_KEY,
  K_STORAGE_RETAIL_APP_STORE,
} from 'packages/config/constants';
import { initializeFeatureFlags } from 'packages/flags';
import { httpMetricInterceptor } from 'packages/network/httpMetricInterceptor';
import { networkInit } from 'packages/network/networkInit';
import { instance } from 'packages/network/outsideClient';
import { openAddress } from 'packages/platform/addresses';
import { messaging } from 'packages/platform/messaging';
import { defaultKVStore, encryptedKVStore, Storage, whenCustomerLeaves } from 'packages/storage';
import { appsflyerUtils } from 'packages/tracking';
import { enableFreeze, enableScreens } from 'react-native-screens';
import { sentryInitialization } from './sentryInitialization';

/**
 * Everything that must stand before the first screen is loaded, in the order in which one step needs another. Returns
 * what ends the app's subscriptions.
 */
export function startUp(): () => void {
  BrowserLink.initialize(exchangePages);
  ConfigInit();
  // From here on the error monitor hears of every failure.
  sentryInitialization();
  // Before anything opens the encrypted store or sends a request: both ask for it.
  ensureDeviceId();
  authInit();
  Auth.setKVStore(encryptedKVStore);
  Auth.migrateIfNeeded(K_STORAGE_RETAIL_APP_STORE);
  Storage.setKVStore(defaultKVStore);
  initializeFeatureFlags(defaultKVStore);
  // Reports that the customer has saved, and their log-ins on other pages; those features may not be loaded by then.
  whenCustomerLeaves(async () => (await import('packages/platform/files')).deleteFiles());
  whenCustomerLeaves(async () => (await import('packages/platform/webData')).deleteWebData());
  // Their Google account would be the next customer's cloud. A log-in needn't wait for Google.
  whenCustomerLeaves(() => {
    void import('packages/platform/googleDrive').then(({ googleDrive }) => googleDrive.leave()).catch(() => {});
  });
  networkInit({ showEKYCRenewalBottomSheet });

  // The attribution kit starts after the first screen, so there is always a screen to open its link on.
  const endDeepLinks = appsflyerUtils.deeplinkSubscriber((link) => void openAddress(link).catch(() => {}));
  if (activeEnvironmentConfig.IS_PRODUCTION) {
    httpMetricInterceptor(instance);
    void startAttribution();
  }

  enableScreens();
  enableFreeze();
  if (!activeEnvironmentConfig.IS_PRODUCTION) startNetworkLogger();
  return endDeepLinks;
}

async function startAttribution(): Promise<void> {
  const { APPSFLYER_APP_ID, APPSFLYER_DEV_KEY } = activeEnvironmentConfig;
  try {
    appsflyerUtils.init({
      appId: APPSFLYER_APP_ID,
      devKey: APPSFLYER_DEV_KEY,
      brandedDomain: K_APPSFLYER_BRANDED_DOMAIN,
      templateKey: K_APPSFLYER_ONELINK_TEMPLATE_KEY,
      deviceId: await messaging.getDeviceId(),
    });
  } catch {
    // Without the messaging kit's device id the two services could not be matched.
  }
}
