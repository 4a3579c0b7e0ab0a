import type { FastifyInstance } from 'fastify';
import { signedIn, v2, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

/** How far a customer's identity verification has come. */
export function kyc(server: FastifyInstance, exchange: Exchange) {
  server.get('/v1/kyc', async (request) => {
    const { status, reason, data } = signedIn(exchange, request).account.kyc;
    // The name has another name here than in the customer's own record.
    return v2(status ? { kyc_data: { ...data, fullname: data?.full_name }, status, reason } : null);
  });
  server.get('/v2/kyc/need-update', async (request) =>
    v2(signedIn(exchange, request).account.reverification ?? { status: 'up_to_date' }),
  );
  server.get('/v3/user/kyc-futures/detail', async (request) => {
    const { kyc, futuresKyc } = signedIn(exchange, request).account;
    return v3({ kyc_data: kyc.data, kyc_futures: futuresKyc ?? null });
  });
}
