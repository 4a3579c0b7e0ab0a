/*
 * Publishes the reference data of the spot markets, the looks of assets and networks, and
 * candlesticks. None of the routes looks for a customer. Prices, pairs and candles come from the
 * exchange's proMarkets; the code here turns them into texts, seconds and the limits an order form
 * needs.
 */
import type { FastifyInstance } from 'fastify';
import { Refusal } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { pictureOf } from '../retail/catalogue.ts';
import { toText } from '../rules/amounts.ts';
import { TRADE_LIMITS } from '../rules/deals.ts';
import { networks } from '../rules/networks.ts';

const HOUR = 3_600_000;
/**
 * Lengths are in milliseconds. The type admits undefined because the interval comes from the
 * request and may be no key of this table.
 */
const spans: Record<string, number | undefined> = {
  '1m': HOUR / 60,
  '5m': HOUR / 12,
  '15m': HOUR / 4,
  '30m': HOUR / 2,
  '1h': HOUR,
  '2h': 2 * HOUR,
  '4h': 4 * HOUR,
  '12h': 12 * HOUR,
  '1D': 24 * HOUR,
  '1W': 168 * HOUR,
};

/** What everybody may know of the markets in the professional area. */
export function proMarkets(server: FastifyInstance, exchange: Exchange) {
  const { clock, proMarkets: markets } = exchange;
  const answer = (data: object) => ({ data, timestamp: clock.now() });

  server.get('/v1/public/get-symbols-reference', async () => {
    const symbols = markets.pairs().map((pair) => {
      const { symbol, coin, quote } = pair;
      const decimals = markets.decimals(pair);
      // Limits are kept in rupiah; for another quote they are divided by 10,000. This is
      // whole-number division, so a fraction is dropped: 25,000 would give "2".
      const inQuote = (rupiah: bigint) => String(quote === 'IDR' ? rupiah : rupiah / 10_000n);
      // The least price and size are one smallest unit, which is also the step: with 2 decimals,
      // 1n is 0.01. The highest price is a hundred times the current one, rounded up, so it moves
      // with the market: 1.234 gives 124.
      return {
        symbol,
        base_asset: coin.code,
        quote_asset: quote,
        min_price: toText(1n, decimals),
        max_price: String(Math.ceil(markets.price(pair) * 100)),
        min_size: toText(1n, coin.decimals),
        max_size: '1000000000',
        min_value: inQuote(TRADE_LIMITS.min),
        max_value: inQuote(TRADE_LIMITS.max),
        price_tick_size: toText(1n, decimals),
        quantity_tick_size: toText(1n, coin.decimals),
        price_decimals: decimals,
        size_decimals: coin.decimals,
        last_updated_at: Date.parse(coin.listedAt),
      };
    });
    return answer({ symbols });
  });

  /** How assets and networks are shown. */
  server.get('/v1/fe-api/ui-assets', async (request) => {
    const tokens = exchange.coins.map(({ code, name, color }) => [
      code,
      { name, color, logo: pictureOf(request, `coins/${code}`) },
    ]);
    // The answer is keyed by blockchain, as other answers name networks that way, but the picture
    // is asked for by the table's key, which the picture route looks up.
    const chains = Object.entries(networks).map(([name, { blockchain }]) => [
      blockchain,
      { logo: pictureOf(request, `networks/${name}`) },
    ]);
    return answer({ tokens: Object.fromEntries(tokens), networks: Object.fromEntries(chains) });
  });

  /** Newest first. */
  server.get('/v1/public/get-candlesticks', async (request) => {
    const { symbol = '', interval = '1h' } = request.query as { symbol?: string; interval?: string };
    // Spot pairs are tried first, then contracts, so this one route serves candles for both kinds
    // of market.
    const [pair, span] = [markets.pair(symbol) ?? markets.contract(symbol), spans[interval]];
    if (!pair || !span) {
      throw new Refusal(400, 'err_unknown_market', { en: "We don't have this market.", id: 'Market ini tidak ada.' });
    }
    // Rounds down to the start of the running candle, counted from 1970 in UTC: at 10:25 the
    // hourly one began at 10:00. Weekly ones therefore start on Thursdays, the weekday of that
    // first date.
    const last = Math.floor(clock.now() / span) * span;
    // Gives the running candle and the 100 before it, each one span further back.
    const candlesticks = Array.from({ length: 101 }, (_, back) => {
      const { time, open, high, low, close, volume } = markets.candle(pair, last - back * span, span);
      // Times become seconds, and one candle's end is the next one's start. The quote volume is
      // reckoned at the closing price alone. The change is a share of the opening: from 200 to 210
      // gives "0.050000".
      return {
        from: time / 1000,
        to: (time + span) / 1000,
        o: String(open),
        h: String(high),
        l: String(low),
        c: String(close),
        v: volume.toFixed(4),
        v_quote: (volume * close).toFixed(2),
        change: ((close - open) / open).toFixed(6),
      };
    });
    return answer({ candlesticks });
  });
}
