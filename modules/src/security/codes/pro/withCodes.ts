import {
  computeSignature,
  type ProFetchParams,
  type ProStepUpParams,
  stripVersionPrefix,
  useProStore,
} from 'modules/pro/core/public';
import { deepMerge } from 'packages/network';
import { randomUUID } from 'packages/platform/random';
import { K_WITHDRAWAL_CONFIRMATION_URL } from './constants';

export type ProCodes = { otp_code?: string; authenticator_code?: string };

/**
 * The blocked request with the codes in it, signed anew: what is signed is exactly what is sent. Its failure is told where
 * the code was typed.
 */
export function withCodes({ fetchParams, withdrawalId }: ProStepUpParams, codes: ProCodes): ProFetchParams {
  const { auth, timestamp: clock } = useProStore.getState();
  const { apiKey = '', secret: apiSecret = '' } = auth.credentials ?? {};
  const url = withdrawalId ? K_WITHDRAWAL_CONFIRMATION_URL : (fetchParams.url ?? '');
  // The exchange knows the confirmation by its bare name, and every other request that carries codes by its address.
  const method = withdrawalId ? stripVersionPrefix(url) : url;
  const added = withdrawalId ? { ...codes, withdrawal_id: withdrawalId } : codes;
  const requestId = randomUUID();
  const timestamp = clock.getAdjustedTimestamp();
  const params = { ...fetchParams.data?.params, ...added };
  const signature = computeSignature({ apiKey, apiSecret, method, params, requestId, timestamp });
  return deepMerge(fetchParams, {
    url,
    askedAt: fetchParams.askedAt ?? fetchParams.url,
    showSnackbarOnError: false,
    data: { method, params: added, request_id: requestId, signature, timestamp },
  });
}
