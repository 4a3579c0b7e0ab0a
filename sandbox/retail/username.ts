/*
 * Shows customers their own username, finds the holder of another one and lets customers choose a
 * new one. There is no separate index: holderOf walks through all accounts, so the name on the
 * account is the only record.
 */
import type { FastifyInstance } from 'fastify';
import { Refusal, signedIn, v2 } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';

const ALLOWED = /^@[a-z0-9]{3,15}$/;

/** The names by which customers find each other. */
export function username(server: FastifyInstance, exchange: Exchange) {
  const holderOf = (name: unknown): Account | undefined =>
    [...exchange.accounts.values()].find((account) => account.username.username === name);

  server.get('/v2/tag/me', async (request) => {
    const { kyc, username } = signedIn(exchange, request).account;
    return v2({ fullname: kyc.data?.full_name, ...username });
  });

  server.get('/v2/tag', async (request) => {
    signedIn(exchange, request);
    const holder = holderOf((request.query as { username?: string }).username?.toLowerCase());
    if (!holder) {
      throw new Refusal(404, 'err_username_not_found', {
        en: 'Nobody on Dovra has this username.',
        id: 'Username ini tidak ada di Dovra.',
      });
    }
    return v2({ username: holder.username.username, fullname: holder.kyc.data?.full_name ?? '' });
  });

  server.patch('/v2/tag', async (request) => {
    const { account } = signedIn(exchange, request);
    // A missing name becomes an empty one, which the pattern refuses.
    const wanted = (request.body as { payload?: { username?: string } }).payload?.username ?? '';
    if (!ALLOWED.test(wanted)) {
      throw new Refusal(400, 'err_username_invalid', {
        en: 'Use 3 to 15 lowercase letters and numbers.',
        id: 'Pakai 3 sampai 15 huruf kecil dan angka.',
      });
    }
    const holder = holderOf(wanted);
    // Sending one's own present name again is allowed. No await stands between this check and the
    // assignment, so no other request in this process can take the name in the meantime.
    if (holder && holder !== account) {
      throw new Refusal(409, 'err_username_taken', {
        en: `${wanted} is already taken. Try another one.`,
        id: `${wanted} sudah dipakai. Coba yang lain.`,
      });
    }
    account.username = { username: wanted, version: 2 };
    return v2(account.username);
  });
}
