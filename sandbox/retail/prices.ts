/*
 * Serves current prices, price changes and chart candles from the exchange's market, without
 * asking for a signed-in customer. The intervals table drives the charts: each entry pairs a span
 * with the length of one candle, both in milliseconds. The chart route and latestCandle round the
 * clock down to a multiple of that length, so both ask the market for candles on the same grid,
 * and candleRecord gives them the same shape.
 */
import type { FastifyInstance } from 'fastify';
import { v2, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import type { Candle } from '../rules/market.ts';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** What charts can show: how far each goes back, and the time from one point to the next. */
export const intervals = {
  hour: [HOUR, HOUR / 60],
  day: [DAY, HOUR / 4],
  week: [7 * DAY, HOUR],
  month: [30 * DAY, 8 * HOUR],
  three_months: [90 * DAY, DAY],
  six_months: [180 * DAY, 2 * DAY],
  year: [365 * DAY, DAY],
  five_years: [5 * 365 * DAY, 14 * DAY],
  all: [5 * 365 * DAY, 7 * DAY],
} as const;
export type Interval = keyof typeof intervals;

/**
 * Market times are in milliseconds and block is in seconds, hence the division.
 */
const candleRecord = ({ time, open, high, low, close }: Candle) => ({
  block: time / 1000,
  open: String(open),
  high: String(high),
  low: String(low),
  close: String(close),
});

/** The candle that is still moving. */
export const latestCandle = ({ clock, market }: Exchange, code: string, interval: Interval) => {
  // Only the candle length matters here. For day that is 15 minutes, so at 10:07 UTC this asks for
  // the candle that started at 10:00.
  const length = intervals[interval][1];
  return candleRecord(market.candle(code, Math.floor(clock.now() / length) * length, length));
};

/** Prices as anybody may read them. */
export function prices(server: FastifyInstance, exchange: Exchange) {
  const { clock, market } = exchange;

  server.get('/v3/trade/price-changes', async (request) => {
    const { base } = request.query as { base?: string };
    // Read once, so that the changes of all coins are measured from the same moment.
    const now = clock.now();
    const price_changes = exchange.coins
      .filter((coin) => coin.code !== 'IDR' && !exchange.isUpcoming(coin))
      .filter(({ code }) => !base || code === base.toUpperCase())
      .map(({ code }) => ({
        pair: `${code.toLowerCase()}/idr`,
        latestPrice: market.price(code),
        day: market.changeSince(code, now - DAY),
        week: market.changeSince(code, now - 7 * DAY),
        month: market.changeSince(code, now - 30 * DAY),
        year: market.changeSince(code, now - 365 * DAY),
      }));
    return v3({ price_changes, refresh_rate_seconds: exchange.switches.refreshSeconds });
  });

  server.get('/v3/trade/price/:code', async (request) => {
    const { code } = exchange.coin((request.params as { code: string }).code);
    return v3({
      price: { buy: String(market.buyPrice(code)), sell: String(market.sellPrice(code)) },
      refresh_rate_seconds: exchange.switches.refreshSeconds,
    });
  });

  server.get('/v2/trade/chart/:code', async (request) => {
    const { code } = exchange.coin((request.params as { code: string }).code);
    const { interval = 'day' } = request.query as { interval?: Interval };
    // An interval that isn't in the table gets the chart of a day.
    const [span, length] = intervals[interval] ?? intervals.day;
    const last = Math.floor(clock.now() / length) * length;
    // Candles run from oldest to newest. For day, 24 hours in steps of 15 minutes make 96 candles:
    // index 0 starts 95 steps before last, and index 95 starts at last itself.
    const chart = Array.from({ length: span / length }, (_, index) =>
      candleRecord(market.candle(code, last - (span / length - 1 - index) * length, length)),
    );
    return v2({ chart });
  });
}
