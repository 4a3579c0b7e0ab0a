import i18n from 'packages/i18n';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { SnackbarService } from 'packages/tessel-ui';
import { showPopupNoInternet } from '../connection/showPopupNoInternet';
import { isAnswerLost } from '../money/isAnswerLost';
import type { ApiError } from '../types';
import type { ErrorContext, ErrorHandler } from './ErrorHandlerRegistry';
import { serializeErrorMessage } from './serializeErrorMessage';

/** The server closes idle connections with these; the query cache asks again by itself. */
const CONNECTION_RESETS = ['Too many pings', 'GO AWAY', 'GOAWAY'];

const translate = (key: string) => i18n.t(key);

/** What the server says to the customer, in the customer's language where it can. */
function textFor(error: ApiError): string | undefined {
  const body = error?.response?.data;
  const text: unknown = body?.error?.message?.[i18n.language as 'en' | 'id'] || body?.message || error?.message;
  return text === undefined || typeof text === 'string' ? text : JSON.stringify(text);
}

/** Records every failure, tells the customer in words, and passes the failure on to the caller. */
export class DefaultErrorHandler implements ErrorHandler {
  id = 'default-error-handler';

  canHandle(): boolean {
    return true;
  }

  handle(error: ApiError, { fetchConfig, isQuiet }: ErrorContext): true {
    const { method = 'get', url = '', silent, showSnackbarOnError, isTrackErrorEnabled, movesMoney } = fetchConfig;
    const { status, data: body } = error?.response ?? {};
    const reason = body?.message || body?.error?.message?.en || error?.message || 'no error message provided';
    const log = `API ${status ?? '0'}: ${reason} - ${method.toUpperCase()} ${url}`;
    errorMonitor.addBreadcrumb({
      category: 'api',
      level: 'error',
      type: 'info',
      message: log,
      data: { errorData: JSON.stringify(body) },
    });
    if (isTrackErrorEnabled && status !== undefined) {
      errorMonitor.captureMessage(log, {
        tags: { http_method: method.toUpperCase(), code: String(status), url },
        fingerprint: fetchConfig.method && url ? [fetchConfig.method, url, log] : undefined,
      });
    }
    if (silent) return true;
    if (isQuiet || (movesMoney && isAnswerLost(error))) throw error;

    const text = textFor(error);
    if (text) {
      if (text.includes('Network Error')) showPopupNoInternet(translate);
      const description = serializeErrorMessage(text, translate);
      if (showSnackbarOnError && !CONNECTION_RESETS.some((reset) => description.includes(reset))) {
        SnackbarService.show({ type: 'danger', description });
      }
    }
    throw error;
  }
}
