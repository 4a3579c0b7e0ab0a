import type { Breadcrumb, ReactNativeOptions, User } from '@sentry/react-native';
import { Platform } from 'react-native';
import { firstScreen } from '../firstScreen';
import { type OutsideKit, outsideKit, required } from '../outsideKit';
import { holdEarlyErrors } from './earlyErrors';

export type { Breadcrumb, ErrorEvent, ReactNativeOptions as ErrorMonitorOptions } from '@sentry/react-native';

export type TransactionEvent = Parameters<NonNullable<ReactNativeOptions['beforeSendTransaction']>>[0];
export type EventHint = Parameters<NonNullable<ReactNativeOptions['beforeSend']>>[1];

type Sentry = typeof import('@sentry/react-native');
type Context = Parameters<Sentry['captureException']>[1];
type Navigation = ReturnType<Sentry['reactNavigationIntegration']>;

let kit: OutsideKit<Sentry & { navigation: Navigation }> | undefined;

let startAtOnce = () => {};
/** Then there may never be a first screen to wait for. */
const firstError = new Promise<void>((resolve) => {
  startAtOnce = resolve;
});

/** Starts the monitor for errors that developers must hear of. Until then, and when not `enabled`, it hears nothing. */
export function startErrorMonitor(options: ReactNativeOptions): void {
  if (!options.enabled) return;
  const start = async () => {
    required('SENTRY_DSN', options.dsn);
    const sentry = await import('@sentry/react-native');
    const navigation = sentry.reactNavigationIntegration({
      enableTimeToInitialDisplay: true,
      ignoreEmptyBackNavigationTransactions: true,
    });
    sentry.init({ ...options, integrations: [navigation] });
    endEarlyErrors();
    return { ...sentry, navigation };
  };
  const started = outsideKit('The error monitor', start, Promise.race([firstScreen, firstError]));
  const endEarlyErrors = holdEarlyErrors(() => {
    startAtOnce();
    return started.ask((sentry) => sentry);
  });
  kit = started;
  // Nobody calls the monitor for an error that nobody expects, so it starts by itself.
  kit.tell(() => {});
}

/**
 * Whether nothing can be read on the pictures that reports carry. On Android the kit's own part takes some that nobody is
 * asked about, and masks none of the app's texts.
 */
export const hasMaskedPictures = (): boolean => Platform.OS !== 'android';

export const errorMonitor = {
  captureException(error: unknown, context?: Context): void {
    startAtOnce();
    kit?.tell((sentry) => sentry.captureException(error, context));
  },
  captureMessage: (message: string, context?: Context) =>
    kit?.tell((sentry) => sentry.captureMessage(message, context)),
  addBreadcrumb: (breadcrumb: Breadcrumb) => kit?.tell((sentry) => sentry.addBreadcrumb(breadcrumb)),
  setTag: (key: string, value: string) => kit?.tell((sentry) => sentry.setTag(key, value)),
  setUser: (user: User | null) => kit?.tell((sentry) => sentry.setUser(user)),
};

/** Lets the monitor name errors and slow screens after the route that is open. */
export const registerNavigationContainer = (container: object) =>
  kit?.tell(({ navigation }) => navigation.registerNavigationContainer(container));
