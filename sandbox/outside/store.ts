import type { FastifyInstance } from 'fastify';
import type { Exchange } from '../exchange.ts';

/** Stands in for the store that phones get the app from. */
export function store(server: FastifyInstance, exchange: Exchange) {
  server.get('/store', async () => ({ hasNewVersion: exchange.switches.hasNewVersion }));
}
