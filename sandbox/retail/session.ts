import type { FastifyInstance } from 'fastify';
import { deviceOf, fields, Refusal, renewToken, signedIn, v2, v3 } from '../answers.ts';
import { codeDestination, sendCode, takeCode } from '../codes.ts';
import type { Account, Exchange } from '../exchange.ts';
import { loginRecord, userRecord } from '../records.ts';

/** Log-in by e-mail, its code, and the customer's own record. */
export function session(server: FastifyInstance, exchange: Exchange) {
  server.post('/v3/user/login/email', async (request, reply) => {
    const account = checkPassword(exchange, fields(request));
    const deviceId = deviceOf(request);
    // A phone number can take a code, so a device that the customer has not used before is confirmed with one.
    const needsCode = account.phone_number !== '' && !account.devices.some((device) => device.device_id === deviceId);
    if (needsCode) sendCode(exchange, account, 'login');
    renewToken(reply, exchange.openSession(account, deviceId, needsCode));
    return v3(needsCode ? { ...loginRecord(account), ...codeWanted(account) } : loginRecord(account));
  });

  server.post('/v3/user/login/mfa', async (request, reply) => {
    const { otp, ...credentials } = fields(request);
    const account = checkPassword(exchange, credentials);
    if (!takeCode(exchange, account, otp, 'login')) {
      throw new Refusal(400, 'err_invalid_otp', {
        en: "That code doesn't match. Check the latest message.",
        id: 'Kode belum cocok. Cek pesan terbaru.',
      });
    }
    renewToken(reply, exchange.openSession(account, deviceOf(request)));
    return v3(loginRecord(account));
  });

  server.post('/v3/user/mfa/otp/send', async (request) => {
    const { account, provisional } = signedIn(exchange, request, true);
    const { channel } = request.query as { channel?: Account['channel'] };
    if (channel) account.channel = channel;
    sendCode(exchange, account, provisional ? 'login' : 'confirm');
    return v3({});
  });

  server.get('/v3/user/me', async (request) => v3({ user: userRecord(signedIn(exchange, request).account) }));

  server.put('/v1/users/update', async (request) => {
    const { account } = signedIn(exchange, request);
    const { preference_language } = (request.body as { payload: Partial<Account> }).payload;
    Object.assign(account, { preference_language });
    return v2({});
  });
}

function checkPassword(exchange: Exchange, { email, password }: Record<string, unknown>): Account {
  const account = exchange.account(email);
  if (account && account.password === password) return account;
  throw new Refusal(401, 'err_wrong_credentials', {
    en: "That email or password doesn't match.",
    id: 'Email atau kata sandi belum cocok.',
  });
}

const codeWanted = (account: Account) => {
  const destination = codeDestination(account);
  return {
    need_otp: true,
    ...destination,
    otp: { required: true, ...destination },
    authenticator: { required: false },
  };
};
