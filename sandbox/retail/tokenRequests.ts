/*
 * Notes the names of tokens that signed-in customers would like to see, together with their e-mail
 * address.
 */
import type { FastifyInstance } from 'fastify';
import { fields, Refusal, signedIn, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

/** Customers ask for tokens that are not listed. */
export function tokenRequests(server: FastifyInstance, exchange: Exchange) {
  server.post('/v3/transaction/market/proposal', async (request) => {
    const { email } = signedIn(exchange, request).account;
    // A missing name and one of nothing but spaces both end up empty and are refused below.
    const token_name = String(fields(request).token_name ?? '').trim();
    if (!token_name) {
      throw new Refusal(400, 'err_token_name', { en: 'Type the name of a token.', id: 'Ketik nama tokennya.' });
    }
    exchange.tokenRequests.push({ email, token_name });
    return v3({});
  });
}
