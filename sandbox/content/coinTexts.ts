import type { FastifyInstance } from 'fastify';
import type { Exchange } from '../exchange.ts';
import { describe } from '../retail/coinFacts.ts';

/** Nobody has written about it yet. */
const UNTOLD = 'FLOKI';

/** What the content service tells of coins, for the trade page of the professional area. */
export function coinTexts(server: FastifyInstance, exchange: Exchange) {
  server.get('/aboutcurrencies', async (request) => {
    const { 'currency.name': code, 'language.name': language } = request.query as Record<string, string | undefined>;
    const coin = exchange.coins.find((known) => known.code === code);
    if (!coin || code === UNTOLD) return [];
    return [{ about: describe(request, coin)[language === 'ID' ? 'id' : 'en'] }];
  });
}
