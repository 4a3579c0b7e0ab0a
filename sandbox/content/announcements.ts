import type { FastifyInstance } from 'fastify';

const placed = (names: string[]) => names.map((name) => ({ name }));

const slowNetwork = {
  id: 1,
  type: { name: 'general' },
  page: placed(['MARKET_DETAIL_SCREEN', 'SEND_SCREEN', 'WALLET_SCREEN']),
  page_specifics: placed(['XRP']),
  url: '',
  order: 1,
};
const texts: Record<string, { title: string; content: string }> = {
  EN: { title: 'XRP takes longer today', content: 'Its network is busy. What you send arrives a little later.' },
  ID: {
    title: 'XRP sedang lebih lama',
    content: 'Jaringannya sedang ramai. Kiriman kamu sampai sedikit lebih lambat.',
  },
};

/** What the exchange has to say on some of the app's pages. */
export function announcements(server: FastifyInstance) {
  server.get('/app-announcement-v-2-s', async (request) => {
    const { 'language.name': language = 'ID' } = request.query as Record<string, string>;
    return [{ ...slowNetwork, ...texts[language] }];
  });
  server.get('/app-announcement-web-3-wallets', async () => []);
}
