import type { FastifyInstance } from 'fastify';

/** The public clock, and the address that answers an empty 204 whenever the internet is reachable. */
export function worldTime(server: FastifyInstance) {
  server.get('/time/api/ip', async () => ({ datetime: new Date().toISOString() }));
  server.get('/generate_204', async (_request, reply) => reply.code(204).send());
}
