import { getBundleId } from 'packages/auth/user';
import { activeEnvironmentConfig } from 'packages/config';
import { isSecretScreenOpen } from 'packages/navigation/secretScreens';
import { type Breadcrumb, type ErrorEvent, startErrorMonitor } from 'packages/platform/errorMonitor';

const PRODUCTION_ID = 'com.zevok.dovra';

/** Requests that say nothing about an error: clocks, logos, probes and the analytics' own. */
const NOISE = [
  '/api/ip',
  'assets/images/logo',
  'localhost',
  '/generate_204',
  'amplitude',
  'ipify',
  'skipSentryLog=true',
];

/** The keypad's keys are named after their digits: together they would spell the customer's PIN. */
const isKeypad = ({ category, message = '', data }: Breadcrumb) =>
  category === 'touch' && /\b(pin_|digit)\w*/i.test(`${message} ${JSON.stringify(data ?? {})}`);

export function cleanBreadcrumbs(event: ErrorEvent): ErrorEvent {
  const breadcrumbs = event.breadcrumbs?.filter((breadcrumb) => {
    const { category = '', data } = breadcrumb;
    if (category === 'ui.lifecycle' || category === 'http' || isKeypad(breadcrumb)) return false;
    return category !== 'xhr' || !NOISE.some((part) => String(data?.url ?? '').includes(part));
  });
  return { ...event, breadcrumbs };
}

/** Developers hear of errors from customers' phones only, never from their own builds. */
export function sentryInitialization(): void {
  const { IS_PRODUCTION, environment, SENTRY_DSN } = activeEnvironmentConfig;
  startErrorMonitor({
    dsn: SENTRY_DSN,
    enabled: IS_PRODUCTION && getBundleId() === PRODUCTION_ID,
    environment,
    debug: false,
    enableNative: true,
    enableNativeCrashHandling: true,
    sampleRate: 0.2,
    tracesSampleRate: 0.001,
    profilesSampleRate: 0.05,
    maxBreadcrumbs: 300,
    attachScreenshot: true,
    attachViewHierarchy: true,
    beforeScreenshot: () => !isSecretScreenOpen(),
    enableAppHangTracking: true,
    enableAppStartTracking: true,
    enableNativeFramesTracking: true,
    enableStallTracking: true,
    enableUserInteractionTracing: true,
    enableAutoSessionTracking: true,
    sessionTrackingIntervalMillis: 10_000,
    patchGlobalPromise: false,
    tracePropagationTargets: [],
    ignoreErrors: [/biometric/, /inapps\.appsflyer/, /com\.appsflyer\.internal/],
    beforeSend: cleanBreadcrumbs,
  });
}
