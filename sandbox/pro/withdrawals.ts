import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { sendCode } from '../codes.ts';
import type { Account, Exchange } from '../exchange.ts';
import { type Codes, isProven, levelOf } from './proofs.ts';
import { proCustomer } from './signed.ts';

type Params = Codes & { withdrawal_id?: string; channel?: Account['channel'] };

const paramsOf = (request: FastifyRequest) => (request.body as { params: Params }).params;

/** Withdrawals: none happens without codes. */
export function proWithdrawals(server: FastifyInstance, exchange: Exchange) {
  const answer = (data: object) => ({ data, timestamp: exchange.clock.now() });
  const waiting = new Map<string, Account>();

  server.post('/v1/private/create-withdrawal', async (request) => {
    const account = proCustomer(exchange, request);
    const withdrawal_id = randomUUID();
    waiting.set(withdrawal_id, account);
    isProven(exchange, account, {});
    return answer({ withdrawal_id, verification_level: levelOf(account) });
  });
  server.post('/v1/fe-api/confirm-withdrawal', async (request) => {
    const account = proCustomer(exchange, request);
    const { withdrawal_id = '', ...codes } = paramsOf(request);
    if (waiting.get(withdrawal_id) !== account || !isProven(exchange, account, codes)) {
      return answer({ withdrawal_id, verification_level: levelOf(account) });
    }
    waiting.delete(withdrawal_id);
    return answer({ withdrawal_id, status: 'processing' });
  });
  server.post('/v1/fe-api/resend-otp', async (request) => {
    const account = proCustomer(exchange, request);
    account.channel = paramsOf(request).channel ?? account.channel;
    sendCode(exchange, account);
    return answer({});
  });
}
