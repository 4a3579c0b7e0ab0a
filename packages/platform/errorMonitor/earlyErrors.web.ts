/*
 * Listens for a page's uncaught errors and unhandled rejections; each starts the monitor, waits
 * for it and is handed over.
 */
import type * as onPhones from './earlyErrors';

type Monitor = { captureException(error: unknown): unknown } | undefined;

/** A page outlives its errors, so the monitor is simply told of them. */
export const holdEarlyErrors: typeof onPhones.holdEarlyErrors = (startMonitor) => {
  const report = async (event: ErrorEvent | PromiseRejectionEvent) => {
    const monitor = (await startMonitor()) as Monitor;
    // An error event may come without its `error` object; then its message is reported.
    monitor?.captureException('reason' in event ? event.reason : (event.error ?? event.message));
  };
  window.addEventListener('error', report);
  window.addEventListener('unhandledrejection', report);
  // Called right after the monitor's `init`, whose own listeners take over: with both, an error
  // would be reported twice.
  return () => {
    window.removeEventListener('error', report);
    window.removeEventListener('unhandledrejection', report);
  };
};
