import { randomBytes } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { Refusal, signedIn } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { proCustomer } from './signed.ts';

/** The keys by which a customer is logged in to Pro, given for the retail token. */
export function proSession(server: FastifyInstance, exchange: Exchange) {
  server.post('/v1/fe-api/login', async (request) => {
    const session = signedIn(exchange, request);
    const { token } = (request.body as { params: { token: string } }).params;
    if (exchange.sessions.get(token) !== session) {
      throw new Refusal(400, 'err_invalid_token', { en: 'Please try again.', id: 'Coba lagi, ya.' });
    }
    session.account.pro ??= { apiKey: newKey(), secret: newKey(), futuresId: newKey(), futuresKey: newKey() };
    const { apiKey, secret, futuresId, futuresKey } = session.account.pro;
    const data = { access_token: apiKey, secret, nex_key_id: futuresId, nex_private_key_base64: futuresKey };
    return { data, timestamp: exchange.clock.now() };
  });
  server.post('/v1/fe-api/logout', async (request) => {
    proCustomer(exchange, request).pro = undefined;
    return { data: {}, timestamp: exchange.clock.now() };
  });
}

const newKey = () => randomBytes(32).toString('base64');
