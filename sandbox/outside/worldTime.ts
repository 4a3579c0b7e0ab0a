import type { FastifyInstance } from 'fastify';
import type { Exchange } from '../exchange.ts';

/** The public clock, and the address that answers an empty 204 whenever the internet is reachable. */
export function worldTime(server: FastifyInstance, exchange: Exchange) {
  server.get('/time/api/ip', async () => ({
    datetime: new Date(Date.now() + exchange.clockAheadMinutes * 60_000).toISOString(),
  }));
  server.get('/generate_204', async (_request, reply) => reply.code(204).send());
}
