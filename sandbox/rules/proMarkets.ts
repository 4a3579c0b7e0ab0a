import type { Exchange } from '../exchange.ts';
import type { Coin } from './coins.ts';
import { decimalsOf, type Priced, seedOf } from './market.ts';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
/** From one funding payment to the next. */
export const FUNDING_MS = 8 * HOUR;

/** What a coin trades against, besides rupiah. */
const againstDollars = ['BTC', 'ETH', 'SOL', 'BNB', 'XRP'];
/** Nobody takes rupiah for it. */
const ONLY_AGAINST_DOLLARS = 'CRV';
/** No contract stands on what doesn't move. */
const withoutFutures = ['IDR', 'USDT', 'USDC', 'DVQ'];

export type Pair = { symbol: string; coin: Coin; quote: 'IDR' | 'USDT' };
type State = 'LIVE' | 'MAINTENANCE' | 'OFF';

/** What a market did within the last day. */
type Day = { open: number; high: number; low: number; volume: number };

/** Dollars have cents, and cheap coins more decimals than that. */
const dollarDecimals = (price: number) => Math.max(decimalsOf(price), price < 100 ? 4 : 2);

/** The markets of the professional area. Their prices are those of the one market, in rupiah or in USDT. */
export class ProMarkets {
  private readonly exchange: Exchange;
  private readonly days = new Map<string, { minute: number; day: Day }>();
  /** Futures that are not live, by symbol; "*" stands for all others. */
  readonly states: Record<string, State> = { 'LTCUSDT-PERP': 'MAINTENANCE', 'ATOMUSDT-PERP': 'OFF' };

  constructor(exchange: Exchange) {
    this.exchange = exchange;
  }

  private listed = () => this.exchange.coins.filter((coin) => coin.code !== 'IDR' && !this.exchange.isUpcoming(coin));

  pairs(): Pair[] {
    const pair = (coin: Coin, quote: Pair['quote']): Pair => ({ symbol: `${coin.code}-${quote}`, coin, quote });
    const coins = this.listed();
    const inDollars = [...againstDollars, ONLY_AGAINST_DOLLARS];
    return [
      ...coins.filter(({ code }) => code !== ONLY_AGAINST_DOLLARS).map((coin) => pair(coin, 'IDR')),
      ...coins.filter(({ code }) => inDollars.includes(code)).map((coin) => pair(coin, 'USDT')),
    ];
  }
  pair = (symbol: string): Pair | undefined => this.pairs().find((pair) => pair.symbol === symbol);

  /** Whether it is switched off, alone or with all others. */
  isClosed({ coin }: Pair): boolean {
    const { status, features, tokens } = this.exchange.proStatus as { status: State } & Record<
      'features' | 'tokens',
      Record<string, unknown>
    >;
    const own = tokens[coin.code] as { trade?: State } | undefined;
    return [status, features.trade ?? 'LIVE', own?.trade ?? 'LIVE'].some((state) => state !== 'LIVE');
  }

  decimals = ({ coin, quote }: Pair): number =>
    quote === 'IDR'
      ? decimalsOf(coin.basePrice)
      : dollarDecimals(coin.basePrice / this.exchange.coin('USDT').basePrice);

  price(pair: Pair, time?: number): number {
    const { market } = this.exchange;
    const set = market.setPrice(pair.symbol, time);
    if (set !== undefined) return set;
    const price = market.price(pair.coin.code, time);
    const inQuote = pair.quote === 'IDR' ? price : price / market.price('USDT', time);
    return Number(inQuote.toFixed(this.decimals(pair)));
  }

  candle(pair: Pair, time: number, span: number) {
    const { clock, market } = this.exchange;
    const candle = market.candle(pair.coin.code, time, span);
    // The one that is still moving closes at the price of this moment.
    const dollar = pair.quote === 'IDR' ? 1 : market.price('USDT', Math.min(time + span, clock.now()));
    const volume = (this.volume(pair.coin) * span) / DAY;
    const inQuote = (price: number) => Number((price / dollar).toFixed(this.decimals(pair)));
    const [open, high, low, close] = [candle.open, candle.high, candle.low, candle.close].map(inQuote);
    return { time, open: open!, high: high!, low: low!, close: close!, volume };
  }

  /** How much of a coin changes hands in a day. */
  private volume = ({ code, supply }: Priced & { supply: number }) =>
    Number((supply * this.exchange.market.turnover(code) * 0.01).toFixed(4));

  /** Looking back over a day takes a while, so that happens once a minute. */
  private day(pair: Pair): Day {
    const now = this.exchange.clock.now();
    const minute = Math.floor(now / MINUTE);
    const known = this.days.get(pair.symbol);
    if (known?.minute === minute) return known.day;
    const { open, high, low, volume } = this.candle(pair, now - DAY, DAY);
    const day = { open, high, low, volume };
    this.days.set(pair.symbol, { minute, day });
    return day;
  }

