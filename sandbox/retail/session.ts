/*
 * Logs customers in, renews their tokens, and shows or updates their record. Both log-in routes
 * check the password, ask missingProof which codes are still wanted, and open a session that is
 * marked as waiting if there are any. The app then repeats the log-in at the mfa route with the
 * codes.
 */
import type { FastifyInstance } from 'fastify';
import { deviceOf, fields, Refusal, renewToken, signedIn, v2, v3 } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { loginRecord, userRecord } from '../records.ts';
import { missingProof } from '../rules/codes.ts';

/** Log-in by e-mail, its code, and the customer's own record. */
export function session(server: FastifyInstance, exchange: Exchange) {
  server.post('/v3/user/login/email', async (request, reply) => {
    const account = checkPassword(exchange, fields(request));
    const deviceId = deviceOf(request);
    // What can take a code confirms a device that the customer has not used before.
    const isProtected = account.phone_number !== '' || account.authenticator.enabled;
    const isNew = !account.devices.some((device) => device.device_id === deviceId);
    // No code has been sent yet, so the empty proof makes missingProof name what it wants. A known
    // device, or an account with neither phone nor authenticator, skips this.
    const wanted = isProtected && isNew ? missingProof(exchange, account, {}, 'login') : undefined;
    renewToken(reply, exchange.openSession(account, deviceId, wanted !== undefined));
    return v3({ ...loginRecord(account), ...wanted });
  });

  server.post('/v3/user/login/mfa', async (request, reply) => {
    const { code, otp, ...credentials } = fields(request);
    // The password is checked again here, so this step doesn't depend on the first one having
    // taken place.
    const account = checkPassword(exchange, credentials);
    const wanted = missingProof(exchange, account, { code, otp }, 'login');
    renewToken(reply, exchange.openSession(account, deviceOf(request), wanted !== undefined));
    return v3({ ...loginRecord(account), ...wanted });
  });

  // The old token stays good: other requests may be on their way with it.
  server.post('/v3/user/token/refresh', async (request, reply) => {
    const { account, deviceId } = signedIn(exchange, request);
    renewToken(reply, exchange.openSession(account, deviceId));
    return v3({});
  });

  server.get('/v3/user/me', async (request) => v3({ user: userRecord(signedIn(exchange, request).account) }));

  server.put('/v1/users/update', async (request) => {
    const { account } = signedIn(exchange, request);
    // Picks out the language alone, so other account fields in the payload can't be changed this
    // way.
    const { preference_language } = (request.body as { payload: Partial<Account> }).payload;
    Object.assign(account, { preference_language });
    return v2({});
  });
}

/**
 * An unknown email and a wrong password get the same refusal, so the answer doesn't tell which
 * emails have an account.
 */
function checkPassword(exchange: Exchange, { email, password }: Record<string, unknown>): Account {
  const account = exchange.account(email);
  if (account && account.password === password) return account;
  throw new Refusal(401, 'err_wrong_credentials', {
    en: "That email or password doesn't match.",
    id: 'Email atau kata sandi belum cocok.',
  });
}
