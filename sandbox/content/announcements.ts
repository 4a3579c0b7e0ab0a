/*
 * Answers the app's request for announcements from a fixed list, in one language per request. An
 * entry keeps both texts under `texts`; the handler takes that key out and spreads the chosen
 * title and content beside the other fields, so the app gets one flat object.
 */
import type { FastifyInstance } from 'fastify';

/**
 * Turns plain names into the `{ name }` objects that the answer uses for pages and for coins.
 */
const placed = (names: string[]) => names.map((name) => ({ name }));

const announced = [
  {
    type: { name: 'general' },
    page: placed(['HOME_SCREEN']),
    page_specifics: [],
    texts: {
      EN: { title: 'Banks rest on 1 January', content: 'What you withdraw then arrives on the next working day.' },
      ID: { title: 'Bank libur 1 Januari', content: 'Penarikan di hari itu sampai pada hari kerja berikutnya.' },
    },
  },
  {
    type: { name: 'general' },
    page: placed(['MARKET_DETAIL_SCREEN', 'SEND_SCREEN', 'WALLET_SCREEN']),
    page_specifics: placed(['XRP']),
    texts: {
      EN: { title: 'XRP takes longer today', content: 'Its network is busy. What you send arrives a little later.' },
      ID: {
        title: 'XRP sedang lebih lama',
        content: 'Jaringannya sedang ramai. Kiriman kamu sampai sedikit lebih lambat.',
      },
    },
  },
  {
    type: { name: 'general' },
    page: placed(['PRO_HOME_SCREEN', 'PRO_MARKET_SCREEN', 'PRO_WALLET_SCREEN']),
    page_specifics: [],
    texts: {
      EN: { title: 'Pro rests on Sunday', content: 'From 02.00 to 04.00 WIB no orders are filled.' },
      ID: { title: 'Pro istirahat hari Minggu', content: 'Pukul 02.00 sampai 04.00 WIB order tidak dijalankan.' },
    },
  },
];

/** What the exchange has to say on some of the app's pages. */
export function announcements(server: FastifyInstance) {
  server.get('/app-announcement-v-2-s', async (request) => {
    // Just the exact value `EN` gives English. A request without a language, or with another one,
    // gets Indonesian.
    const { 'language.name': language = 'ID' } = request.query as Record<string, string>;
    // `id` and `order` come from the position in the list, so an entry put in front renumbers
    // those after it.
    return announced.map(({ texts, ...announcement }, place) => ({
      id: place + 1,
      url: '',
      order: place + 1,
      ...announcement,
      ...(language === 'EN' ? texts.EN : texts.ID),
    }));
  });
  server.get('/app-announcement-web-3-wallets', async () => []);
}
