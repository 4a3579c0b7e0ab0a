import type { FastifyInstance } from 'fastify';
import { strangersAddress } from '../site/pages.ts';

/** What the exchange says on the first page of the web3 wallet's browser, and how much that may hold. */
export function web3Browser(server: FastifyInstance) {
  server.get('/web-3-browser-settings', async () => ({ max_number_of_tabs: 10, max_number_of_favorite_sites: 40 }));
  server.get('/web-3-browser-ad-banners', async (request) =>
    ['swap-without-an-account', 'art-of-the-archipelago', ''].map((path, place) => ({
      id: place + 1,
      order: place + 1,
      link: path && strangersAddress(request, path),
      image: { url: `http://${request.host}/pictures/covers/web3-${place}.svg` },
    })),
  );
}
