import { isAppLocked } from 'packages/auth';
import { isLoginOver } from '../call/settleRefusal';
import { isTokenRefused } from '../errors/BadAuthErrorHandler';
import { isRenewalWanted } from '../errors/KYCErrorHandler';
import type { ApiError } from '../types';

/** Whether the request pipeline leads the customer elsewhere after a refusal: the form has nothing to say then. */
export const isTakenOver = (error: ApiError): boolean =>
  isRenewalWanted(error) || isLoginOver(error.response?.data ?? {}) || (isTokenRefused(error) && isAppLocked());
