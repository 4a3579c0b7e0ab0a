/*
 * Builds one tracking object for the whole app and offers it to all screens through
 * `TrackingContext`. What a screen reports goes to an aggregator, which holds one adapter for each
 * back end; the handlers translate event names and amounts for some of them. The configuration
 * must be initialised before the first render, since the adapters are built during it.
 */
import { getDeviceIdWithFallback } from 'packages/auth/user';
import { activeEnvironmentConfig } from 'packages/config';
import { firstScreenIsUp } from 'packages/platform/firstScreen';
import { AggregatorTrackingAdapter, TrackingContext } from 'packages/tracking';
import { AmplitudeAdapter } from 'packages/tracking/adapters/AmplitudeAdapter';
import { AppsFlyerTrackingAdapter } from 'packages/tracking/adapters/AppsFlyerTrackingAdapter';
import { BrazeAnalyticsAdapter } from 'packages/tracking/adapters/BrazeAnalyticsAdapter';
import { CrashlyticsTrackingAdapter } from 'packages/tracking/adapters/CrashlyticsTrackingAdapter';
import { FirebaseAnalyticsAdapter } from 'packages/tracking/adapters/FirebaseAnalyticsAdapter';
import { SentryAnalyticsAdapter } from 'packages/tracking/adapters/SentryAnalyticsAdapter';
import { type ReactNode, useEffect, useState } from 'react';
import {
  appsFlyerLogEventHandler,
  appsFlyerRevenueHandler,
  brazeLogEventHandler,
  brazeLogRevenueHandler,
  firebaseEventHandler,
} from './handlers';

/** The first screen is drawn and has asked for its data before any outside kit may load. */
const HEAD_START_MS = 1000;

function createTracking() {
  const { AMPLITUDE_KEY, IS_PRODUCTION } = activeEnvironmentConfig;
  const adapters = [
    new AmplitudeAdapter(AMPLITUDE_KEY, getDeviceIdWithFallback()),
    new FirebaseAnalyticsAdapter({ logEventHandler: firebaseEventHandler }),
    new CrashlyticsTrackingAdapter(),
    new SentryAnalyticsAdapter(),
    new BrazeAnalyticsAdapter({ logEventHandler: brazeLogEventHandler, revenueEventHandler: brazeLogRevenueHandler }),
  ];
  const attribution = new AppsFlyerTrackingAdapter({
    logEventHandler: appsFlyerLogEventHandler,
    revenueEventHandler: appsFlyerRevenueHandler,
  });
  // Attribution joins in production only, as in `startUp`, which starts its kit under the same
  // condition.
  return new AggregatorTrackingAdapter(IS_PRODUCTION ? [...adapters, attribution] : adapters);
}

/** One interface for all that the app reports, over one adapter for each back end. */
export function TrackingProvider({ children }: { children: ReactNode }) {
  // Passes the function itself, so React calls it for the first render only; `createTracking()`
  // here would build new adapters on each render.
  const [tracking] = useState(createTracking);
  useEffect(() => {
    const timer = setTimeout(firstScreenIsUp, HEAD_START_MS);
    // Without this, a provider unmounted within the first second would still give the signal.
    return () => clearTimeout(timer);
  }, []);
  return <TrackingContext value={tracking}>{children}</TrackingContext>;
}
