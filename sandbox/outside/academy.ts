import type { FastifyInstance } from 'fastify';
import type { Exchange } from '../exchange.ts';
import { pictureOf } from '../retail/catalogue.ts';

const titles = {
  en: ['What is', 'Five facts about', 'How to keep your', 'Who uses', 'The story of', 'Before you buy'],
  id: ['Apa itu', 'Lima fakta tentang', 'Cara menyimpan', 'Siapa yang memakai', 'Kisah di balik', 'Sebelum membeli'],
};

/** The academy's articles. Each coin has a category for each language. */
export function academy(server: FastifyInstance, exchange: Exchange) {
  server.get('/academy/index.php', async (request) => {
    const { rest_route, slug, categories } = request.query as Record<string, string | undefined>;
    const coin = exchange.coins.find(({ id, code }) =>
      rest_route === '/wp/v2/categories' ? slug === `token-${code}` : Math.floor(Number(categories) / 2) === id,
    );
    if (!coin) return [];
    if (rest_route === '/wp/v2/categories') return [{ translations: { en: coin.id * 2, id: coin.id * 2 + 1 } }];
    const language = Number(categories) % 2 ? 'id' : 'en';
    // Popular coins have more to tell than fits on a page.
    return titles[language].slice(0, coin.id < 8 ? 6 : 2).map((title, place) => ({
      slug: `${coin.code.toLowerCase()}-${place + 1}`,
      title: { rendered: `${title} ${coin.name}${place ? '' : '&#63;'}` },
      _embedded: { 'wp:featuredmedia': [{ link: pictureOf(request, `covers/${coin.code}-${place + 1}`) }] },
    }));
  });
}
