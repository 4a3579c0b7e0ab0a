import type { FastifyInstance } from 'fastify';
import type { Exchange } from '../exchange.ts';
import { proCustomer } from './signed.ts';

/** The keys by which a customer is logged in to Pro. */
export function proSession(server: FastifyInstance, exchange: Exchange) {
  server.post('/v1/fe-api/logout', async (request) => {
    proCustomer(exchange, request).pro = undefined;
    return { data: {}, timestamp: Date.now() };
  });
}
