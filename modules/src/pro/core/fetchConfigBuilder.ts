import { activeEnvironmentConfig } from 'packages/config';
import { randomUUID } from 'packages/platform/random';
import { computeSignature, computeSignaturePerps } from './logic/computeSignature';
import { usePerpsStore } from './stores/usePerpsStore';
import { useProStore } from './stores/useProStore';
import type { PerpsFetchParams, ProFetchParams } from './types';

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

/** As `fetchConfigBuilder`, for the futures API. */
export function fetchConfigBuilderPerps<Data = unknown>({
  url,
  method,
  params,
  ...options
}: Omit<Options, 'fromOutsidePro'>): PerpsFetchParams<Data> {
  const { keyId, privateKey } = usePerpsStore.getState().auth;
  const timestamp = useProStore.getState().timestamp.getAdjustedTimestamp();
  const text = JSON.stringify({ method: stripVersionPrefix(url), request_id: randomUUID(), timestamp, ...params });
  return {
    baseURL: activeEnvironmentConfig.PRO_PERPS_API_BASE_URL,
    url,
    method,
    data: { key_id: keyId ?? '', params: text, signature: computeSignaturePerps(text, privateKey ?? '') },
    showSnackbarOnError: false,
    ...options,
  };
}
