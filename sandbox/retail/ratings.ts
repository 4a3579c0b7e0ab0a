import type { FastifyInstance } from 'fastify';
import { fields, signedIn, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

/** What customers think of the app; each is asked until they have answered. */
export function ratings(server: FastifyInstance, exchange: Exchange) {
  server.get('/v3/rating/check', async (request) => {
    const { email } = signedIn(exchange, request).account;
    return v3({ eligible: !exchange.ratings.some((rating) => rating.email === email) });
  });
  server.post('/v3/rating', async (request) => {
    exchange.ratings.push({ email: signedIn(exchange, request).account.email, ...fields(request) });
    return v3({});
  });
}
