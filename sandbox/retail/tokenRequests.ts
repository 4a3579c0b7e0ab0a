import type { FastifyInstance } from 'fastify';
import { fields, Refusal, signedIn, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

/** Customers ask for tokens that are not listed. */
export function tokenRequests(server: FastifyInstance, exchange: Exchange) {
  server.post('/v3/transaction/market/proposal', async (request) => {
    signedIn(exchange, request);
    if (!String(fields(request).token_name ?? '').trim()) {
      throw new Refusal(400, 'err_token_name', { en: 'Type the name of a token.', id: 'Ketik nama tokennya.' });
    }
    return v3({});
  });
}
