import type { Exchange } from './exchange.ts';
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

  constructor(exchange: Exchange) {
    this.exchange = exchange;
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
      const worth = 2_000_000 * 100 ** chance(pair.symbol, side, place, bucket) * (1 + place / 20);
      const size = worth / this.exchange.market.price(pair.coin.code);
      const units = BigInt(Math.round(size * 10 ** Math.min(pair.coin.decimals, 6)));
      const all = units * 10n ** BigInt(pair.coin.decimals - Math.min(pair.coin.decimals, 6));
      const left = all - (this.taken.units.get(`${pair.symbol} ${side} ${at}`) ?? 0n);
      return { price: at, units: left, orders: 1 + Math.floor(chance(pair.symbol, place, bucket) * 9) };
    }).filter(({ price: at, units }) => at > 0 && units > 0n);
  }

  take(pair: Pair, side: Side, price: number, units: bigint): void {
    const name = `${pair.symbol} ${side} ${price}`;
    this.taken.units.set(name, (this.taken.units.get(name) ?? 0n) + units);
  }

  /** What they have traded in one second. */
  private tradesIn(pair: Pair, second: number): PublicTrade[] {
    const { proMarkets } = this.exchange;
    const count = Math.floor(chance(pair.symbol, second) * 4);
    return Array.from({ length: count }, (_, place) => {
      const side = chance(second, place, pair.symbol) < 0.5 ? 'BUY' : 'SELL';
      const timestamp = second * SECOND + Math.floor(((place + 0.5) * SECOND) / count);
      const price = proMarkets.price(pair, timestamp) + this.step(pair, timestamp) * (side === 'BUY' ? 1 : -1);
      const worth = 300_000 * 300 ** chance(place, second, pair.symbol);
      const size = worth / this.exchange.market.price(pair.coin.code, timestamp);
      return {
        price: price.toFixed(proMarkets.decimals(pair)),
        size: size.toFixed(Math.min(pair.coin.decimals, 6)),
        side,
        symbol: pair.symbol,
        timestamp,
      };
    });
  }

  /** Newest first. */
  trades(pair: Pair, ms: number): PublicTrade[] {
    const now = this.exchange.clock.now();
    const seconds = Array.from({ length: Math.ceil(ms / SECOND) + 1 }, (_, ago) => Math.floor(now / SECOND) - ago);
    return seconds
      .flatMap((second) => this.tradesIn(pair, second).reverse())
      .filter(({ timestamp }) => timestamp <= now);
  }
}
