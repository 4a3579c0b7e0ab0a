import type { FastifyInstance } from 'fastify';
import { draw } from '../pictures/pictures.ts';
import { seedOf } from '../rules/market.ts';

/** Stands in for the service that knows the icons of all web sites. */
export function icons(server: FastifyInstance) {
  server.get('/icons/s2/favicons', async (request, reply) => {
    const { domain = '' } = request.query as { domain?: string };
    const name = domain.replace(/\W/g, '');
    return reply.type('image/svg+xml').send(draw(name, `hsl(${(seedOf(domain) >>> 0) % 360} 55% 42%)`));
  });
}
