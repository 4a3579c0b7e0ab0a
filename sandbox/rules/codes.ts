import { randomInt } from 'node:crypto';
import { Refusal } from '../answers.ts';
import type { Account, Exchange, Plan } from '../exchange.ts';
import { isAuthenticatorCode } from './authenticator.ts';

const VALID_MS = 5 * 60_000;
const MAX_SENDS = 5;

/** Where a code went, so that the customer knows which device to look at and a stranger learns little. */
export function codeDestination({ channel, email, phone_number }: Account) {
  const to = (channel !== 'email' && phone_number) || email;
  return { channel, masked_identifier: to.replace(/^(.{2}).*(.{3})$/, '$1*****$2') };
}

/** Sends a fresh one-time code; the one before it is void. */
export function sendCode(exchange: Exchange, account: Account, purpose = 'confirm'): void {
  const { email, channel, phone_number } = account;
  const last = exchange.codes.find((code) => code.email === email && code.purpose === purpose);
  const count = last && exchange.clock.now() - last.time < VALID_MS ? last.count + 1 : 1;
  if (count > MAX_SENDS) {
    throw new Refusal(429, 'err_limit_send_otp', {
      en: 'You have asked for too many codes. Try again in 5 minutes.',
      id: 'Kamu sudah terlalu sering minta kode. Coba lagi dalam 5 menit.',
    });
  }
  const value = String(randomInt(1_000_000)).padStart(6, '0');
  exchange.codes = exchange.codes.filter((code) => code !== last);
  exchange.codes.push({ email, purpose, channel, value, time: exchange.clock.now(), count });
  const to = (channel !== 'email' && phone_number) || email;
  exchange.send({ to, channel, text: `${value} is your Dovra code. Never share it.`, code: value });
}

const findCode = (exchange: Exchange, { email }: Account, value: unknown, purpose: string) =>
  exchange.codes.find(
    (sent) =>
      sent.email === email &&
      sent.purpose === purpose &&
      sent.value === value &&
      exchange.clock.now() - sent.time < VALID_MS,
  );

/** Whether the code is right; a right one is used up. */
export function takeCode(exchange: Exchange, account: Account, value: unknown, purpose = 'confirm'): boolean {
  const code = findCode(exchange, account, value, purpose);
  exchange.codes = exchange.codes.filter((sent) => sent !== code);
  return code !== undefined;
}

type Proof = { code?: unknown; otp?: unknown };

/** Refuses a wrong code of the authenticator, made of the key that is in use or of the one that is to be. */
export function checkAuthenticator(exchange: Exchange, key: string | null, code: unknown): void {
  if (isAuthenticatorCode(key, code, exchange.clock.now())) return;
  throw new Refusal(400, 'err_invalid_otp', {
    en: "That code doesn't match. Open Google Authenticator for the latest one.",
    id: 'Kode belum cocok. Buka Google Authenticator untuk kode terbaru.',
  });
}

/**
 * What a customer still has to prove before something sensitive is carried out, in the form that the app acts on; nothing
 * when all is there. Wrong codes are refused, and a right one-time code is used up by the request that needed it.
 */
export function missingProof(exchange: Exchange, account: Account, { code, otp }: Proof, purpose = 'confirm') {
  const { authenticator, mfa } = account;
  const needsOtp = mfa || !authenticator.enabled;
  if (authenticator.enabled && code !== undefined) checkAuthenticator(exchange, authenticator.key, code);
  if (needsOtp && otp !== undefined && !findCode(exchange, account, otp, purpose)) {
    throw new Refusal(400, 'err_invalid_otp', {
      en: "That OTP doesn't match. Check the latest message.",
      id: 'Kode OTP belum cocok. Cek pesan terbaru.',
    });
  }
  const lacksOtp = needsOtp && otp === undefined;
  const lacksCode = authenticator.enabled && code === undefined;
  if (!lacksOtp && !lacksCode) {
    if (needsOtp) takeCode(exchange, account, otp, purpose);
    return undefined;
  }
  if (lacksOtp) sendCode(exchange, account, purpose);
  const destination = codeDestination(account);
  return {
    ...destination,
    phone_number: account.phone_number,
    need_otp: lacksOtp,
    otp: { required: lacksOtp, ...destination },
    authenticator: { required: lacksCode },
  };
}

type BodyWithCode = { otp?: unknown; gauth_otp?: unknown; payload?: Proof } | null | undefined;

/** Refuses a request until it carries the code that is wanted. For "codes" it gives the answer that asks for them. */
export function requireCode(
  exchange: Exchange,
  account: Account,
  body: BodyWithCode,
  challenge: NonNullable<Plan['challenge']>,
) {
  if (challenge === 'codes') return missingProof(exchange, account, body?.payload ?? {});
  if (challenge === 'err_need_gauth_otp') {
    const code = body?.payload?.code ?? body?.gauth_otp;
    if (code === undefined) {
      throw new Refusal(403, challenge, {
        en: 'Enter your Google Authenticator code.',
        id: 'Masukkan kode Google Authenticator kamu.',
      });
    }
    checkAuthenticator(exchange, account.authenticator.key, code);
    return undefined;
  }
  const value = body?.payload?.otp ?? body?.otp;
  if (takeCode(exchange, account, value)) return undefined;
  if (!value) sendCode(exchange, account);
  throw new Refusal(
    403,
    challenge,
    { en: 'Enter the code that we sent you.', id: 'Masukkan kode yang kami kirim.' },
    { payload: codeDestination(account) },
  );
}
