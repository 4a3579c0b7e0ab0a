import type { FastifyInstance } from 'fastify';
import { deviceOf, signedIn, tokenOf, v2, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

/** The devices that a customer has logged in on, and the username. */
export function devices(server: FastifyInstance, exchange: Exchange) {
  server.delete('/v3/user/device', async (request) => {
    const { account } = signedIn(exchange, request);
    account.devices = account.devices.filter(({ device_id }) => device_id !== deviceOf(request));
    exchange.sessions.delete(tokenOf(request));
    return v3({});
  });

  server.get('/v2/tag/me', async (request) => v2(signedIn(exchange, request).account.username));
}
