import { randomUUID } from 'packages/platform/random';
import { computeSignature, computeSignaturePerps } from './logic/computeSignature';
import { usePerpsStore } from './stores/usePerpsStore';
import { useProStore } from './stores/useProStore';
import type { PerpsFetchParams, ProFetchParams, ProSignedRequestBody } from './types';

const now = () => useProStore.getState().timestamp.getAdjustedTimestamp();

/** What is sent in the name of the customer who is logged in to Pro right now. */
export function signed(method: string, params: Record<string, unknown>): ProSignedRequestBody {
  const { apiKey, secret: apiSecret } = useProStore.getState().auth.credentials ?? {};
  const timestamp = now();
  const requestId = randomUUID();
  const signature = computeSignature({ apiKey, apiSecret, method, params, requestId, timestamp });
  return { api_key: apiKey, method, params, request_id: requestId, signature, timestamp };
}

/** The same for futures, which sign the very text that is sent. */
export function signedText(method: string, params: object): PerpsFetchParams['data'] {
  const { keyId, privateKey } = usePerpsStore.getState().auth;
  const text = JSON.stringify({ method, request_id: randomUUID(), timestamp: now(), ...params });
  return { key_id: keyId ?? '', params: text, signature: computeSignaturePerps(text, privateKey ?? '') };
}

type SignedRequest<Data> = ProFetchParams<Data> | PerpsFetchParams<Data>;
const isForFutures = <Data>(request: SignedRequest<Data>): request is PerpsFetchParams<Data> =>
  'key_id' in (request.data ?? {});

/** The key that a request was signed with; undefined where nobody has signed it. */
export const keyOf = <Data>(request: SignedRequest<Data>) =>
  isForFutures(request) ? request.data.key_id : request.data?.api_key;

/** The key that it would be signed with now. */
export const currentKeyOf = <Data>(request: SignedRequest<Data>) =>
  isForFutures(request) ? (usePerpsStore.getState().auth.keyId ?? '') : useProStore.getState().auth.credentials?.apiKey;

/** The same request with the keys that the customer has now. */
export function signAgain<Data>(request: SignedRequest<Data>): SignedRequest<Data> {
  if (isForFutures(request)) {
    const { method, request_id, timestamp, ...params } = JSON.parse(request.data.params);
    return { ...request, data: signedText(method, params) };
  }
  const { method = '', params = {} } = request.data ?? {};
  return { ...request, data: signed(method, params) };
}
