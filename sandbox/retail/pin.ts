/*
 * Registers devices with a public key and lets them log in by signing a timestamp. Registration
 * stores the key on the signed-in customer's account; login starts from the device id alone,
 * gathers the accounts that know it, and lets the signature decide which one is meant.
 */
import { createPublicKey, verify } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { deviceOf, fields, Refusal, renewToken, signedIn, v3 } from '../answers.ts';
import type { Device, Exchange } from '../exchange.ts';
import { loginRecord } from '../records.ts';

const SIGNATURE_VALID_MS = 5 * 60_000;

/** Whether the device signed exactly this text with the key that was registered for it. */
function isSignedBy(device: Device, timestamp: string, signature: string): boolean {
  try {
    // The signature has to cover this JSON to the byte: device_id first, then timestamp, without
    // spaces.
    const key = createPublicKey({ key: Buffer.from(device.pin_public_key, 'base64'), format: 'der', type: 'spki' });
    const text = JSON.stringify({ device_id: device.device_id, timestamp });
    return verify('sha256', Buffer.from(text), key, Buffer.from(signature, 'base64'));
  } catch {
    // A malformed key or signature counts as not signed, so that the search can go on to the next
    // binding.
    return false;
  }
}

/** A device is bound to its account with the PIN, and from then on logs in by its signature. */
export function pin(server: FastifyInstance, exchange: Exchange) {
  const register = (request: Parameters<typeof fields>[0]) => {
    const { account } = signedIn(exchange, request);
    const device_id = deviceOf(request);
    // The id and the login time come after the fields of the request and override them.
    const device = {
      ...(fields(request) as Omit<Device, 'device_id'>),
      device_id,
      last_login: exchange.clock.text(),
    };
    // Registering again replaces the entry with the same id, so an account holds one key for each
    // device.
    account.devices = [...account.devices.filter((known) => known.device_id !== device_id), device];
    return v3({ device_id });
  };
  server.post('/v3/user/device', async (request) => register(request));
  server.put('/v3/user/device', async (request) => register(request));

  server.post('/v3/user/login/pin', async (request, reply) => {
    const { signature, timestamp } = fields(request) as Record<string, string>;
    const device_id = deviceOf(request);
    // A phone that changed hands stays on the account of before until that customer removes it.
    const bindings = [...exchange.accounts.values()].flatMap((account) =>
      account.devices.filter((known) => known.device_id === device_id).map((device) => ({ account, device })),
    );
    if (bindings.length === 0) {
      throw new Refusal(401, 'err_device_not_found', {
        en: 'This device is no longer on your account. Log in again.',
        id: 'Perangkat ini sudah tidak ada di akun kamu. Masuk lagi, ya.',
      });
    }
    // The clock may differ either way: four minutes pass, exactly five do not. A missing or
    // unreadable timestamp gives NaN, and that comparison is false.
    const isFresh = Math.abs(exchange.clock.now() - Date.parse(timestamp ?? '')) < SIGNATURE_VALID_MS;
    const signer = bindings.find(({ device }) => isSignedBy(device, timestamp ?? '', signature ?? ''));
    if (!isFresh || !signer) {
      throw new Refusal(
        401,
        'err_signature',
        { en: 'Please log in again.', id: 'Silakan masuk lagi.' },
        { type: 'login_again' },
      );
    }
    const { account, device } = signer;
    // Changes the stored device in place, since the bindings hold the account's own objects.
    device.last_login = exchange.clock.text();
    renewToken(reply, exchange.openSession(account, device_id));
    return v3({ ...loginRecord(account), invalid_fcm_token: exchange.hasStalePushTokens });
  });
}
