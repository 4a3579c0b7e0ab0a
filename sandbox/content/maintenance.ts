import type { FastifyInstance } from 'fastify';
import type { Exchange } from '../exchange.ts';

/** What is in maintenance; a test or a developer sets the keys under /sandbox/maintenance. */
export function maintenanceModes(server: FastifyInstance, exchange: Exchange) {
  server.get('/maintenance-modes', async (request) => {
    const { key, key_contains: part } = request.query as { key?: string; key_contains?: string };
    return exchange.maintenance
      .filter((mode) => (part ? mode.includes(part) : mode === key))
      .map((mode) => ({ key: mode, active: true }));
  });
}
