/*
 * Runs one Fastify server around one Exchange object, which the hooks and the services share. A
 * request first passes the clock and log hooks; then a preHandler looks for a plan that fits it
 * and may delay, alter, refuse or cut it before its route runs. Controls under /sandbox, the
 * services and the dapp pages answer by route. What none of them takes falls to the not-found
 * handler, which serves the built app or a JSON 404. Closing the server also closes the exchange's
 * web3 part.
 */
import { createReadStream, existsSync, statSync } from 'node:fs';
import path from 'node:path';
import cors from '@fastify/cors';
import websocket from '@fastify/websocket';
import Fastify, { type FastifyRequest } from 'fastify';
import { Refusal, renewToken, tokenOf, v3 } from './answers.ts';
import { controls } from './controls.ts';
import { dappPages } from './dapps/dapps.ts';
import { Exchange } from './exchange.ts';
import { requireCode } from './rules/codes.ts';
import { services } from './services.ts';

export type Sandbox = { url: string; exchange: Exchange; close: () => Promise<void> };

/** Starts an exchange of its own on the loopback address; `appFolder` is a built app that it also serves. */
export async function startSandbox({
  port = 0,
  appFolder,
  coins,
}: {
  port?: number;
  appFolder?: string;
  /** How many currencies there are; more than usual make long lists. */
  coins?: number;
} = {}): Promise<Sandbox> {
  const exchange = new Exchange({ coins });
  // Fastify takes bodies of 1 MiB by default, here 30 MiB. Without forceCloseConnections, a
  // connection that a client keeps open could hold up close().
  const server = Fastify({ bodyLimit: 30 * 1024 * 1024, forceCloseConnections: true });
  // Scripts of another origin can read only the response headers exposed here, apart from a few
  // basic ones.
  await server.register(cors, {
    origin: true,
    exposedHeaders: ['authorization', 'date', 'x-dovra-etag'],
    methods: ['GET', 'HEAD', 'POST', 'PUT', 'PATCH', 'DELETE'],
  });
  await server.register(websocket);
  server.addHook('onClose', async () => exchange.web3.close());

  server.addHook('onRequest', async () => exchange.clock.catchUp());

  // Requests whose route does its work but whose answer is cut off in onSend. A plan with drop
  // differs: there the route never runs.
  const lost = new WeakSet<FastifyRequest>();
  server.addHook('onSend', async (request, reply, payload) => {
    reply.header('date', new Date(exchange.clock.now()).toUTCString());
    if (lost.has(request)) cutLine(request);
    return payload;
  });

  server.addHook('onRequest', async (request, reply) => {
    if (request.url.startsWith('/sandbox/') || request.method === 'OPTIONS') return;
    // Answers that never arrive are in the log as well.
    reply.raw.once('close', () => {
      exchange.log.push({
        time: exchange.clock.text(),
        method: request.method,
        url: request.url,
        email: exchange.sessions.get(tokenOf(request))?.account.email,
        status: reply.statusCode,
        ms: Math.round(reply.elapsedTime),
      });
      if (exchange.log.length > 2000) exchange.log.shift();
    });
  });

  // A preHandler runs once the body is parsed, which requireCode needs. The first plan in the list
  // that fits wins, and calls to /sandbox/ neither meet a plan nor use one up.
  server.addHook('preHandler', async (request, reply) => {
    const session = exchange.sessions.get(tokenOf(request));
    const plan = exchange.plans.find(
      (p) =>
        (p.isWhole ? request.url.endsWith(p.url) : request.url.includes(p.url)) &&
        (!p.method || p.method === request.method) &&
        (!p.email || p.email === session?.account.email) &&
        !request.url.startsWith('/sandbox/'),
    );
    if (!plan) return;
    // An answer that still asks for a code leaves `times` as it is, so the plan waits for the
    // request that satisfies requireCode. Without a session the challenge is passed over.
    if (plan.challenge && session) {
      const wanted = requireCode(exchange, session.account, request.body as object, plan.challenge);
      if (wanted) return reply.send(v3(wanted));
    }
    // Counted before the delay, so that requests which come meanwhile don't share the same turn:
    // with `times` at 2, the first request leaves 1 and the second removes the plan.
    plan.times -= 1;
    if (plan.times <= 0) exchange.plans.splice(exchange.plans.indexOf(plan), 1);
    if (plan.delay) await new Promise((resolve) => setTimeout(resolve, plan.delay));
    if (plan.headers) reply.headers(plan.headers);
    if (plan.renewToken && session) {
      const token = exchange.renewSession(tokenOf(request));
      renewToken(reply, token);
      // Whatever reads the header after this, the route included, gets the new token instead of
      // the one the client sent.
      request.headers.authorization = `Bearer ${token}`;
    }
    if (plan.drop) {
      // Tells Fastify that the answer is out of its hands: it then neither runs the route nor
      // sends anything itself.
      reply.hijack();
      return cutLine(request);
    }
    if (plan.loseAnswer) lost.add(request);
    // Without a status the route runs as usual, after the plan's delay and with its headers on the
    // answer.
    if (plan.status) return reply.code(plan.status).send(plan.body ?? {});
  });

  server.setErrorHandler((error, _request, reply) => {
    if (error instanceof Refusal) return reply.code(error.status).send(error.body);
    // Fastify's own errors bring a statusCode, such as 413 for too large a body; an error that has
    // none counts as 500 and is printed.
    const { statusCode = 500, message } = error as { statusCode?: number; message: string };
    if (statusCode >= 500) console.error(error);
    return reply.code(statusCode).send({
      code: 'err_internal',
      message,
      error: { code: 'err_internal', type: 'internal', message: { en: message, id: message } },
    });
  });

  await server.register(async (scope) => controls(scope, exchange), { prefix: '/sandbox' });
  for (const [prefix, features] of Object.entries(services)) {
    await server.register(
      async (scope) => {
        for (const feature of features) feature(scope, exchange);
      },
      { prefix },
    );
  }

  await server.register(async (scope) => dappPages(scope));

  server.setNotFoundHandler((request, reply) => {
    // The app has pages below "/pro/" too, and only a browser that opens one asks for a page.
    const isPage = request.headers.accept?.includes('text/html');
    // The added slash keeps an address like /products from counting as part of /pro.
    const isService = !isPage && Object.keys(services).some((prefix) => request.url.startsWith(`${prefix}/`));
    if (!appFolder || isService || !['GET', 'HEAD'].includes(request.method)) {
      return reply
        .code(404)
        .send({ code: 'err_not_found', message: `The sandbox does not know ${request.method} ${request.url}` });
    }
    const asked = path.join(appFolder, decodeURIComponent(request.url.split('?')[0]!));
    const isFile = asked.startsWith(appFolder) && existsSync(asked) && statSync(asked).isFile();
    // A missing chunk must fail as one; every other address belongs to the app's own router.
    if (!isFile && path.extname(asked) === '.js') return reply.code(404).send();
    // An address such as /market/BTC is no file, so it gets index.html, and the media type is
    // taken from that name, not from the address.
    const file = isFile ? asked : path.join(appFolder, 'index.html');
    return reply.type(mediaTypes[path.extname(file)] ?? 'application/octet-stream').send(createReadStream(file));
  });

  await server.listen({ port, host: '127.0.0.1' });
  // With port 0 the system picks a free port, which is known only once the server listens.
  const address = server.server.address();
  const actualPort = typeof address === 'object' && address ? address.port : port;
  return { url: `http://127.0.0.1:${actualPort}`, exchange, close: () => server.close() };
}

/**
 * No answer, but a scrap of one: a browser that gets nothing at all sends the request once more by itself, and the trouble
 * goes unseen.
 */
const cutLine = (request: FastifyRequest) => request.raw.socket.end('-');

const mediaTypes: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};
