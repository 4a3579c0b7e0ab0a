import type { FastifyInstance } from 'fastify';
import type { Exchange } from '../exchange.ts';
import { proCustomer } from './signed.ts';

/** What Pro offers right now; a test or a developer changes it under /sandbox/pro-status. */
export function proStatus(server: FastifyInstance, exchange: Exchange) {
  const answer = () => ({ data: exchange.proStatus, timestamp: exchange.clock.now() });
  server.get('/v1/public/exchange-status', async () => answer());
  server.post('/v1/fe-api/exchange-status', async (request) => {
    proCustomer(exchange, request);
    return answer();
  });
}
