/*
 * Plays the two parts of Google that the app uses: a page that posts the chosen account to the
 * window that opened it, and Drive routes that list, read, write and delete text files. The page's
 * access token contains the email, and the Drive routes get the owner back out of it, so no
 * sessions are kept. Files of all owners lie in the one `googleFiles` list of the exchange.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { type Exchange, googleAccounts } from '../exchange.ts';

/** Google refuses in a form of its own. */
const refuse = (statusCode: number, reason: string) =>
  Object.assign(new Error(reason), { statusCode, google: { error: { code: statusCode, errors: [{ reason }] } } });

/**
 * The JSON sits in an attribute with single quotes, so its own double quotes do no harm, but a
 * session must not contain an apostrophe.
 */
const choice = (session: object, label: string) =>
  `<button onclick='opener.postMessage(${JSON.stringify(session)}, "*")'>${label}</button>`;

/** Stands in for Google: a choice of accounts, in a window of its own, and the hidden folder that each has for the app. */
export function google(server: FastifyInstance, { googleFiles }: Exchange) {
  // The last button posts an empty object: no email and no token means that access was denied.
  server.get('/google/choose', async (_request, reply) =>
    reply
      .type('text/html')
      .send(`<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Google</title>
<style>body{font:16px sans-serif;margin:24px}button{display:block;width:100%;margin:12px 0;padding:14px;font:inherit;text-align:left}</style>
<h1>Choose an account</h1>
${googleAccounts.map((email) => choice({ email, accessToken: `google ${email}` }, email)).join('\n')}
${choice({}, 'Don’t allow access to Drive')}`),
  );

  const ownerOf = ({ headers }: FastifyRequest) => {
    const email = String(headers.authorization).replace('Bearer google ', '');
    if (!googleAccounts.includes(email)) throw refuse(401, 'authError');
    return email;
  };
  // Somebody else's file is answered like one that doesn't exist, with 404.
  const find = (request: FastifyRequest) => {
    const { id } = request.params as { id: string };
    const file = googleFiles.find((known) => known.id === id && known.owner === ownerOf(request));
    if (!file) throw refuse(404, 'notFound');
    return file;
  };

  // Fastify keeps what is set inside `register` to this scope, so the error form and the parser
  // below don't reach other routes.
  server.register(async (scope) => {
    scope.setErrorHandler((error, _request, reply) => {
      const { statusCode = 500, google } = error as { statusCode?: number; google?: object };
      return reply.code(statusCode).send(google ?? { error: { errors: [{ reason: 'backendError' }] } });
    });
    // Fastify refuses content types it has no parser for; this one hands the body on as text, for
    // `partsOf` to cut up.
    scope.addContentTypeParser('multipart/related', { parseAs: 'string' }, (_request, body, done) => done(null, body));

    scope.get('/google/drive/v3/files', async (request) => {
      const owner = ownerOf(request);
      // The pattern steps over escaped characters, so a quote inside the name doesn't end it, and
      // the next line removes the backslashes: it\'s becomes it's.
      const [, name] = /name = '((?:\\.|[^'])*)'/.exec((request.query as { q: string }).q) ?? [];
      const wanted = name?.replace(/\\(.)/g, '$1');
      const own = googleFiles.filter((file) => file.owner === owner && file.name === wanted);
      // New files are pushed at the end, so turning the list round puts the latest created first.
      return { files: own.toReversed().map(({ id }) => ({ id })) };
    });
    scope.get('/google/drive/v3/files/:id', async (request, reply) =>
      reply.type('text/plain').send(find(request).text),
    );
    scope.delete('/google/drive/v3/files/:id', async (request, reply) => {
      // `find` throws before `splice` runs, so the index is never -1, which would remove the last
      // file instead.
      googleFiles.splice(googleFiles.indexOf(find(request)), 1);
      return reply.code(204).send();
    });

    /** Two parts: what the file is called, and what is in it. */
    const partsOf = (body: unknown) => {
      // The first line is the border. Splitting by it gives an empty start, the two parts and the
      // closing dashes, and `slice(1, 3)` keeps the parts. In each, the content begins 4
      // characters after the start of the blank line's "\r\n\r\n" and ends before the "\r\n" that
      // precedes the next border.
      const border = String(body).split('\r\n')[0]!;
      const parts = String(body).split(border).slice(1, 3);
      const [about, text] = parts.map((part) => part.slice(part.indexOf('\r\n\r\n') + 4, -2));
      return { name: (JSON.parse(about!) as { name: string }).name, text: text! };
    };
    scope.post('/google/upload/drive/v3/files', async (request) => {
      const file = { id: randomUUID(), owner: ownerOf(request), ...partsOf(request.body) };
      googleFiles.push(file);
      return { id: file.id, name: file.name };
    });
    scope.patch('/google/upload/drive/v3/files/:id', async (request) => {
      // Changes the kept file in place: name and text are replaced, while id, owner and place in
      // the list stay.
      const { id, name } = Object.assign(find(request), partsOf(request.body));
      return { id, name };
    });
  });
}
