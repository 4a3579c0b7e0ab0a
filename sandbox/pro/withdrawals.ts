import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { missingProof, sendCode } from '../codes.ts';
import type { Account, Exchange } from '../exchange.ts';
import { proCustomer } from './signed.ts';

type Params = { otp_code?: string; authenticator_code?: string; withdrawal_id?: string; channel?: Account['channel'] };

const paramsOf = (request: FastifyRequest) => (request.body as { params: Params }).params;

/** What the Pro area asks a customer for: a one-time code, the authenticator's, or both. */
const levelOf = ({ authenticator, mfa }: Account) => (mfa ? 'LEVEL3' : authenticator.enabled ? 'LEVEL2' : 'LEVEL1');

/** Withdrawals, and the addresses that they go to: nothing of it happens without codes. */
export function proWithdrawals(server: FastifyInstance, exchange: Exchange) {
  const answer = (data: object) => ({ data, timestamp: exchange.clock.now() });
  const waiting = new Map<string, Account>();
  /** A wrong code is answered by asking once more. */
  const isProven = (account: Account, { otp_code: otp, authenticator_code: code }: Params) => {
    try {
      return missingProof(exchange, account, { otp, code }) === undefined;
    } catch {
      return false;
    }
  };

  server.post('/v1/private/create-withdrawal', async (request) => {
    const account = proCustomer(exchange, request);
    const withdrawal_id = randomUUID();
    waiting.set(withdrawal_id, account);
    isProven(account, {});
    return answer({ withdrawal_id, verification_level: levelOf(account) });
  });
  server.post('/v1/fe-api/confirm-withdrawal', async (request) => {
    const account = proCustomer(exchange, request);
    const { withdrawal_id = '', ...codes } = paramsOf(request);
    if (waiting.get(withdrawal_id) !== account || !isProven(account, codes)) {
      return answer({ withdrawal_id, verification_level: levelOf(account) });
    }
    waiting.delete(withdrawal_id);
    return answer({ withdrawal_id, status: 'processing' });
  });
  server.post('/v1/fe-api/add-withdrawal-address', async (request) => {
    const account = proCustomer(exchange, request);
    return answer(isProven(account, paramsOf(request)) ? { id: 1 } : { verification_level: levelOf(account) });
  });
  server.post('/v1/fe-api/resend-otp', async (request) => {
    const account = proCustomer(exchange, request);
    account.channel = paramsOf(request).channel ?? account.channel;
    sendCode(exchange, account);
    return answer({});
  });
}
