import type { Clock } from './clock.ts';

const SECOND = 1000;
const DAY = 86_400 * SECOND;

/**
 * Waves from seconds to years. The longer one takes, the higher it is, which is how real prices wander; the longest stay
 * lower, or a coin would be worth ten times its usual price now and then.
 */
const WAVES = Array.from({ length: 17 }, (_, index) => {
  const period = 2 * SECOND * 3 ** index;
  return { period, height: Math.min(Math.sqrt(period / DAY), 12) };
});

export type Priced = {
  code: string;
  /** Rupiah for one of it, around which its price wanders. */
  basePrice: number;
  /** How far it moves on a usual day: 0.03 is three per cent. */
  swing: number;
};

/** A number from -1 to 1 that looks random, and is the same at each call. */
export function scatter(seed: number, wave: number, index: number): number {
  let hash = Math.imul(seed ^ Math.imul(wave + 1, 0x9e3779b1), 0x85ebca6b) ^ Math.imul(index, 0xc2b2ae35);
  hash = Math.imul(hash ^ (hash >>> 15), 0x2c1b3c6d);
  hash = Math.imul(hash ^ (hash >>> 12), 0x297a2d39);
  return (hash ^ (hash >>> 15)) / 0x80000000;
}

export const seedOf = (text: string) =>
  [...text].reduce((hash, letter) => Math.imul(hash ^ letter.charCodeAt(0), 0x01000193), 0x811c9dc5);

/** Dear coins trade in whole rupiah, cheap ones in fractions. */
export const decimalsOf = (price: number) =>
  price >= 1000 ? 0 : price >= 100 ? 1 : price >= 10 ? 2 : price >= 1 ? 4 : 8;
const inTicks = (price: number): number => Number(price.toFixed(decimalsOf(price)));

/** Rupiah for one coin at a moment. Far-away moments cost as little as the present one. */
export function priceAt({ code, basePrice, swing }: Priced, time: number, seed = 0): number {
  if (!swing) return basePrice;
  const own = seedOf(code) ^ seed;
  const moment = Math.floor(time / SECOND) * SECOND;
  let height = 0;
  WAVES.forEach((wave, number) => {
    const place = moment / wave.period + number / WAVES.length;
    const index = Math.floor(place);
    const part = place - index;
    const ease = part * part * (3 - 2 * part);
    const from = scatter(own, number, index);
    height += wave.height * (from + ease * (scatter(own, number, index + 1) - from));
  });
  return inTicks(basePrice * Math.exp(swing * height));
}

/** No price moves further than this within a time, as a share of its swing. */
const furthestMove = (ms: number) =>
  WAVES.reduce((sum, { period, height }) => sum + height * Math.min(2, (3 * ms) / period), 0);
const STRIDES = Array.from({ length: 26 }, (_, power) => SECOND * 2 ** power).map(
  (ms) => [ms, furthestMove(ms)] as const,
);

const BUY_SPREAD = 1.002;
const SELL_SPREAD = 0.998;

export type Candle = { time: number; open: number; high: number; low: number; close: number };

/** The one source of prices: whatever tells one asks here. */
export class Market {
  private readonly clock: Clock;
  private readonly coinOf: (code: string) => Priced;
  /** Prices that a test has set, each from its time on; without a price the market moves freely again. */
  private readonly settings = new Map<string, { from: number; price?: number }[]>();
  private readonly watches = new Set<{ codes: string[]; look: () => void }>();

  constructor(clock: Clock, coinOf: (code: string) => Priced) {
    this.clock = clock;
    this.coinOf = coinOf;
  }

  price(code: string, time = this.clock.now()): number {
    return this.setPrice(code, time) ?? priceAt(this.coinOf(code), time);
  }
  /** What somebody has set, also for what isn't a coin. */
  setPrice = (name: string, time = this.clock.now()): number | undefined =>
    this.settings.get(name)?.findLast(({ from }) => from <= time)?.price;

  /** What a customer pays for one, and what they get for one. */
  buyPrice = (code: string): number => inTicks(this.price(code) * BUY_SPREAD);
  sellPrice = (code: string): number => inTicks(this.price(code) * SELL_SPREAD);

  /**
   * Sets a price, which then stands still; without one the market moves freely again. The price of something else than a coin
   * names the coin that it stands on.
   */
  hold(name: string, price?: number, code = name): void {
    const settings = this.settings.get(name) ?? [];
    this.settings.set(name, [...settings, { from: this.clock.now(), price }]);
    for (const watch of [...this.watches]) if (watch.codes.includes(code)) watch.look();
  }

  private isHeld = (code: string) => this.settings.get(code)?.at(-1)?.price !== undefined;

  /** By how many per cent a price has moved since a time. */
  changeSince(code: string, time: number): number {
    const before = this.price(code, time);
    return Number((((this.price(code) - before) / before) * 100).toFixed(2));
  }

  /** Rupiah that changed hands within a day, as a share of all there is: the more a price moves, the more. */
  turnover = (code: string): number => 0.004 + Math.abs(this.changeSince(code, this.clock.now() - DAY)) / 100;

  /** What the price did in a span of time, as far as that has passed. */
  candle(code: string, time: number, span: number): Candle {
    const end = Math.min(time + span, this.clock.now());
    // Steps that divide each other: what a short candle has seen, a longer one may miss, but never the other way round.
    const step = [SECOND, 10 * SECOND, 60 * SECOND, 600 * SECOND, 3600 * SECOND, 6 * 3600 * SECOND].find(
      (ms) => span / ms <= 60,
    );
    const prices = [this.price(code, time)];
    for (let moment = time; moment < end; moment += step ?? DAY) prices.push(this.price(code, moment));
    prices.push(this.price(code, end));
    return { time, open: prices[0]!, high: Math.max(...prices), low: Math.min(...prices), close: prices.at(-1)! };
  }

  /**
   * Looks at prices again before they can have moved further than the last look said, and whenever one of them is set.
   * 0.01 is one per cent, and after 0 a second passes; who answers nothing looks no more. The answer calls it off.
   */
  watch(codes: string[], look: () => number | undefined): () => void {
    let forget = () => {};
    const watch = {
      codes,
      look: () => {
        forget();
        const distance = look();
        if (distance === undefined) this.watches.delete(watch);
        if (!this.watches.has(watch)) return;
        if (distance && codes.every(this.isHeld)) return;
        // Prices far from where they matter can't get there soon, so nobody has to look at each second of a year.
        const swing = codes.reduce((sum, code) => sum + this.coinOf(code).swing, 0);
        const way = (distance ?? 0) / (swing || 1);
        const [stride] = STRIDES.findLast(([, move]) => move < way) ?? STRIDES[0]!;
        forget = this.clock.at(this.clock.now() + stride, watch.look);
      },
    };
    this.watches.add(watch);
    // Not at once: whoever waits has to know first how to call it off.
    forget = this.clock.at(this.clock.now(), watch.look);
    return () => {
      this.watches.delete(watch);
      forget();
    };
  }

  /** Calls once, at the very second in which a price has risen or fallen to a target; the answer calls it off. */
  whenReached(code: string, direction: 'rise' | 'fall', target: number, action: () => void): () => void {
    const stop = this.watch([code], () => {
      const price = this.price(code);
      if (direction === 'rise' ? price < target : price > target) return Math.abs(Math.log(target / price));
      stop();
      action();
      return undefined;
    });
    return stop;
  }
}
