/*
 * Answers each search with two made-up links that lead to the pages of strangers, and shows them
 * in the same page frame.
 */
import type { FastifyInstance } from 'fastify';
import { strangersAddress, strangersPage } from './pages.ts';

const marks: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
/**
 * strangersPage puts its title and content into the HTML as they are, so the words searched for
 * must be escaped before: a<b becomes a&lt;b.
 */
const escaped = (text: string) => text.replace(/[&<>"]/g, (mark) => marks[mark]!);

/** Stands in for a search engine: whatever somebody looks for, there are pages about it. */
export function search(server: FastifyInstance) {
  server.get('/search', async (request, reply) => {
    const { q = '' } = request.query as { q?: string };
    const found = ['guide-to', 'news-of'].map((title) => {
      // Encoded, the query stays one piece of the path: "a/b" gives guide-to-a%2Fb.
      const address = strangersAddress(request, `${title}-${encodeURIComponent(q)}`);
      return `<a href="${address}">${title.replace('-', ' ')} ${escaped(q)}</a>`;
    });
    return reply.type('text/html; charset=utf-8').send(strangersPage(`Search: ${escaped(q)}`, found.join('')));
  });
}
