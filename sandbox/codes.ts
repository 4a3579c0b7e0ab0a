import { randomInt } from 'node:crypto';
import { Refusal } from './answers.ts';
import type { Account, Exchange } from './exchange.ts';

const VALID_MS = 5 * 60_000;
const MAX_SENDS = 5;

/** Where a code went, so that the customer knows which device to look at and a stranger learns little. */
export function codeDestination({ channel, email, phone_number }: Account) {
  const to = channel === 'email' ? email : phone_number;
  return { channel, masked_identifier: to.replace(/^(.{2}).*(.{3})$/, '$1*****$2') };
}

/** Sends a fresh one-time code; the one before it is void. */
export function sendCode(exchange: Exchange, account: Account, purpose = 'confirm'): void {
  const { email, channel, phone_number } = account;
  const last = exchange.codes.find((code) => code.email === email && code.purpose === purpose);
  const count = last && Date.now() - last.time < VALID_MS ? last.count + 1 : 1;
  if (count > MAX_SENDS) {
    throw new Refusal(429, 'err_limit_send_otp', {
      en: 'You have asked for too many codes. Try again in 5 minutes.',
      id: 'Kamu sudah terlalu sering minta kode. Coba lagi dalam 5 menit.',
    });
  }
  const value = String(randomInt(1_000_000)).padStart(6, '0');
  exchange.codes = exchange.codes.filter((code) => code !== last);
  exchange.codes.push({ email, purpose, channel, value, time: Date.now(), count });
  const to = channel === 'email' ? email : phone_number;
  exchange.send({ to, channel, text: `${value} is your Dovra code. Never share it.`, code: value });
}

/** Whether the code is right; a right one is used up. */
export function takeCode(exchange: Exchange, { email }: Account, value: unknown, purpose = 'confirm'): boolean {
  const code = exchange.codes.find((sent) => sent.email === email && sent.purpose === purpose && sent.value === value);
  if (!code || Date.now() - code.time > VALID_MS) return false;
  exchange.codes = exchange.codes.filter((sent) => sent !== code);
  return true;
}

/** Refuses a request until it carries the code that the customer was sent. */
export function requireCode(
  exchange: Exchange,
  account: Account,
  body: { otp?: unknown; payload?: { otp?: unknown } } | null | undefined,
  refusal: 'err_need_otp' | 'err_request_need_otp' = 'err_need_otp',
): void {
  const value = body?.payload?.otp ?? body?.otp;
  if (takeCode(exchange, account, value)) return;
  if (!value) sendCode(exchange, account);
  throw new Refusal(
    403,
    refusal,
    { en: 'Enter the code that we sent you.', id: 'Masukkan kode yang kami kirim.' },
    { payload: codeDestination(account) },
  );
}
