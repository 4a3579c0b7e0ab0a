import type { FastifyInstance } from 'fastify';
import { v2 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { strangersAddress } from '../site/pages.ts';
import { pictureOf } from './catalogue.ts';

const ARTICLES = 24;
const labels = ['Latest', 'Indonesia'];
const headlines = [
  'naik setelah pekan yang tenang',
  'jadi pembicaraan di konferensi Jakarta',
  'dipakai makin banyak pedagang',
  'bersiap untuk pembaruan jaringan',
  'turun, analis minta investor tetap tenang',
];

/** News of others, gathered in feeds; each coin has feeds of its own. */
export function news(server: FastifyInstance, exchange: Exchange) {
  const feeds = (coin = 'all') => v2({ labels: labels.map((name) => ({ id: `${coin}-${name.toLowerCase()}`, name })) });
  server.get('/v1/rss/labels', async () => feeds());
  server.get('/v1/rss/labels/:code', async (request) =>
    feeds(exchange.coin((request.params as { code: string }).code).code.toLowerCase()),
  );

  server.get('/v1/rss/articles', async (request) => {
    const { feed_id = 'all-latest', limit = '10', page = '1' } = request.query as Record<string, string | undefined>;
    const own = exchange.coins.filter(({ code }) => code !== 'IDR' && feed_id.startsWith(`${code.toLowerCase()}-`));
    const coins = own.length ? own : exchange.coins.slice(1, 9);
    const first = (Number(page) - 1) * Number(limit);
    const articles = Array.from({ length: ARTICLES }, (_, place) => {
      const { code, name } = coins[place % coins.length]!;
      const id = `${feed_id}-${place + 1}`;
      return {
        id,
        title: `${name} ${headlines[place % headlines.length]}`,
        url: strangersAddress(request, `news/${id}`),
        // Some feeds bring no pictures.
        image: place % 4 === 3 ? '' : pictureOf(request, `covers/${id}`),
        updated_at: Math.floor(exchange.clock.now() / 1000) - place * 7900 - 600,
        publisher: { name: 'Kabar Kripto', icon_url: pictureOf(request, `coins/${code}`) },
      };
    });
    return v2({ articles: articles.slice(first, first + Number(limit)) });
  });
}
