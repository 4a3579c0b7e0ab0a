/*
 * Works out what buying a coin for a fixed amount every week or month would have brought, from the
 * market's prices at those moments. Summary and detail run the same simulation, which touches no
 * account or balance, and differ only in how much of it they return. A third route gives a coin's
 * present price.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal, v2 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { boughtFor, toText, toUnits } from '../rules/amounts.ts';

const WEEK = 7 * 86_400_000;

/** What a recurring buy would have brought, had it begun some time ago. */
export function buySimulations(server: FastifyInstance, exchange: Exchange) {
  const { clock, market } = exchange;

  const simulate = (request: FastifyRequest) => {
    const { interval, code: asked } = request.params as { interval: string; code: string };
    const { amount, startTimestamp, endTimestamp } = request.query as Record<string, string>;
    const { code, decimals } = exchange.coin(asked);
    const rupiah = toUnits(amount, 0);
    // The query counts in seconds, the clock in milliseconds. An end in the future is cut to now.
    // A missing timestamp becomes NaN, for which start < end is false, so it is refused below.
    const [start, end] = [Number(startTimestamp) * 1000, Math.min(Number(endTimestamp) * 1000, clock.now())];
    if (!['week', 'month'].includes(interval) || !(start < end)) {
      throw new Refusal(400, 'err_dca_period', { en: 'Choose another period.', id: 'Pilih periode lain.' });
    }
    // Counted from the start each time, not from the purchase before, so a shifted day doesn't
    // carry over. From 31 January in a common year, place 1 overflows to 3 March, but place 2 is
    // 31 March again.
    const momentOf = (place: number) =>
      interval === 'week' ? start + place * WEEK : new Date(start).setUTCMonth(new Date(start).getUTCMonth() + place);
    let held = 0n;
    const purchases = [];
    // The purchase just pushed is already counted, so the length is the next place. The end itself
    // is excluded: exactly two weeks give two purchases, on day 0 and day 7.
    for (let time = start; time < end; time = momentOf(purchases.length)) {
      const price = market.price(code, time);
      const coins = boughtFor(rupiah * 100n, decimals, price);
      held += coins;
      purchases.push({
        timestamp: time / 1000,
        assetPrice: String(price),
        amountPurchased: toText(coins, decimals),
        accumulatedAmount: toText(held, decimals),
      });
    }
    const summary = {
      totalAssetPurchased: toText(held, decimals),
      totalFiatInvested: String(rupiah * BigInt(purchases.length)),
    };
    return { purchases, summary };
  };

  server.get('/v2/util/dca/summary/:interval/:code', async (request) => v2(simulate(request).summary));
  server.get('/v2/util/dca/detail/:interval/:code', async (request) => v2(simulate(request)));

  server.get('/v2/trade/exchange-rate/:code', async (request) => {
    const { code } = exchange.coin((request.params as { code: string }).code);
    return v2({ price: { block: Math.floor(clock.now() / 1000), close: String(market.price(code)) } });
  });
}
