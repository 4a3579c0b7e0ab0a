/*
 * Reads and replaces four lists in the customer's account: two of coins under v2, and two of
 * assets under v3. Both pairs register the same GET and PUT for each path and answer with the list
 * as it is now stored.
 */
import type { FastifyInstance } from 'fastify';
import { payload, signedIn, v2, v3 } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';

/** Lists that customers keep in an order of their own. Each write brings the whole list. */
export function savedLists(server: FastifyInstance, exchange: Exchange) {
  const coins = (path: string, name: keyof Account['lists']) => {
    server.get(path, async (request) => v2({ currencies: signedIn(exchange, request).account.lists[name] }));
    server.put(path, async (request) => {
      const { lists } = signedIn(exchange, request).account;
      // Each code is looked up, so the list holds the exchange's own spelling. It is assigned
      // after the last look-up, so an error on one code leaves the old list as it was.
      lists[name] = (payload(request).currencies as string[]).map((code) => exchange.coin(code).code);
      return v2({ currencies: lists[name] });
    });
  };
  coins('/v2/util/favorite/wallet', 'wallets');
  coins('/v2/retail-tools/watchlists', 'watched');

  for (const area of ['pro', 'futures'] as const) {
    server.get(`/v3/user/watchlist/${area}`, async (request) =>
      v3({ assets: signedIn(exchange, request).account.lists[area] }),
    );
    server.put(`/v3/user/watchlist/${area}`, async (request) => {
      const { lists } = signedIn(exchange, request).account;
      // These entries are stored as sent, without a look-up.
      lists[area] = payload(request).assets as string[];
      return v3({ assets: lists[area] });
    });
  }
}
