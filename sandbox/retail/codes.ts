/*
 * Sends one-time codes, sets up the authenticator, and switches the demand for both codes on or
 * off. The state sits on the account: a new authenticator key waits as pending until a code made
 * with it is accepted, and only then replaces the key in use. The demand for both can be changed
 * only with an authenticator code and a one-time code together. It has to be off before the
 * authenticator can be disabled.
 */
import type { FastifyInstance } from 'fastify';
import { fields, Refusal, signedIn, v3, verified } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { newAuthenticatorKey } from '../rules/authenticator.ts';
import { checkAuthenticator, sendCode, takeCode } from '../rules/codes.ts';

/** One-time codes, the authenticator, and the check that wants both. */
export function codes(server: FastifyInstance, exchange: Exchange) {
  // Somebody who is logging in needs codes before the log-in is complete.
  server.get('/v3/user/mfa/otp/channels', async (request) => {
    const { account } = signedIn(exchange, request, true);
    // A number that isn't known yet can get its first code by both ways.
    const isForNumber = (request.query as { action?: string }).action === 'phone-number';
    // An account with a phone number gets the two phone channels, one without gets email, unless
    // the request is about the phone number itself.
    return v3({ channels: account.phone_number || isForNumber ? ['whatsapp', 'sms'] : ['email'] });
  });
  server.post('/v3/user/mfa/otp/send', async (request) => {
    const { account, provisional } = signedIn(exchange, request, true);
    const { channel } = request.query as { channel?: Account['channel'] };
    // The choice is stored before sending, since sendCode gets the account and no channel. It
    // stays there for later requests that name none.
    if (channel) account.channel = channel;
    sendCode(exchange, account, provisional ? 'login' : 'confirm');
    return v3({});
  });

  server.post('/v3/user/mfa/authenticator', async (request) => {
    const { authenticator } = verified(exchange, request);
    // The key in use is left alone here, so a set-up that is broken off changes nothing. Asking
    // again replaces the pending key.
    authenticator.pendingKey = newAuthenticatorKey();
    return v3({ secret_key: authenticator.pendingKey });
  });
  server.put('/v3/user/mfa/authenticator/enable', async (request) => {
    const { authenticator } = signedIn(exchange, request).account;
    // The code is checked against the pending key, which proves that the customer's authenticator
    // has taken it over.
    checkAuthenticator(exchange, authenticator.pendingKey, fields(request).code);
    Object.assign(authenticator, { enabled: true, key: authenticator.pendingKey, pendingKey: null });
    return v3({});
  });
  server.put('/v3/user/mfa/authenticator/disable', async (request) => {
    const { authenticator, mfa } = signedIn(exchange, request).account;
    // Disabling clears the key, and turning mfa off needs a code from that key, so the order has
    // to be mfa first.
    if (mfa) {
      throw new Refusal(409, 'err_mfa_enabled', {
        en: 'Stop asking for both codes first.',
        id: 'Matikan permintaan kedua kode dulu.',
      });
    }
    checkAuthenticator(exchange, authenticator.key, fields(request).code);
    Object.assign(authenticator, { enabled: false, key: null });
    return v3({});
  });

  // Builds the handler for both directions, so turning the demand off costs the same two codes as
  // turning it on. The flag is written only after both checks, and a refused request leaves it as
  // it was.
  const askForBoth = (mfa: boolean) => async (request: Parameters<typeof fields>[0]) => {
    const { account } = signedIn(exchange, request);
    const { code, otp } = fields(request);
    checkAuthenticator(exchange, account.authenticator.key, code);
    if (!takeCode(exchange, account, otp)) {
      throw new Refusal(400, 'err_invalid_otp', {
        en: "That OTP doesn't match. Check the latest message.",
        id: 'Kode OTP belum cocok. Cek pesan terbaru.',
      });
    }
    account.mfa = mfa;
    return v3({});
  };
  server.put('/v3/user/mfa/enable', askForBoth(true));
  server.put('/v3/user/mfa/disable', askForBoth(false));
}
