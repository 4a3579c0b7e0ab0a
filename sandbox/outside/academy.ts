/*
 * Answers the app's requests for articles and help in the shape of a WordPress API, with made-up
 * titles and pictures. A coin's articles take two requests to the same route: the first turns the
 * coin's slug into category numbers, one for each language, and the second asks for the articles
 * of such a number. Home categories have fixed numbers on that route and are tried first.
 */
import type { FastifyInstance } from 'fastify';
import type { Exchange } from '../exchange.ts';
import { pictureOf } from '../retail/catalogue.ts';

/**
 * The order counts: the first title of each language gets a question mark, and less popular coins
 * show only the first two.
 */
const titles = {
  en: ['What is', 'Five facts about', 'How to keep your', 'Who uses', 'The story of', 'Before you buy'],
  id: ['Apa itu', 'Lima fakta tentang', 'Cara menyimpan', 'Siapa yang memakai', 'Kisah di balik', 'Sebelum membeli'],
};

/** The coins' categories follow those of the home. */
const FIRST = 1000;

/** What newcomers read, by the categories of the app's home. */
const forNewcomers = {
  en: ['Your first Bitcoin', 'How a wallet works', 'Spot a scam in a minute', 'What moves prices', 'Why fees exist'],
  id: [
    'Bitcoin pertama kamu',
    'Cara kerja wallet',
    'Kenali penipuan',
    'Apa yang menggerakkan harga',
    'Kenapa ada biaya',
  ],
};
/**
 * The language of each home category. These numbers lie below FIRST, so they cannot be mistaken
 * for those of a coin.
 */
const homeCategories: Record<string, keyof typeof titles> = { 48: 'en', 84: 'id', 111: 'en', 113: 'id' };

const help = [
  { en: 'How do I deposit?', id: 'Cara deposit?' },
  { en: 'How long does a withdrawal take?', id: 'Berapa lama penarikan?' },
  { en: 'Is my money safe?', id: 'Apakah uang saya aman?' },
  { en: 'What does a trade cost?', id: 'Berapa biaya trading?' },
  { en: 'How do I verify my identity?', id: 'Cara verifikasi identitas?' },
];
const HELP_FOR_NEWCOMERS = 7;

/** The academy's articles, where each coin has a category for each language, and the short answers of the help blog. */
export function academy(server: FastifyInstance, exchange: Exchange) {
  server.get('/help/wp-json/wp/v2/faqs_category', async () => [{ id: HELP_FOR_NEWCOMERS, slug: 'get-started' }]);
  server.get('/help/wp-json/wp/v2/faq', async (request) => {
    const { faqs_category } = request.query as Record<string, string | undefined>;
    if (Number(faqs_category) !== HELP_FOR_NEWCOMERS) return [];
    // The place in the list gives both the slug and the media number, which the app can then ask
    // for at the media route below.
    return help.map(({ en, id }, place) => ({
      slug: `help-${place + 1}`,
      featured_media: place + 1,
      english_short_title: en,
      bahasa_short_title: id,
    }));
  });
  server.get('/help/wp-json/wp/v2/media/:id', async (request) => ({
    guid: { rendered: pictureOf(request, `covers/help-${(request.params as { id: string }).id}`) },
  }));

  server.get('/academy/wp-json', async (request) => {
    const { rest_route, lang } = request.query as Record<string, string | undefined>;
    if (rest_route === '/wp/v2/categories') {
      return [
        { id: 1, name: 'Featured', slug: 'featured-articles' },
        { id: 2, name: 'Dasar', slug: 'dasar' },
      ];
    }
    // Any language but en, or none, gets the Indonesian titles.
    return forNewcomers[lang === 'en' ? 'en' : 'id'].map((title, place) => ({
      id: place + 1,
      slug: `newcomers-${place + 1}`,
      title: { rendered: title },
      content: { rendered: '' },
      categories: [1, 2],
      acf: { youtube_url: place === 1 ? 'https://youtube.example/watch' : '' },
      better_featured_image: {
        media_details: { sizes: { medium: { source_url: pictureOf(request, `covers/post-${place}`) } } },
      },
    }));
  });

  server.get('/academy/index.php', async (request) => {
    const { rest_route, slug, categories } = request.query as Record<string, string | undefined>;
    const language = homeCategories[categories ?? ''];
    if (language) {
      const articles = forNewcomers[language];
      // The editors' choice begins with others.
      const own = Number(categories) > 100 ? [...articles].reverse() : articles;
      return own.map((title, place) => ({
        slug: `newcomers-${categories}-${place + 1}`,
        title: { rendered: title },
        _embedded: { 'wp:featuredmedia': [{ link: pictureOf(request, `covers/${categories}-${place + 1}`) }] },
      }));
    }
    // A category request finds the coin by its slug, other requests by number. Coin 5 has 1010 for
    // English and 1011 for Indonesian; less 1000, halved and rounded down, both give 5. A missing
    // number becomes NaN, which matches no coin.
    const coin = exchange.coins.find(({ id, code }) =>
      rest_route === '/wp/v2/categories'
        ? slug === `token-${code}`
        : Math.floor((Number(categories) - FIRST) / 2) === id,
    );
    if (!coin) return [];
    if (rest_route === '/wp/v2/categories')
      return [{ translations: { en: FIRST + coin.id * 2, id: FIRST + coin.id * 2 + 1 } }];
    // Even numbers are English and odd ones Indonesian, as handed out just above.
    const coinLanguage = Number(categories) % 2 ? 'id' : 'en';
    // Popular coins have more to tell than fits on a page.
    return titles[coinLanguage].slice(0, coin.id < 8 ? 6 : 2).map((title, place) => ({
      slug: `${coin.code.toLowerCase()}-${place + 1}`,
      title: { rendered: `${title} ${coin.name}${place ? '' : '&#63;'}` },
      _embedded: { 'wp:featuredmedia': [{ link: pictureOf(request, `covers/${coin.code}-${place + 1}`) }] },
    }));
  });
}
