import type { FastifyInstance } from 'fastify';
import { payload, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { inWeb3 } from './web3Records.ts';

/** Hosts of which the exchange knows nothing good. Browsers find those below "localhost" on this machine. */
const unsafe = ['airdrop.localhost', 'free-eth.example'];

type Site = { id: string; link: string; title?: string; image_url?: string };

/** What the exchange keeps for the browser of the web3 wallet, and what it says of the sites that customers go to. */
export function web3Browser(server: FastifyInstance, exchange: Exchange) {
  const favorites = new Map<string, Site[]>();

  server.get('/v3/web3wallet/favorite-sites', async (request) =>
    v3({ sites: favorites.get(inWeb3(exchange, request).id) }),
  );
  server.put('/v3/web3wallet/favorite-sites', async (request) => {
    favorites.set(inWeb3(exchange, request).id, payload(request).sites as Site[]);
    return v3({});
  });

  /** Who searches for words goes nowhere yet. */
  server.post('/v3/web3wallet/sites/verify', async (request) => {
    inWeb3(exchange, request);
    const [host] = String(payload(request).domain ?? '').split(':');
    return v3({ is_safe: !unsafe.some((known) => host === known || host!.endsWith(`.${known}`)) });
  });
}
