import type { FastifyInstance } from 'fastify';
import type { Exchange } from '../exchange.ts';

/** The public clock, who tells everybody their own address, and who answers an empty 204 when the internet is there. */
export function worldTime(server: FastifyInstance, exchange: Exchange) {
  server.get('/time/api/ip', async () => ({
    datetime: new Date(exchange.clock.now() + exchange.clockAheadMinutes * 60_000).toISOString(),
  }));
  server.get('/ip', async () => ({ ip: '203.0.113.7' }));
  server.get('/generate_204', async (_request, reply) => reply.code(204).send());
}
