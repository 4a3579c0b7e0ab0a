import type { FastifyInstance, FastifyRequest } from 'fastify';

/** Stands in for the exchange's own web site: every address below it is a page that says what it was asked for. */
export function pages(server: FastifyInstance) {
  server.get('/*', async (request, reply) => {
    const { '*': path } = request.params as { '*': string };
    // Many real pages refuse to be shown inside another one.
    if (path.endsWith('not-in-a-frame')) reply.header('x-frame-options', 'DENY');
    return reply.type('text/html; charset=utf-8').send(page(titleOf(path), path));
  });
}

/** Pages of others, such as news and block explorers. They stand under a host name of their own, as strangers do. */
export function strangers(server: FastifyInstance) {
  server.get('/*', async (request, reply) => {
    const { '*': path } = request.params as { '*': string };
    return reply.type('text/html; charset=utf-8').send(strangersPage(titleOf(path)));
  });
}
export const strangersAddress = (request: FastifyRequest, path: string) =>
  `http://localhost:${request.port}/strangers/${path}`;

const titleOf = (path: string) => {
  const words = (path.split('/').at(-1) || 'Dovra').replace(/[^\w]+/g, ' ');
  return words[0]!.toUpperCase() + words.slice(1);
};

const head = (title: string) => `<!doctype html>
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  body { margin: 0; padding: 24px 16px; font: 15px/1.6 system-ui; color: #14162b }
  h1 { font-size: 24px; line-height: 1.3 }
  a { display: block; padding: 12px 0; border-top: 1px solid #e4e2dd; color: #3043bc }
</style>
<h1>${title}</h1>`;

export const strangersPage = (title: string, more = '') => `${head(title)}
<p>A page that is not the exchange's own.</p>
${more}`;

const page = (title: string, path: string) => `${head(title)}
<p>A page of the exchange's web site. The sandbox has only its address: ${encodeURI(path)}</p>
<a href="/site/en/faq/fees">Another page</a>
<a href="/site/en/not-in-a-frame">A page that refuses frames</a>
<a href="dovra://market/BTC">Bitcoin in the app</a>
<a id="register-button" href="dovra://trading-competition/42/spring-cup">Join the Spring Cup</a>`;
