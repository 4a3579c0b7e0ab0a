import type { FastifyInstance } from 'fastify';
import { signedIn, v2 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

/** How far a customer's identity verification has come. */
export function kyc(server: FastifyInstance, exchange: Exchange) {
  server.get('/v1/kyc', async (request) => {
    const { status, reason, data } = signedIn(exchange, request).account.kyc;
    return v2(status ? { kyc_data: data ?? {}, status, reason } : null);
  });
}
