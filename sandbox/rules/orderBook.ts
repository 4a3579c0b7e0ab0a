import type { Exchange } from '../exchange.ts';
import { toText } from './amounts.ts';
import { scatter, seedOf } from './market.ts';
import type { Pair } from './proMarkets.ts';

export type Side = 'BUY' | 'SELL';
/** What somebody offers at a price, in the smallest units of the coin. */
export type Offer = { price: number; units: bigint; orders: number };
export type PublicTrade = { price: string; size: string; side: Side; symbol: string; timestamp: number };

const SECOND = 1000;
const DEPTH = 60;
/** From one price to the next. */
const STEP = 0.0003;

/** From 0 to 1, always the same for the same words. */
const chance = (...words: (string | number)[]) => (scatter(seedOf(words.join(' ')), 0, 0) + 1) / 2;

/** What strangers offer and pay on the markets of Pro. It all stands around the price of the one market. */
export class Strangers {
  private readonly exchange: Exchange;
  /** What customers have taken out of offers that still stand. */
  private taken = { bucket: 0, units: new Map<string, bigint>() };
  private readonly lotOf: (pair: Pair) => bigint;
  private readonly wealth: number;

  /** Amounts are whole multiples of a market's lot. With twice the wealth, twice as much stands at each price. */
  constructor(
    exchange: Exchange,
    lotOf = ({ coin }: Pair) => 10n ** BigInt(Math.max(0, coin.decimals - 6)),
    wealth = 1,
  ) {
    this.exchange = exchange;
    this.lotOf = lotOf;
    this.wealth = wealth;
  }

  private inLots(pair: Pair, amount: number): bigint {
    const [units, lot] = [BigInt(Math.round(amount * 10 ** pair.coin.decimals)), this.lotOf(pair)];
    return units > lot ? units - (units % lot) : lot;
  }

  /** Offers stand until the next word of the book. */
  private bucket = () => Math.floor(this.exchange.clock.now() / this.exchange.switches.bookMs);

  /** From one price of a book to the next, in whole ticks. */
  step(pair: Pair, time?: number): number {
    const { proMarkets } = this.exchange;
    const scale = 10 ** proMarkets.decimals(pair);
    return Math.max(1, Math.round(proMarkets.price(pair, time) * STEP * scale)) / scale;
  }

  /** Best price first. */
  offers(pair: Pair, side: Side): Offer[] {
    const { proMarkets } = this.exchange;
    const [price, step, decimals] = [proMarkets.price(pair), this.step(pair), proMarkets.decimals(pair)];
    const bucket = this.bucket();
    if (this.taken.bucket !== bucket) this.taken = { bucket, units: new Map() };
    return Array.from({ length: DEPTH }, (_, place) => {
      const away = (place + 1) * step * (side === 'SELL' ? 1 : -1);
      const at = Number((price + away).toFixed(decimals));
      // Between two and two hundred million rupiah at each price, more of it further out.
      const worth = this.wealth * 2_000_000 * 100 ** chance(pair.symbol, side, place, bucket) * (1 + place / 20);
      const all = this.inLots(pair, worth / this.exchange.market.price(pair.coin.code));
      const left = all - (this.taken.units.get(`${pair.symbol} ${side} ${at}`) ?? 0n);
      return { price: at, units: left, orders: 1 + Math.floor(chance(pair.symbol, place, bucket) * 9) };
    }).filter(({ price: at, units }) => at > 0 && units > 0n);
  }

  take(pair: Pair, side: Side, price: number, units: bigint): void {
    const name = `${pair.symbol} ${side} ${price}`;
    this.taken.units.set(name, (this.taken.units.get(name) ?? 0n) + units);
  }

  private countIn = ({ symbol }: Pair, second: number) =>
    Math.floor(chance(symbol, second) * (this.exchange.switches.mostTrades + 1));

  /** One of so many trades within a second. */
  private tradeIn(pair: Pair, second: number, place: number, count: number): PublicTrade {
    const { proMarkets } = this.exchange;
    const side = chance(second, place, pair.symbol) < 0.5 ? 'BUY' : 'SELL';
    const timestamp = second * SECOND + Math.floor(((place + 0.5) * SECOND) / count);
    const price = proMarkets.price(pair, timestamp) + this.step(pair, timestamp) * (side === 'BUY' ? 1 : -1);
    const worth = 300_000 * 300 ** chance(place, second, pair.symbol);
    const size = worth / this.exchange.market.price(pair.coin.code, timestamp);
    return {
      price: price.toFixed(proMarkets.decimals(pair)),
      size: toText(this.inLots(pair, size), pair.coin.decimals),
      side,
      symbol: pair.symbol,
      timestamp,
    };
  }

  /** The latest of the last moments. */
  lastTrade(pair: Pair): PublicTrade | undefined {
    const now = this.exchange.clock.now();
    for (let ago = 0; ago < 20; ago += 1) {
      const second = Math.floor(now / SECOND) - ago;
      const count = this.countIn(pair, second);
      const passed = Math.min(SECOND, now - second * SECOND) / SECOND;
      const place = Math.floor(passed * count - 0.5);
      if (place >= 0) return this.tradeIn(pair, second, place, count);
    }
    return undefined;
  }

  /** Newest first. */
  trades(pair: Pair, ms: number): PublicTrade[] {
    const now = this.exchange.clock.now();
    const seconds = Array.from({ length: Math.ceil(ms / SECOND) + 1 }, (_, ago) => Math.floor(now / SECOND) - ago);
    return seconds
      .flatMap((second) => {
        const count = this.countIn(pair, second);
        return Array.from({ length: count }, (_, back) => this.tradeIn(pair, second, count - 1 - back, count));
      })
      .filter(({ timestamp }) => timestamp <= now);
  }
}

type Level = [price: string, size: string, orders: number];
type Own = { side: Side; price?: string; units?: bigint; filled: bigint };

/** Both sides of a book, the best price first, with customers' orders among the offers. */
export function bookOf({ coin }: Pair, offersOn: (side: Side) => Offer[], own: Own[], depth: number) {
  const side = (name: Side): Level[] => {
    const offers = new Map(offersOn(name).map((offer) => [offer.price, offer]));
    for (const order of own.filter((each) => each.side === name && each.units !== undefined)) {
      const price = Number(order.price);
      const { units, orders } = offers.get(price) ?? { units: 0n, orders: 0 };
      offers.set(price, { price, units: units + order.units! - order.filled, orders: orders + 1 });
    }
    return [...offers.values()]
      .sort((one, other) => (name === 'BUY' ? other.price - one.price : one.price - other.price))
      .slice(0, depth)
      .map(({ price, units, orders }) => [String(price), toText(units, coin.decimals), orders]);
  };
  return { asks: side('SELL'), bids: side('BUY') };
}

type Fill = { symbol: string; side: Side; price: string; traded_size: string; traded_at: number };

/** What customers and strangers have traded on a market lately, newest first. */
export function tapeOf(fills: Fill[], strangers: PublicTrade[], { symbol }: Pair, since: number): PublicTrade[] {
  const own = fills
    .filter((fill) => fill.symbol === symbol && fill.traded_at >= since)
    .map(({ price, traded_size: size, side, traded_at: timestamp }) => ({ price, size, side, symbol, timestamp }));
  return [...own, ...strangers].sort((one, other) => other.timestamp - one.timestamp);
}
