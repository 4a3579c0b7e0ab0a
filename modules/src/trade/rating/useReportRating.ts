/*
 * Posts the customer's answer about the app to the exchange and sends tracking events with a
 * common set of properties. `report` builds the answer, posts it and then leaves a timestamp in
 * the key-value store, which `useCanAskForRating` reads to stop asking. `log` is there for
 * callers, and for `report` itself when something fails.
 */
import { useAuth } from 'packages/auth';
import { getOS } from 'packages/auth/user';
import { useTranslation } from 'packages/i18n';
import { retailAppStore } from 'packages/navigation/retailAppStore';
import { reasonOf, useFetch } from 'packages/network';
import { defaultKVStore } from 'packages/storage';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_RATING_SUBMIT_SELF_BUILD_IN_APP_RATING_FAILED } from 'packages/tracking/events';
import type { EventProperties } from 'packages/tracking/TrackingAdapter';
import { K_STORAGE_RATING_REQUEST_TIMESTAMP, postRating, type RatingAnswer, type RatingTrigger } from './api';

const pages = { 'buy-crypto': 'Buy Successful Screen', 'sell-crypto': 'Sell Successful Screen' };
const products = { RETAIL: 'retail', PRO: 'pro', W3W: 'web3' };

/** Tells the exchange what the customer thinks, and the trackers what they do. */
export function useReportRating(trigger: RatingTrigger) {
  const { t } = useTranslation();
  const { user } = useAuth();
  const { logEvent } = useTracking();
  const send = useFetch(postRating);

  // `more` is spread last, so an event may override the common properties.
  const log = (event: string, more?: EventProperties) =>
    logEvent(event, { eventType: trigger, pageName: pages[trigger], userId: user?.user_id, ...more });

  /** Without an opinion the customer has skipped the question. Whoever is `silent` about it hears nothing either. */
  const report = async (opinion?: { like_rate: boolean; message?: string }, silent = false) => {
    // Read at the moment of the answer, so the product is the mode the customer is in just then.
    const { currAppMode } = retailAppStore.getState().appMode;
    const answer: RatingAnswer = opinion
      ? {
          is_rate: true,
          rate: { device_os: getOS(), event_type: trigger, product_page: products[currAppMode], ...opinion },
        }
      : { is_rate: false, rate: null };
    try {
      await send(answer, silent);
      // Comes after the post on purpose: if that throws, no timestamp is written and the customer
      // can be asked again.
      defaultKVStore.set(K_STORAGE_RATING_REQUEST_TIMESTAMP, new Date().toISOString());
      if (!silent) SnackbarService.show({ type: 'success', description: t('rating.input.thanks.snackbar') });
    } catch (error) {
      // The error ends here, so awaiting `report` does not reject because the post failed.
      log(K_TRACKING_DOVRA_RATING_SUBMIT_SELF_BUILD_IN_APP_RATING_FAILED, { error: reasonOf(error), formData: answer });
    }
  };
  return { log, report };
}
