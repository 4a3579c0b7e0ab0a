import { PopupService } from 'packages/components';
import i18n from 'packages/i18n';
import { navigationService } from 'packages/navigation/navigationService';
import { openDateSettings } from 'packages/platform/settings';
import { SnackbarService } from 'packages/tessel-ui';
import { K_TRACKING_DOVRA_SHOW_SESSION_EXPIRED_POPUP } from 'packages/tracking/startEvents';
import { OTPService } from '../codes/OTPService';
import { openCodeScreen } from '../codes/openCodeScreen';
import { sendCode, tellCodeLimit } from '../codes/sendCode';
import { checkDeviceClock } from '../deviceClock';
import { Network } from '../Network';
import type { ApiError, ApiErrorBody } from '../types';
import { app } from './app';
import type { Call } from './types';

const K_ERROR_TYPE_LOGIN_AGAIN = 'login_again';

/**
 * A refusal that asks for a code settles the call with what the code brings; an ended log-in starts over. All others go
 * through the chain of error handlers.
 */
export async function settleRefusal(call: Call, error: ApiError): Promise<unknown> {
  const { config, signIn, skipBadTokenErrorHandling, isQuiet } = call;
  // What went wrong for one customer is nothing to bother the next one with.
  if (signIn.isOver()) return config.silent || Promise.reject(error);

  const body = error?.response?.data;
  const code = body?.code;
  if (code === 'err_need_otp' || code === 'err_request_need_otp') return resume(call, askForOTP(call, code, body));
  if (code === 'err_need_gauth_otp') return resume(call, openCodeScreen('GOTPScreen', { fetchParams: config }));
  if (code === 'err_limit_send_otp') {
    tellCodeLimit();
  } else if (body && isLoginOver(body)) {
    void startOver(call, body);
    throw error;
  }

  try {
    const context = { fetchConfig: config, skipBadTokenErrorHandling, isQuiet };
    const outcome = await Network.errorHandlers.processError(error, context);
    if (outcome.handled) return outcome.result;
  } catch (thrown) {
    if (typeof thrown === 'object' && thrown && 'handled' in thrown) return (thrown as { result?: unknown }).result;
    throw thrown;
  }
  throw error;
}

/** The call goes on with the answer to the request that was sent again with the code, or fails as that did. */
export async function resume(call: Call, codeScreen: Promise<unknown>): Promise<unknown> {
  try {
    const answer = await codeScreen;
    call.signIn.renewToken(answer);
    return answer;
  } catch (error) {
    // Whoever leaves the codes gives no reason, and needs none.
    if (error === undefined) throw error;
    return settleRefusal(call, error as ApiError);
  }
}

type BodyWithCode = { otp?: string; payload?: { otp?: string } } | undefined;

function askForOTP({ config }: Call, errorCode: string, { payload }: ApiErrorBody = {}): Promise<unknown> {
  const sent = config.data as BodyWithCode;
  if (sent?.payload?.otp || sent?.otp) {
    SnackbarService.show({ type: 'danger', description: i18n.t('kyc.verification.snackbar.otp_wrong') });
  }
  const { resendOTP } = config;
  return OTPService.show({
    action: 'phone-number',
    channel: payload?.channel,
    errorCode,
    fetchParams: config,
    maskedIdentifier: payload?.masked_identifier,
    resendFn: resendOTP && ((choice) => sendCode(resendOTP(choice) ?? config)),
  });
}

export const isLoginOver = ({ code, message, error }: ApiErrorBody) =>
  code === 'err_device_not_found' || message === 'Forbidden' || error?.type === K_ERROR_TYPE_LOGIN_AGAIN;

/**
 * Logs out once the customer has seen why. A device whose clock is off is refused as well, and to log in again would not
 * help there: it is sent to the date settings and stays logged in.
 */
async function startOver({ config, signIn }: Call, body: ApiErrorBody): Promise<void> {
  const isClockOff = body.error?.type === K_ERROR_TYPE_LOGIN_AGAIN && (await checkDeviceClock()).isTimeDifferent;
  if (signIn.isOver()) return;
  app().tracking.logEvent(K_TRACKING_DOVRA_SHOW_SESSION_EXPIRED_POPUP, {
    errorData: JSON.stringify(body),
    fetchConfigUrl: config.url,
  });
  const popup = isClockOff
    ? {
        title: i18n.t('login.error.device_time.title'),
        description: i18n.t('login.error.device_time.desc'),
        confirmText: i18n.t('login.error.device_time.cta'),
        onClose: openDateSettings,
      }
    : {
        title: i18n.t('login_expired_popup.title'),
        description: i18n.t('login_expired_popup.message'),
        confirmText: i18n.t('login_expired_popup.button.ok'),
        onClose: () =>
          app()
            .logout()
            .then(() => navigationService.reset('LoginScreen')),
      };
  PopupService.show({ ...popup, showCancel: false });
}
