import { randomBytes } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { Refusal, signedIn } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { proCustomer, type Signed } from './signed.ts';

/** The keys by which a customer is logged in to Pro on a device, given for the retail token. */
export function proSession(server: FastifyInstance, exchange: Exchange) {
  server.post('/v1/fe-api/login', async (request) => {
    const { account, deviceId } = signedIn(exchange, request);
    const { token } = (request.body as { params: { token: string } }).params;
    if (exchange.sessions.get(token)?.account !== account) {
      throw new Refusal(400, 'err_invalid_token', { en: 'Please try again.', id: 'Coba lagi, ya.' });
    }
    const keys = { deviceId, apiKey: newKey(), secret: newKey(), futuresId: newKey(), futuresKey: newKey() };
    // Those that the device had before are worth nothing any more.
    account.pro = [...(account.pro ?? []).filter((known) => known.deviceId !== deviceId), keys];
    const { apiKey, secret, futuresId, futuresKey } = keys;
    const data = { access_token: apiKey, secret, nex_key_id: futuresId, nex_private_key_base64: futuresKey };
    return { data, timestamp: exchange.clock.now() };
  });
  server.post('/v1/fe-api/logout', async (request) => {
    const account = proCustomer(exchange, request);
    const { api_key } = request.body as Signed;
    account.pro = account.pro?.filter(({ apiKey }) => apiKey !== api_key);
    return { data: {}, timestamp: exchange.clock.now() };
  });
}

const newKey = () => randomBytes(32).toString('base64');
