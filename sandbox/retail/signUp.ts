/*
 * Registers customers by e-mail and password, and sends and redeems the mailed links that prove an
 * address or allow a new password. Each link rests on a record in exchange.codes: mailLink writes
 * it, takeLink finds and removes it, and the routes choose the purpose. Registering also opens a
 * session, so a customer is signed in before the address is proven.
 */
import { randomBytes } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { deviceOf, fields, Refusal, renewToken, signedIn, v2, v3 } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';

type LinkPurpose = 'verifyEmail' | 'resetPassword';

/**
 * Each lookahead asks for one kind of character anywhere, and the end sets the length. "Abcdefg1"
 * passes with exactly eight characters; "abcdefg1" fails for want of a capital.
 */
const STRONG_PASSWORD = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d).{8,}$/;

/** Opening an account, proving its e-mail address, and a new password for who has lost the old one. */
export function signUp(server: FastifyInstance, exchange: Exchange) {
  /** A link works once; the app's own address is put before it by whoever opens the mail. */
  const mailLink = ({ email }: Account, mode: LinkPurpose, text: string) => {
    const value = randomBytes(12).toString('hex');
    // Earlier codes of this address and purpose go first, so only the newest link works. A reset
    // link leaves a waiting verification link alone.
    exchange.codes = exchange.codes.filter((code) => code.email !== email || code.purpose !== mode);
    exchange.codes.push({ email, purpose: mode, channel: 'email', value, time: exchange.clock.now(), count: 1 });
    exchange.send({ to: email, channel: 'email', text, link: `/auth/action?mode=${mode}&oobCode=${value}` });
  };

  const takeLink = (purpose: LinkPurpose, value: unknown): Account => {
    // Purpose and value must both match, so a link for verifying an address can't be used to set a
    // password.
    const code = exchange.codes.find((sent) => sent.purpose === purpose && sent.value === value);
    const account = exchange.account(code?.email);
    if (!code || !account) {
      throw new Refusal(400, 'err_invalid_link', {
        en: 'This link no longer works. Ask for a new one.',
        id: 'Tautan ini sudah tidak berlaku. Minta yang baru, ya.',
      });
    }
    exchange.codes.splice(exchange.codes.indexOf(code), 1);
    return account;
  };

  const checkPassword = (password: unknown): string => {
    if (typeof password === 'string' && STRONG_PASSWORD.test(password)) return password;
    throw new Refusal(400, 'err_weak_password', {
      en: 'Choose a stronger password.',
      id: 'Pilih kata sandi yang lebih kuat.',
    });
  };

  server.post('/v3/user/register/email', async (request, reply) => {
    const { email, password, preference_language } = fields(request) as Record<string, string>;
    if (!email || exchange.account(email)) {
      throw new Refusal(409, 'err_email_taken', {
        en: 'This email already has an account. Log in instead.',
        id: 'Email ini sudah punya akun. Masuk saja, ya.',
      });
    }
    // The password is checked while the argument is built, so a weak one is refused before an
    // account exists.
    const account = exchange.addAccount({ email, password: checkPassword(password), preference_language });
    mailLink(account, 'verifyEmail', 'Open this link to verify your email.');
    renewToken(reply, exchange.openSession(account, deviceOf(request)));
    return v3({});
  });

  server.put('/v1/users/resend-verify-email', async (request) => {
    mailLink(signedIn(exchange, request).account, 'verifyEmail', 'Open this link to verify your email.');
    return v2({});
  });

  server.put('/v1/users/verify-email', async (request) => {
    const { payload } = request.body as { payload?: { oob_code?: string } };
    takeLink('verifyEmail', payload?.oob_code).email_verified = true;
    return v2({});
  });

  server.post('/v3/user/password/reset', async (request) => {
    const account = exchange.account(fields(request).email);
    // Who asks for an unknown address learns nothing of it.
    if (account) mailLink(account, 'resetPassword', 'Open this link to choose a new password.');
    return v3({});
  });

  server.put('/v3/user/password/change', async (request) => {
    const { new_password, oob_code } = fields(request);
    // This comes before takeLink on purpose: a weak password leaves the code in place, and the
    // same link can be tried again.
    const password = checkPassword(new_password);
    const account = takeLink('resetPassword', oob_code);
    account.password = password;
    exchange.revoke(account.email);
    return v3({});
  });
}
