/*
 * Shows and records which customer invited another, with the friend's username serving as the
 * referral code. The POST refuses a second code, then the customer's own, then an unknown one, and
 * writes to the account only after all three checks.
 */
import type { FastifyInstance } from 'fastify';
import { Refusal, signedIn, v2 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

/** Who invited a customer; it is said once. */
export function referrer(server: FastifyInstance, exchange: Exchange) {
  server.get('/v2/referral-v2/referrer', async (request) =>
    v2({ referrer_code: signedIn(exchange, request).account.referrer ?? '' }),
  );

  server.post('/v2/referral-v2/referrer', async (request) => {
    const { account } = signedIn(exchange, request);
    // A request without a body is treated as one without a code, instead of failing on the
    // destructuring.
    const { referrer_code } = (request.body ?? {}) as { referrer_code?: string };
    if (account.referrer) {
      throw new Refusal(409, 'err_referrer_exists', {
        en: "You've used a referral code already.",
        id: 'Kamu sudah pernah pakai kode referral.',
      });
    }
    // Has to come before the search, which runs over all accounts and would find the customer too.
    if (referrer_code === account.username.username) {
      throw new Refusal(400, 'err_referrer_self', {
        en: "You can't use your own referral code.",
        id: 'Kode referral sendiri tidak bisa dipakai.',
      });
    }
    // The code must match a username exactly, including upper and lower case.
    const friend = [...exchange.accounts.values()].find(({ username }) => username.username === referrer_code);
    if (!friend) {
      throw new Refusal(404, 'err_referrer_not_found', {
        en: "We couldn't find this referral code.",
        id: 'Kode referral ini tidak ditemukan.',
      });
    }
    account.referrer = friend.username.username;
    account.referred_at = exchange.clock.text();
    return v2({ referrer_code: account.referrer });
  });
}
