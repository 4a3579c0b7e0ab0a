import { createHmac } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { Refusal } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';

type SignedBody = {
  api_key?: string;
  method: string;
  params: Record<string, unknown>;
  request_id: string;
  signature: string | null;
  timestamp: number;
};

const refuse = () =>
  new Refusal(
    401,
    'err_invalid_key',
    { en: 'Please log in again.', id: 'Silakan masuk lagi.' },
    { message: 'invalid API key' },
  );

/** The customer whose key has signed a Pro request. */
export function proCustomer(exchange: Exchange, request: FastifyRequest): Account {
  const { api_key, method, params, request_id, signature, timestamp } = request.body as SignedBody;
  const account = [...exchange.accounts.values()].find(({ pro }) => pro && pro.apiKey === api_key);
  if (!account?.pro) throw refuse();
  const pairs = Object.entries(params)
    .filter(([, value]) => value !== null)
    .sort(([one], [other]) => (one < other ? -1 : 1))
    .map(
      ([name, value]) => name + (typeof value === 'object' ? JSON.stringify(value).replace(/[^\w\s-]/g, '') : value),
    );
  const text = `${request_id}${timestamp}${method}${api_key}${pairs.join('')}`;
  if (signatureOf(text, account.pro.secret) !== signature) throw refuse();
  return account;
}

const signatureOf = (text: string, key: string) => createHmac('sha256', key).update(text).digest('hex');

/** The customer whose key has signed a request about futures, where the signed text travels as it is. */
export function futuresCustomer(exchange: Exchange, request: FastifyRequest): Account {
  const { key_id, params, signature } = request.body as { key_id: string; params: string; signature: string };
  const account = [...exchange.accounts.values()].find(({ pro }) => pro && pro.futuresId === key_id);
  if (!account?.pro || signatureOf(params, account.pro.futuresKey) !== signature) throw refuse();
  return account;
}
