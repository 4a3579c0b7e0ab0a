import type { FastifyInstance } from 'fastify';
import { deviceOf, signedIn, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

/** The devices that a customer has logged in on. */
export function devices(server: FastifyInstance, exchange: Exchange) {
  /** Takes the named device off the account, or else the one that asks; whoever uses it has to log in anew. */
  server.delete('/v3/user/device', async (request) => {
    const { account } = signedIn(exchange, request);
    const { deviceID = deviceOf(request) } = request.query as { deviceID?: string };
    account.devices = account.devices.filter(({ device_id }) => device_id !== deviceID);
    for (const [token, session] of exchange.sessions) {
      if (session.account === account && session.deviceId === deviceID) exchange.sessions.delete(token);
    }
    return v3({});
  });
}
