import { createHmac } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { Refusal } from '../answers.ts';
import type { Account, Exchange, ProKeys } from '../exchange.ts';

/** What is signed in the name of a customer of Pro; streams carry it as well. */
export type Signed = {
  api_key?: string;
  method: string;
  params?: Record<string, unknown>;
  request_id: string;
  signature: string | null;
  timestamp: number;
};
/** The same for futures, where the signed text travels as it is. */
export type SignedText = { key_id: string; params: string; signature: string };

const NEAR_MS = 30_000;

const refuse = (message = 'invalid API key') =>
  new Refusal(401, 'err_invalid_key', { en: 'Please log in again.', id: 'Silakan masuk lagi.' }, { message });

const signatureOf = (text: string, key: string) => createHmac('sha256', key).update(text).digest('hex');

/** The customer who has a key. */
function ownerOf(exchange: Exchange, fits: (keys: ProKeys) => boolean): { account: Account; keys: ProKeys } {
  for (const account of exchange.accounts.values()) {
    const keys = account.pro?.find(fits);
    if (keys) return { account, keys };
  }
  throw refuse();
}

/** A request counts once, and only while it is fresh: whoever has overheard one can't send it again. */
function useOnce(exchange: Exchange, id: string, timestamp: number): void {
  if (!exchange.clock.isNear(timestamp, NEAR_MS)) throw refuse('invalid timestamp');
  if (exchange.usedRequests.has(id)) throw refuse('request id was used');
  exchange.usedRequests.add(id);
}

/** The customer who has signed something. */
export function whoSigned(exchange: Exchange, signed: Signed): Account {
  const { api_key, method, params = {}, request_id, signature, timestamp } = signed;
  const { account, keys } = ownerOf(exchange, ({ apiKey }) => apiKey === api_key);
  const pairs = Object.entries(params)
    .filter(([, value]) => value !== null)
    .sort(([one], [other]) => (one < other ? -1 : 1))
    .map(
      ([name, value]) => name + (typeof value === 'object' ? JSON.stringify(value).replace(/[^\w\s-]/g, '') : value),
    );
  const text = `${request_id}${timestamp}${method}${api_key}${pairs.join('')}`;
  if (signatureOf(text, keys.secret) !== signature) throw refuse();
  useOnce(exchange, request_id, timestamp);
  return account;
}

export function whoSignedText(exchange: Exchange, { key_id, params, signature }: SignedText): Account {
  const { account, keys } = ownerOf(exchange, ({ futuresId }) => futuresId === key_id);
  if (signatureOf(params, keys.futuresKey) !== signature) throw refuse();
  const { request_id, timestamp } = JSON.parse(params) as { request_id: string; timestamp: number };
  useOnce(exchange, request_id, timestamp);
  return account;
}

export const proCustomer = (exchange: Exchange, request: FastifyRequest): Account =>
  whoSigned(exchange, request.body as Signed);
export const futuresCustomer = (exchange: Exchange, request: FastifyRequest): Account =>
  whoSignedText(exchange, request.body as SignedText);
