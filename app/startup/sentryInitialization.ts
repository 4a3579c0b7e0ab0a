import { getBundleId } from 'packages/auth/user';
import { activeEnvironmentConfig } from 'packages/config';
import { privacyInView } from 'packages/navigation/privacy';
import {
  type Breadcrumb,
  type ErrorEvent,
  type EventHint,
  hasMaskedPictures,
  startErrorMonitor,
  type TransactionEvent,
} from 'packages/platform/errorMonitor';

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

/**
 * What the customer touches and types on a private page stays there, and so does every digit of a keypad: in their order
 * they would spell the PIN.
 */
const isSecretInput = ({ category = '', message = '', data }: Breadcrumb) =>
  /^(touch|ui\.(click|input))$/.test(category) &&
  (privacyInView() !== undefined ||
    /\b(pin_|digit)|="\d"/.test(`${message} ${data ? Object.values(data).join(' ') : ''}`));

const withoutQuery = (address: unknown) => (typeof address === 'string' ? address.split('?')[0] : address);

/** The same for every address in a part of a report. */
const withoutQueries = <Part>(part: Part): Part =>
  part &&
  JSON.parse(JSON.stringify(part), (_, value) => (typeof value === 'string' ? value.replace(/\?\S*/g, '') : value));

/** Runs as each is recorded: the system's own crash reports carry them too, and no later filter sees those. */
export function keepBreadcrumb(breadcrumb: Breadcrumb): Breadcrumb | null {
  if (isSecretInput(breadcrumb)) return null;
  const { category, data } = breadcrumb;
  if (category !== 'navigation' || !data) return breadcrumb;
  // The link of a mail holds the key to a new password.
  return { ...breadcrumb, data: { ...data, from: withoutQuery(data.from), to: withoutQuery(data.to) } };
}

export function cleanEvent(event: ErrorEvent, hint: EventHint = {}): ErrorEvent {
  const breadcrumbs = event.breadcrumbs?.filter((breadcrumb) => {
    const { category = '', data } = breadcrumb;
    if (category === 'ui.lifecycle' || category === 'http' || isSecretInput(breadcrumb)) return false;
    return category !== 'xhr' || !NOISE.some((part) => String(data?.url ?? '').includes(part));
  });
  // `beforeScreenshot` decides on pictures, but the view hierarchy is attached unasked: it is taken out here.
  if (privacyInView()) hint.attachments = [];
  return { ...event, breadcrumbs, request: withoutQueries(event.request) };
}

/** Each tells the address of the page that was timed, and of all that it has asked for. */
export const cleanTransaction = ({ contexts, request, spans, ...event }: TransactionEvent): TransactionEvent => ({
  ...event,
  ...withoutQueries({ contexts, request, spans }),
});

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
    attachScreenshot: hasMaskedPictures(),
    attachViewHierarchy: true,
    beforeScreenshot: () => !privacyInView(),
    // The monitor's native part takes pictures as well, without asking `beforeScreenshot`: they are masked.
    screenshot: { maskAllText: true, maskAllImages: true },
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
    beforeBreadcrumb: keepBreadcrumb,
    beforeSend: cleanEvent,
    beforeSendTransaction: cleanTransaction,
  });
}
