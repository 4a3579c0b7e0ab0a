import type { FastifyInstance } from 'fastify';
import { v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

/** Which coins can be bought by plan, and over how many months the past of such a plan can be worked out. */
export function recurringBuys(server: FastifyInstance, exchange: Exchange) {
  server.get('/v3/transaction/dca/assets', async (request) => {
    const { name } = request.query as { name?: string };
    const coins = exchange.coins.filter((coin) => coin.code !== 'IDR' && !exchange.isUpcoming(coin));
    return v3(
      coins
        .filter(({ code }) => !name || code === name)
        .map(({ code, category }) => ({
          asset: code,
          is_dca_enabled: category !== 'meme',
          intervals: category === 'meme' ? [] : [12, 24, 36, 60],
        })),
    );
  });
}
