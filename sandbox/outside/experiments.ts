import type { FastifyInstance } from 'fastify';
import type { Exchange } from '../exchange.ts';

/** Stands in for the service that decides which customers see what. */
export function experiments(server: FastifyInstance, exchange: Exchange) {
  server.get('/experiments', async () =>
    Object.fromEntries(
      Object.entries(exchange.experiments).map(([name, variant]) => [
        name,
        typeof variant === 'string' ? { value: variant } : variant,
      ]),
    ),
  );
}
