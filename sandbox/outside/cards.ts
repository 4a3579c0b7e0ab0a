/*
 * Builds the list of message and banner cards for one customer and remembers which of them were
 * viewed or clicked. The fixed tables are turned into cards anew on every GET, in the language of
 * the account whose id is given as `customer`. The POST route adds to a set of reports that the
 * GET reads back as `viewed` and `clicked`. That set lives in memory, one for each call of
 * `cards`, so a new server starts with nothing reported.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Exchange } from '../exchange.ts';
import { pictureOf } from '../retail/catalogue.ts';

const DAY = 86_400;

/**
 * Ages are relative, so the cards stay equally old whatever the exchange's clock says: `daysAgo:
 * 0.2` is 17,280 seconds before now.
 */
const messages = [
  {
    id: 'new-coins',
    type: 'Captioned',
    title: { en: 'You can buy five new coins', id: 'Lima koin baru sudah bisa dibeli' },
    cardDescription: { en: "See what's new on the market.", id: 'Lihat apa saja yang baru di market.' },
    url: 'dovra://market',
    daysAgo: 0.2,
    extras: { productType: 'retail' },
  },
  {
    id: 'safety',
    type: 'Classic',
    title: { en: 'We never ask for your PIN', id: 'Kami tidak pernah meminta PIN kamu' },
    cardDescription: {
      en: 'Give your PIN and codes to nobody.',
      id: 'Jangan berikan PIN dan kode kepada siapa pun.',
    },
    daysAgo: 3,
    pinned: true,
  },
  {
    id: 'pro',
    type: 'Classic',
    title: { en: 'Dovra Pro is faster', id: 'Dovra Pro makin cepat' },
    cardDescription: { en: 'Your orders now fill sooner.', id: 'Order kamu sekarang terpenuhi lebih cepat.' },
    daysAgo: 6,
    extras: { productType: 'pro' },
  },
];
const banners: { id: string; url: string; rank: string; productType?: string }[] = [
  { id: 'banner-staking', url: 'dovra://dvq', rank: '2' },
  { id: 'banner-friends', url: 'dovra://referral', rank: '1' },
  { id: 'banner-academy', url: 'dovra://explore/3', rank: '10' },
  { id: 'banner-futures', url: 'dovra://pro/market/futures', rank: '0', productType: 'pro' },
];

/** Stands in for the service that keeps messages and banners for each customer. */
export function cards(server: FastifyInstance, exchange: Exchange) {
  // An entry reads like "42 viewed pro". Reporting the same thing twice changes nothing.
  const reports = new Set<string>();
  // The query wins over the body. With neither, the text is "undefined", and all such requests
  // share their reports.
  const customerOf = (request: FastifyRequest) =>
    String(
      ((request.query ?? {}) as { customer?: string }).customer ?? (request.body as { customer?: string })?.customer,
    );

  server.get('/cards', async (request) => {
    const customer = customerOf(request);
    const account = [...exchange.accounts.values()].find(({ id }) => id === customer);
    // Whatever isn't English gets Indonesian, also when no account was found.
    const language = account?.preference_language === 'en' ? 'en' : 'id';
    const now = Math.floor(exchange.clock.now() / 1000);
    const is = (what: string, id: string) => reports.has(`${customer} ${what} ${id}`);
    const stateOf = (id: string) => ({ id, viewed: is('viewed', id), clicked: is('clicked', id) });
    // Defaults stand before the spread so that a message's own `pinned` and `extras` win; the
    // texts stand after it, to replace the table of languages with one string.
    return [
      ...messages.map(({ daysAgo, ...message }) => ({
        pinned: false,
        extras: {},
        ...message,
        title: message.title[language],
        cardDescription: message.cardDescription[language],
        ...stateOf(message.id),
        created: now - Math.round(daysAgo * DAY),
        image: message.type === 'Captioned' ? pictureOf(request, `covers/${message.id}`) : '',
      })),
      ...banners.map(({ rank, productType, ...banner }) => ({
        ...banner,
        ...stateOf(banner.id),
        type: 'ImageOnly',
        pinned: false,
        created: now,
        image: pictureOf(request, `covers/${banner.id}`),
        extras: { category: 'app-campaign', rank, ...(productType && { productType }) },
      })),
    ];
  });

  server.post('/cards/:id/:what', async (request) => {
    const { id, what } = request.params as { id: string; what: string };
    // `what` is taken as it comes, but only "viewed" and "clicked" are ever looked up.
    reports.add(`${customerOf(request)} ${what} ${id}`);
    return {};
  });
}
