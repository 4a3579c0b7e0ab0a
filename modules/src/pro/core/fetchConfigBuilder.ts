import { randomUUID } from 'packages/platform/random';
import { computeSignature } from './logic/computeSignature';
import { useProStore } from './stores/useProStore';
import type { ProFetchParams } from './types';

type Options = {
  /** With its version: "/v1/private/get-open-orders". */
  url: string;
  method: string;
  params: Record<string, unknown>;
  isTrackErrorEnabled?: boolean;
  showSnackbarOnError?: boolean;
  fromOutsidePro?: boolean;
};

/** The signed name of an operation is its address without the version. */
export const stripVersionPrefix = (url: string) => url.replace(/^\/?v\d+\//, '').replace(/^\//, '');

/** Describes a request in the name of the customer who is logged in to Pro right now, signed with their key. */
export function fetchConfigBuilder<Data = unknown>({
  url,
  method,
  params,
  isTrackErrorEnabled = false,
  showSnackbarOnError = false,
  fromOutsidePro = false,
}: Options): ProFetchParams<Data> {
  const { auth, timestamp: clock } = useProStore.getState();
  const { apiKey, secret: apiSecret } = auth.credentials ?? {};
  const operation = stripVersionPrefix(url);
  const timestamp = clock.getAdjustedTimestamp();
  const requestId = randomUUID();
  const signature = computeSignature({ apiKey, apiSecret, method: operation, params, requestId, timestamp });
  const data = { api_key: apiKey, method: operation, params, request_id: requestId, signature, timestamp };
  return { url, method, data, isTrackErrorEnabled, showSnackbarOnError, fromOutsidePro };
}
