/*
 * Makes up news feeds on request instead of storing articles. The label routes hand out feed ids
 * made of all or a coin's code, a dash and the feed's name, and the article route reads coin and
 * feed back out of such an id. Titles, coins and pictures follow from an article's place, so
 * asking again gives the same articles, while their times move with the exchange's clock.
 */
import type { FastifyInstance } from 'fastify';
import { v2 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { strangersAddress } from '../site/pages.ts';
import { pictureOf } from './catalogue.ts';

/**
 * Dovra News becomes dovra-news. Labels and the checks on feed ids both rely on this form.
 */
const nameOf = (label: string) => label.toLowerCase().replaceAll(' ', '-');

const ARTICLES = 63;
/** Nobody has written in English yet. */
const feeds = ['English', 'Latest', 'Indonesia', 'Dovra News'];
/**
 * The first feed is the one without articles, so the order of feeds matters: another name put in
 * front would be emptied in its stead.
 */
const [EMPTY, ...full] = feeds.map(nameOf) as [string, ...string[]];
const feedsOfCoins = ['Latest', 'Indonesia'];
const headlines = [
  'naik setelah pekan yang tenang',
  'jadi pembicaraan di konferensi Jakarta',
  'dipakai makin banyak pedagang',
  'bersiap untuk pembaruan jaringan',
  'turun, analis minta investor tetap tenang',
];

/** The feed that holds films in place of articles. */
const FILMS = '20';
const films = [
  'Cara membaca order book',
  'Apa itu leverage, dan kapan berbahaya',
  'Lima menit tentang bitcoin',
  'Menjaga akun tetap aman',
  'Order limit atau order market?',
];

/** News of others, gathered in feeds; each coin has feeds of its own. */
export function news(server: FastifyInstance, exchange: Exchange) {
  const labelsOf = (names: string[], coin = 'all') =>
    v2({ labels: names.map((name) => ({ id: `${coin}-${nameOf(name)}`, name })) });
  server.get('/v1/rss/labels', async () => labelsOf(feeds));
  // The code comes from the coin that was found, in lower case, because the article route compares
  // ids with lower-case codes.
  server.get('/v1/rss/labels/:code', async (request) =>
    labelsOf(feedsOfCoins, exchange.coin((request.params as { code: string }).code).code.toLowerCase()),
  );

  server.get('/v1/rss/articles', async (request) => {
    const { feed_id = 'all-latest', limit = '10', page = '1' } = request.query as Record<string, string | undefined>;
    const first = (Number(page) - 1) * Number(limit);
    // In seconds, not milliseconds. Place 0 is 600 seconds old, and each further place is 7900
    // seconds older.
    const updatedAt = (place: number) => Math.floor(exchange.clock.now() / 1000) - place * 7900 - 600;
    if (feed_id === FILMS) {
      const articles = Array.from({ length: 23 }, (_, place) => ({
        id: `film-${place + 1}`,
        title: films[place % films.length],
        url: `https://www.youtube.com/watch?v=dovra-${place + 1}`,
        image: pictureOf(request, `covers/film-${place + 1}`),
        updated_at: updatedAt(place * 10),
      }));
      return v2({ articles: articles.slice(first, first + Number(limit)) });
    }
    // An id such as btc-latest narrows the feed to that one coin. Ids that begin with no coin's
    // code draw on eight coins of the exchange instead.
    const own = exchange.coins.filter(({ code }) => code !== 'IDR' && feed_id.startsWith(`${code.toLowerCase()}-`));
    const coins = own.length ? own : exchange.coins.slice(1, 9);
    // Each feed begins with another coin.
    const turn = own.length ? 0 : Math.max(0, full.indexOf(feed_id.replace('all-', '')));
    const isOurs = (place: number) => feed_id.endsWith('dovra-news') || place % 7 === 5;
    // What has just been published stands before all others, and pushes them on.
    const fresh = exchange.switches.freshArticles;
    const articles = Array.from({ length: feed_id.endsWith(EMPTY) ? 0 : ARTICLES + fresh }, (_, index) => {
      // With two fresh articles the places run from -2 to 62. Older articles keep their place, and
      // with it their id and title, while the fresh ones get the ids ending in -1 and 0. Times go
      // by index, so the newest article is always first. Coins and headlines need the absolute
      // value, because a negative remainder would miss the lists.
      const place = index - fresh;
      const { code, name } = coins[(Math.abs(place) + turn) % coins.length]!;
      const id = `${feed_id}-${place + 1}`;
      return {
        id,
        title: `${name} ${headlines[Math.abs(place) % headlines.length]}`,
        url: strangersAddress(request, `news/${id}`),
        // Some feeds bring no pictures.
        image: place % 4 === 3 ? '' : pictureOf(request, `covers/${id}`),
        updated_at: updatedAt(index),
        publisher: {
          name: isOurs(place) ? 'Dovra News' : 'Kabar Kripto',
          icon_url: pictureOf(request, `coins/${code}`),
        },
      };
    });
    return v2({ articles: articles.slice(first, first + Number(limit)) });
  });
}