  ticker(pair: Pair) {
    const now = this.exchange.clock.now();
    const { open, high, low, volume } = this.day(pair);
    const price = this.price(pair);
    return {
      symbol: pair.symbol,
      c: String(price),
      change: ((price - open) / open).toFixed(6),
      o: String(open),
      h: String(Math.max(high, price)),
      l: String(Math.min(low, price)),
      v: String(volume),
      v_quote: (volume * price).toFixed(2),
      from: Math.floor((now - DAY) / SECOND),
      to: Math.floor(now / SECOND),
    };
  }

  /** The coins that futures are traded on: about a third of all. */
  contracts(): Pair[] {
    const coins = this.listed().filter(({ code }) => !withoutFutures.includes(code));
    return coins
      .slice(0, Math.ceil(this.exchange.coins.length / 3) + 6)
      .map((coin) => ({ symbol: `${coin.code}USDT-PERP`, coin, quote: 'USDT' }));
  }
  contract = (symbol: string): Pair | undefined => this.contracts().find((pair) => pair.symbol === symbol);

  /** Changes every eight hours: longs pay shorts when it is above zero. */
  fundingRate = (symbol: string, time: number) =>
    (((seedOf(symbol + Math.floor(time / FUNDING_MS)) >>> 0) % 400) / 1e6 - 0.0001).toFixed(6);

  /** What was paid in a span of time, newest first. */
  fundingRates(contract: Pair, from: number, to: number) {
    const last = Math.floor(to / FUNDING_MS);
    const count = Math.max(0, last - Math.ceil(from / FUNDING_MS) + 1);
    return Array.from({ length: Math.min(count, 1000) }, (_, back) => {
      const timestamp = (last - back) * FUNDING_MS;
      return { timestamp, funding_rate: this.fundingRate(contract.symbol, timestamp - 1) };
    });
  }

  /** What an order has to keep to, and what it costs. None of it moves with the price. */
  terms(contract: Pair) {
    const { symbol, coin } = contract;
    const decimals = this.decimals(contract);
    const price = coin.basePrice / this.exchange.coin('USDT').basePrice;
    const lot = price > 1000 ? '0.001' : price > 10 ? '0.1' : '1';
    return {
      symbol,
      price_tick_size: (1 / 10 ** decimals).toFixed(decimals),
      quantity_tick_size: lot,
      min_price: (1 / 10 ** decimals).toFixed(decimals),
      max_price: String(Math.ceil(price * 100)),
      min_size: lot,
      max_size: String(Math.ceil(2_000_000 / price)),
      max_pos_limit: '2000000',
      initial_margin_requirement: ['BTC', 'ETH'].includes(coin.code) ? '0.02' : '0.04',
      maker_fee: '0.0002',
      taker_fee: '0.0005',
      broker_maker_fee: '0.0001',
      broker_taker_fee: '0.0002',
      cfx_maker_fee: '0.0001',
      cfx_taker_fee: '0.0003',
    };
  }

  isLive = (symbol: string) => (this.states[symbol] ?? this.states['*'] ?? 'LIVE') === 'LIVE';

  instrument(contract: Pair) {
    const { symbol, coin } = contract;
    const now = this.exchange.clock.now();
    return {
      ...this.terms(contract),
      status: this.states[symbol] ?? this.states['*'] ?? 'LIVE',
      underlying_asset: coin.code,
      settlement_asset: 'USDT',
      funding_rate: this.fundingRate(symbol, now),
      predicted_funding_rate: this.fundingRate(symbol, now + FUNDING_MS),
      funding_interval_ms: FUNDING_MS,
      next_funding_timestamp: (Math.floor(now / FUNDING_MS) + 1) * FUNDING_MS,
    };
  }

  /** The price by which positions are measured. Single trades don't move it. */
  markPrice = (contract: Pair): number =>
    this.exchange.market.setPrice(`${contract.symbol} mark`) ?? this.price(contract);

  perpsTicker(contract: Pair) {
    const now = this.exchange.clock.now();
    const { open, high, low, volume } = this.day(contract);
    const price = this.exchange.futures.market.lastPrice(contract);
    return {
      symbol: contract.symbol,
      last_price: String(price),
      prev_price_24h: String(open),
      high_24h: String(Math.max(high, price)),
      low_24h: String(Math.min(low, price)),
      vol_24h: String(volume),
      mark_price: String(this.markPrice(contract)),
      funding_rate: this.fundingRate(contract.symbol, now),
      predicted_funding_rate: this.fundingRate(contract.symbol, now + FUNDING_MS),
      open_interest: String(Math.round(volume / 3)),
      last_updated_at: now,
    };
  }

  /** What is sought after, and what came last. */
  stats() {
    const moved = (pairs: Pair[]) =>
      [...pairs]
        .sort((one, other) => this.day(other).volume * this.price(other) - this.day(one).volume * this.price(one))
        .slice(2, 9)
        .map(({ symbol }) => ({ symbol }));
    const newest = (pairs: Pair[]) => pairs.slice(-4).map(({ symbol }) => ({ symbol }));
    const pairs = this.pairs().filter(({ quote }) => quote === 'IDR');
    const contracts = this.contracts();
    return {
      pro: { trending: moved(pairs), new_listings: newest(pairs) },
      perps: { trending: moved(contracts).map(({ symbol }) => symbol), new_listings: newest(contracts) },
    };
  }
}
