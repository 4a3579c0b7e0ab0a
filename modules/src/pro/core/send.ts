import { useAuthBoundStore } from 'packages/auth';
import { activeEnvironmentConfig } from 'packages/config';
import i18n from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import type { Answer, ApiError } from 'packages/network';
import { appHeaders } from 'packages/network/call/appHeaders';
import { settleRefusal } from 'packages/network/call/settleRefusal';
import type { currentSignIn } from 'packages/network/call/signIn';
import { EXCLUDED_FEATURE_CONTROL_URLS, FEATURE_FLAG_CHECK_EVENT, featureControlEvent } from 'packages/network/events';
import { instance } from 'packages/network/outsideClient';
import { readAnswer, refusal } from 'packages/network/request';
import { withoutRequest } from 'packages/network/useFetch';
import { areCodesIn, askForProof } from './askForProof';
import { useProStore } from './stores/useProStore';
import type { PerpsFetchParams, ProAnswer, ProFetchParams } from './types';

const TIMEOUT_MS = 30_000;

/** The exchange also refuses what it has just switched off. */
function recheckFeatures(url = ''): void {
  if (EXCLUDED_FEATURE_CONTROL_URLS.some((address) => url.includes(address))) return;
  featureControlEvent.next({ name: FEATURE_FLAG_CHECK_EVENT });
}

type Sending = {
  signIn: ReturnType<typeof currentSignIn>;
  isQuiet: boolean | undefined;
  /** Brings the same request signed with keys that are still good, or fails. */
  renew?: () => Promise<ProFetchParams | PerpsFetchParams>;
};

/**
 * Sends a request to the Pro API, asks for codes where the exchange wants them, and tells the customer what went wrong.
 */
export async function send<Data>(
  request: ProFetchParams<Data> | PerpsFetchParams<Data>,
  { signIn, isQuiet, renew }: Sending,
): Promise<Answer<ProAnswer<Data>>> {
  const config = {
    baseURL: activeEnvironmentConfig.PRO_API_BASE_URL,
    showSnackbarOnError: true,
    // Futures ask for no codes, so none are ever added to their signed text.
    ...(request as ProFetchParams<Data>),
  };
  const headers = appHeaders(useAuthBoundStore.getState().jwt.jwt);
  const page = navigationService.currentRoute()?.key;

  const fail = async (error: ApiError) => {
    if (error.response?.status === 401) recheckFeatures(config.url);
    signIn.renewToken(error.response);
    const body = error.response?.data as (ProAnswer<Data> & { message?: string }) | undefined;
    if (body?.data?.verification_level && !signIn.isOver()) {
      return askForProof({ ...config, fromOutsidePro: false }, body.data.verification_level, page);
    }
    if (body?.message === 'invalid API key' && renew && !signIn.isOver()) {
      const renewed = await renew().catch(() => undefined);
      if (renewed) return send(renewed as typeof request, { signIn, isQuiet });
    }
    const outcome = await settleRefusal({ config, signIn, isQuiet }, error);
    if (outcome === true) throw error;
    return outcome as Answer<ProAnswer<Data>>;
  };

  let answer: Answer<ProAnswer<Data>>;
  try {
    answer = withoutRequest(await instance.request({ timeout: TIMEOUT_MS, ...config, headers }));
  } catch (error) {
    return fail(error as ApiError);
  }
  signIn.renewToken(answer);
  const { data, timestamp } = answer.data;
  if (data?.verification_level) {
    // Whoever could enter the codes has left, and without them nothing moves.
    if (signIn.isOver()) throw areCodesIn(config) ? refusal(i18n.t('kyc.verification.snackbar.otp_wrong')) : undefined;
    return askForProof(config, data.verification_level, page, data.withdrawal_id);
  }
  if (timestamp) useProStore.getState().timestamp.setServerTimestamp(timestamp);
  try {
    return readAnswer({ ...config, answer: config.answer && { data: config.answer } }, answer);
  } catch (error) {
    return fail(error as ApiError);
  }
}
