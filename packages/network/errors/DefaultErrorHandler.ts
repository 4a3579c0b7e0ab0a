/*
 * Claims whatever error reaches it, so a handler registered behind it would get nothing. It
 * records first and decides afterwards whom to tell, so silent and quiet failures leave a trace
 * too.
 */
import i18n from 'packages/i18n';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { SnackbarService } from 'packages/tessel-ui';
import { showPopupNoInternet } from '../connection/showPopupNoInternet';
import { isAnswerLost } from '../money/isAnswerLost';
import type { ApiError } from '../types';
import type { ErrorContext, ErrorHandler } from './ErrorHandlerRegistry';
import { explain, reasonOf } from './reasonOf';

/** The server closes idle connections with these; the query cache asks again by itself. */
const CONNECTION_RESETS = ['Too many pings', 'GO AWAY', 'GOAWAY'];

/** Records every failure, tells the customer in words, and passes the failure on to the caller. */
export class DefaultErrorHandler implements ErrorHandler {
  id = 'default-error-handler';

  canHandle(): boolean {
    return true;
  }

  handle(error: ApiError, { fetchConfig, isQuiet }: ErrorContext): true {
    const { method = 'get', url = '', silent, showSnackbarOnError, isTrackErrorEnabled, isLookedUp } = fetchConfig;
    const { status, data: body } = error?.response ?? {};
    // `||` also passes over empty texts. The log takes the English reason, whatever language the
    // customer reads.
    const reason = body?.message || body?.error?.message?.en || error?.message || 'no error message provided';
    const log = `API ${status ?? '0'}: ${reason} - ${method.toUpperCase()} ${url}`;
    errorMonitor.addBreadcrumb({
      category: 'api',
      level: 'error',
      type: 'info',
      message: log,
      data: { errorData: JSON.stringify(body) },
    });
    // Without a response there is no status, so a lost connection leaves only the breadcrumb.
    if (isTrackErrorEnabled && status !== undefined) {
      errorMonitor.captureMessage(log, {
        tags: { http_method: method.toUpperCase(), code: String(status), url },
        fingerprint: fetchConfig.method && url ? [fetchConfig.method, url, log] : undefined,
      });
    }
    // The failed call resolves with true here, so its caller gets no answer body and no rejection.
    if (silent) return true;
    if (isQuiet || (isLookedUp && isAnswerLost(error))) throw error;

    // The popup does not depend on `showSnackbarOnError`, which governs the snackbar alone.
    if (reasonOf(error)?.includes('Network Error')) showPopupNoInternet((key) => i18n.t(key));
    const description = explain(error);
    // `explain` leaves a text such as "GOAWAY received" as it is, so the reset can still be
    // recognised here.
    if (description && showSnackbarOnError && !CONNECTION_RESETS.some((reset) => description.includes(reset))) {
      SnackbarService.show({ type: 'danger', description });
    }
    throw error;
  }
}
