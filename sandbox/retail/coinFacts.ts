/*
 * Answers what a coin's page shows beside the price: size figures, the share of buyers, a
 * description and links. The figures are worked out on each request from the coin's supply and
 * category and from the market's price, turnover and change over a day. Two routes find the coin
 * through the currency in the query, the third by its id in the path. The share of buyers comes
 * from one helper, so both routes that show it agree.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal, v2, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { type Coin, categories } from '../rules/coins.ts';
import { strangersAddress } from '../site/pages.ts';
import { pictureOf } from './catalogue.ts';

/** A few words about a coin, in Markdown. */
export function describe(request: FastifyRequest, { code, name, category }: Coin) {
  const { about } = categories[category];
  // The code is lowered to form the path, and both languages link to the same page.
  const page = strangersAddress(request, `about/${code.toLowerCase()}`);
  return {
    en: `**${name}** (${code}) can be bought, sold and sent on Dovra at any hour. ${about.en}\n\n[Read more about ${name}](${page})`,
    id: `**${name}** (${code}) bisa dibeli, dijual, dan dikirim di Dovra kapan saja. ${about.id}\n\n[Baca lebih lanjut tentang ${name}](${page})`,
  };
}

/** What the page of a coin tells of it besides its price. */
export function coinFacts(server: FastifyInstance, exchange: Exchange) {
  const { market, clock } = exchange;
  const asked = (request: FastifyRequest) => exchange.coin((request.query as { currency?: string }).currency);
  /** More customers buy while a price rises. */
  const buyers = (code: string) => {
    // The window is 86,400,000 milliseconds, which is one day back from the exchange's clock.
    const change = market.changeSince(code, clock.now() - 86_400_000);
    // Half buy when nothing changes, and each 25 points of change would shift the share by 1. A
    // change of 5 gives 0.7; a change of 10 would give 0.9 and is held at 0.85, and the floor is
    // 0.15. The result is rounded to two decimals.
    return Math.round(100 * Math.min(0.85, Math.max(0.15, 0.5 + change / 25))) / 100;
  };

  server.get('/v2/util/coin-metrics', async (request) => {
    const { code, supply, category } = asked(request);
    const price = market.price(code);
    const activityBuy = buyers(code);
    // Meme coins report 0 for the maximum supply and the diluted value; for the others both are a
    // tenth above the current figures. Locked value is reported for the finance category alone.
    return v2({
      marketCap: supply * price,
      fullyDilutedValuation: category === 'meme' ? 0 : supply * price * 1.1,
      circulatingSupply: supply,
      maxSupply: category === 'meme' ? 0 : supply * 1.1,
      tradingVolume24h: supply * price * market.turnover(code),
      totalValueLock: category === 'finance' ? supply * price * 0.6 : 0,
      activityBuy,
      activitySell: 1 - activityBuy,
    });
  });

  server.get('/v3/transaction/market-activities', async (request) => {
    const share = buyers(asked(request).code);
    return v3({ trading_buy_tx_percentage: share, trading_sell_tx_percentage: 1 - share });
  });

  server.get('/v3/wallet/assets/:id/info', async (request) => {
    const { id } = request.params as { id: string };
    // Path parameters are text, so the known ids are turned into text before comparing.
    const coin = exchange.coins.find((known) => String(known.id) === id);
    if (!coin) throw new Refusal(404, 'err_not_found', { en: "We don't have this coin.", id: 'Koin ini tidak ada.' });
    const { code } = coin;
    return v3({
      description: describe(request, coin),
      communities: ['Website', 'Whitepaper', 'Explorer'].map((label) => ({
        icon: pictureOf(request, `coins/${code}`),
        label,
        url: strangersAddress(request, `${code.toLowerCase()}/${label.toLowerCase()}`),
      })),
    });
  });
}
