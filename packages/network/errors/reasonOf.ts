import i18n from 'packages/i18n';
import type { ApiError } from '../types';
import { serializeErrorMessage } from './serializeErrorMessage';

/** Why a request failed, as the exchange tells it to this customer, or else in the failure's own words. */
export function reasonOf(error: unknown): string | undefined {
  const { response, message } = (error ?? {}) as Partial<ApiError>;
  const body = response?.data;
  const own = body?.error?.message?.[i18n.language];
  const text: unknown = own || body?.reason || body?.message || message;
  return text === undefined || typeof text === 'string' ? text : JSON.stringify(text);
}

/** The same for the customer to read: a connection that broke is put into words. */
export const explain = (error: unknown): string | undefined =>
  serializeErrorMessage(reasonOf(error), (key) => i18n.t(key));
