/*
 * Locks the app when an answer refuses its token, then rethrows so that the caller still sees the
 * failure.
 */
import { AuthActions } from 'packages/auth/AuthActions';
import type { ApiError } from '../types';
import type { ErrorContext, ErrorHandler } from './ErrorHandlerRegistry';

const K_ERROR_MESSAGE_INVALID_PERMISSION = 'invalid permission';
const K_ERROR_MESSAGE_BAD_TOKEN = 'bad token request';

/**
 * The permission message counts only with a 401, so a 403 with the same words is no refused token;
 * the bad-token message counts at any status.
 */
export function isTokenRefused(error: ApiError): boolean {
  const { status, data } = error?.response ?? {};
  const message = String(data?.message ?? '').toLowerCase();
  return (message === K_ERROR_MESSAGE_INVALID_PERMISSION && status === 401) || message === K_ERROR_MESSAGE_BAD_TOKEN;
}

/** The server no longer takes the token: the app locks, and asks for the PIN again. */
export class BadAuthErrorHandler implements ErrorHandler {
  id = 'bad-auth-error-handler';

  canHandle(error: ApiError, { skipBadTokenErrorHandling }: ErrorContext): boolean {
    if (skipBadTokenErrorHandling) return false;
    return isTokenRefused(error);
  }

  handle(error: ApiError): never {
    AuthActions.lock();
    throw error;
  }
}
