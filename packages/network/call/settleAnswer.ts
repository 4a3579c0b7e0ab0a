import { useAuthBoundStore } from 'packages/auth/useAuthBoundStore';
import { getAppVersion } from 'packages/auth/user';
import { forgetCustomer } from 'packages/storage';
import { OTPStrategies } from '../codes/OTPStrategies';
import { type CodeRequest, openCodeScreen } from '../codes/openCodeScreen';
import { newcomer as record } from '../customer';
import { read } from '../form';
import { isUseAPIV3 } from '../isUseAPIV3';
import type { Answer } from '../types';
import { app } from './app';
import { resume } from './settleRefusal';
import type { Call } from './types';

/** What asks for a code in a successful answer. A log-in's answer is also the record of the customer who logs in. */
type Challenge = {
  need_otp?: boolean;
  otp?: { required?: boolean; channel?: string; masked_identifier?: string };
  authenticator?: { required?: boolean };
  channel?: string;
  masked_identifier?: string;
  email?: string;
  email_verified?: boolean;
  phone_number?: string;
  preference_language?: string;
  user_id?: string;
};

/** The call resolves with its answer or, where the server wants a code first, with what the code brought. */
export async function settleAnswer(call: Call, answer: Answer): Promise<unknown> {
  const { config, signIn } = call;
  const isLogin = config.otpStrategy === OTPStrategies.LOGIN_API;
  const data = (answer.data as { data?: Challenge } | null)?.data;
  const newcomer = isLogin && data && Object.keys(data).length > 0 ? data : undefined;

  const isChallenge = data?.need_otp === true || data?.otp?.required === true || data?.authenticator?.required === true;
  if (isChallenge && isUseAPIV3(config)) {
    // Whoever could enter the code has left.
    if (signIn.isOver()) return Promise.reject();
    if (!newcomer) return resume(call, askForCode(data, config));
    // The code screen brings the final token. The record came with the first answer.
    await askForCode(data, { ...config, url: '/v3/user/login/mfa' });
  }
  if (newcomer) await welcome(newcomer);
  return isChallenge && newcomer ? newcomer : answer;
}

function trackCustomer(data: Challenge): void {
  const { channel, email, email_verified, masked_identifier, need_otp, phone_number, preference_language } = data;
  const customer = { channel, email, email_verified, masked_identifier, need_otp, phone_number, preference_language };
  app().tracking.setUser({ ...customer, user_id: data.user_id, appVersion: getAppVersion() });
}

/** Opens the screen for the codes that are wanted. It stays open after the right code: whoever called moves on. */
function askForCode(challenge: Challenge, fetchParams: CodeRequest['fetchParams']) {
  const { otp, authenticator, channel, email = '', phone_number: phoneNumber } = challenge;
  const request = { fetchParams, disableBackOnSuccess: true };
  const destination = { maskedIdentifier: challenge.masked_identifier || otp?.masked_identifier, phoneNumber };

  if (app().isMFAEnabled && otp?.required && authenticator?.required) {
    return openCodeScreen('MFAGAuthOTPScreen', { ...request, ...destination, channel: otp.channel });
  }
  if (authenticator?.required || channel === 'gauth') return openCodeScreen('GOTPScreen', request);
  return openCodeScreen('OTPScreen', { ...request, ...destination, channel: channel || otp?.channel, email });
}

/** The end of every log-in. Who the customer is, is all that the app's screens wait for. */
async function welcome(newcomer: Challenge): Promise<void> {
  // Before any screen knows them: it would show them the balances, or use the Pro keys, of the last customer.
  await forgetCustomer();
  // After that: the services forget whoever they know.
  trackCustomer(newcomer);
  useAuthBoundStore.getState().auth.setUser(read(record, newcomer));
}
