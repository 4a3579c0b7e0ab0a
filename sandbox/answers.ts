import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Account, Exchange, Session } from './exchange.ts';

/** A refusal in the form that the app acts on: a fixed code, and a text in both languages for the customer. */
export class Refusal extends Error {
  status: number;
  body: Record<string, unknown>;

  constructor(
    status: number,
    code: string,
    text: { en: string; id: string },
    more: { type?: string; payload?: unknown; data?: unknown; message?: string } = {},
  ) {
    super(code);
    this.status = status;
    this.body = {
      code,
      message: more.message ?? text.en,
      error: { code, type: more.type ?? code, message: text },
      payload: more.payload,
      data: more.data,
    };
  }
}

/** Version 3 answers with `data`; versions 1 and 2 with `payload`. */
export const v3 = (data: unknown) => ({ data });
export const v2 = (payload: unknown) => ({ payload });

/** Version 3 wraps the body's fields in `payload`; versions 1 and 2 send them bare. */
export const fields = (request: FastifyRequest): Record<string, unknown> =>
  request.url.includes('/v3/') ? payload(request) : ((request.body ?? {}) as Record<string, unknown>);

/** Some older requests wrap their fields as well. */
export const payload = (request: FastifyRequest): Record<string, unknown> =>
  (request.body as { payload?: Record<string, unknown> } | null)?.payload ?? {};

/** The language that a request asks for, where its answer holds texts of one language only. */
export const languageOf = (request: FastifyRequest): 'en' | 'id' =>
  request.headers['accept-language']?.startsWith('id') ? 'id' : 'en';

export const tokenOf = (request: FastifyRequest) => (request.headers.authorization ?? '').replace(/^Bearer /, '');
export const deviceOf = (request: FastifyRequest) => String(request.headers['x-dovra-device-id'] ?? '');

/** The signed-in customer of a request; an unknown token is refused as the exchange does, which locks the app. */
export function signedIn(exchange: Exchange, request: FastifyRequest, allowProvisional = false): Session {
  const session = exchange.sessions.get(tokenOf(request));
  if (!session || (session.provisional && !allowProvisional)) {
    throw new Refusal(
      401,
      'err_unauthorized',
      { en: 'Please log in again.', id: 'Silakan masuk lagi.' },
      { message: 'invalid permission' },
    );
  }
  return session;
}

/** The signed-in customer of a request that moves money, which only those with a verified identity may send. */
export function verified(exchange: Exchange, request: FastifyRequest): Account {
  const { account } = signedIn(exchange, request);
  if (account.kyc.status === 'approved') return account;
  throw new Refusal(403, 'err_need_kyc', { en: 'Verify your identity first.', id: 'Verifikasi identitas kamu dulu.' });
}

/** The token travels in a header of any answer; the app takes over whatever it finds there. */
export const renewToken = (reply: FastifyReply, token: string) => reply.header('authorization', `Bearer ${token}`);
