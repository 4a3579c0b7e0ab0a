import { randomUUID } from 'node:crypto';
import type { Account, Exchange } from '../exchange.ts';
import { smaller, toText, toUnits } from './amounts.ts';
import { TRADE_LIMITS } from './deals.ts';
import { bookOf, type Offer, type PublicTrade, type Side, Strangers, tapeOf } from './orderBook.ts';
import { type Reason, reasons } from './orderReasons.ts';
import type { Pair } from './proMarkets.ts';

const PATIENCE = 2000;
/** What the exchange, the state and the bourse take, in hundred-thousandths of the value. */
const WHOLE = 100_000n;
const FEES = { maker: 100n, taker: 150n, ppn: 110n, pph: 100n, cfx: 20n };
/** Rupiah have no fractions here, and dollars six decimals. */
const decimalsOfQuote = { IDR: 0, USDT: 6 };

export type Wanted = {
  client_order_id: string;
  symbol: string;
  side: Side;
  type: 'LIMIT' | 'MARKET';
  price?: string;
  size?: string;
  notional?: string;
  time_in_force?: 'GTC' | 'IOC' | 'FOK';
  exec_inst?: string;
};

type Order = Wanted & {
  id: string;
  account: Account;
  pair: Pair;
  status: 'PLACED' | 'PARTIALLY_FILLED' | 'FILLED' | 'CANCELED';
  /** In the smallest units: what was ordered, what was filled of it, what that came to, and what is held for the rest. */
  units?: bigint;
  filled: bigint;
  value: bigint;
  held: bigint;
  created: number;
  updated: number;
  forget: () => void;
};

type Fill = {
  trade_id: string;
  order_id: string;
  account: Account;
  symbol: string;
  side: Side;
  price: string;
  traded_size: string;
  fee: string;
  fee_asset: string;
  fee_type: 'MAKER' | 'TAKER';
  traded_at: number;
};

/** A price as a whole number of its last decimals, for sums without fractions. */
const PRECISION = 8;
const exact = (price: number | string) => toUnits(Number(price).toFixed(PRECISION), PRECISION);

/** Customers' orders on the markets of Pro: they stand in the books, and are filled by what strangers offer. */
export class SpotTrading {
  private readonly exchange: Exchange;
  readonly strangers: Strangers;
  private readonly orders: Order[] = [];
  private readonly fills: Fill[] = [];
  /** Hears of each change of an order, at once. */
  readonly listeners = new Set<(account: Account, order: { symbol: string }) => void>();

  constructor(exchange: Exchange) {
    this.exchange = exchange;
    this.strangers = new Strangers(exchange);
  }

  /** Whoever stakes pays the exchange less. */
  feesOf(account?: Account): typeof FEES {
    const paid = 10n - BigInt(this.exchange.earn.levelOf(account));
    return { ...FEES, maker: (FEES.maker * paid) / 10n, taker: (FEES.taker * paid) / 10n };
  }

  /** What so much of a coin costs, in the smallest units of the quote. Whoever pays pays the last fraction as well. */
  private worth({ coin, quote }: Pair, units: bigint, price: number | string, isUp = false): bigint {
    const scale = 10n ** BigInt(coin.decimals + PRECISION - decimalsOfQuote[quote]);
    const product = units * exact(price);
    return product / scale + (isUp && product % scale ? 1n : 0n);
  }

  /** How much of a coin that buys. */
  private boughtFor = ({ coin, quote }: Pair, value: bigint, price: number) =>
    (value * 10n ** BigInt(coin.decimals + PRECISION - decimalsOfQuote[quote])) / exact(price);

  /** The order, or why there is none. */
  place(account: Account, wanted: Wanted): { order: object } | { reason: Reason } {
    const { exchange } = this;
    const pair = exchange.proMarkets.pair(wanted.symbol);
    if (!pair || exchange.proMarkets.isClosed(pair)) return { reason: reasons.market };
    if (this.orders.some((order) => order.account === account && order.client_order_id === wanted.client_order_id)) {
      return { reason: reasons.twice };
    }
    const { side, type, price, size, notional } = wanted;
    const decimals = exchange.proMarkets.decimals(pair);
    if (type === 'LIMIT' && (price?.split('.')[1] ?? '').length > decimals) return { reason: reasons.tick };

    const units = size === undefined ? undefined : toUnits(size, pair.coin.decimals);
    const budget = notional === undefined ? undefined : toUnits(notional, decimalsOfQuote[pair.quote]);
    const value = budget ?? this.worth(pair, units ?? 0n, price ?? exchange.proMarkets.price(pair), true);
    const inRupiah = pair.quote === 'IDR' ? value : value / 60n;
    if (inRupiah < TRADE_LIMITS.min || inRupiah > TRADE_LIMITS.max) return { reason: reasons.size };

    const now = exchange.clock.now();
    const order: Order = {
      ...wanted,
      id: randomUUID(),
      account,
      pair,
      status: 'PLACED',
      units,
      filled: 0n,
      value: 0n,
      held: side === 'BUY' ? value : units!,
      created: now,
      updated: now,
      forget: () => {},
    };
    const offered = this.within(order).reduce((sum, offer) => sum + offer.units, 0n);
    if (order.exec_inst === 'POST_ONLY' && offered > 0n) return { reason: reasons.crossing };
    try {
      this.move(order, [
        ['pro', this.paidIn(order), -order.held],
        ['proHeld', this.paidIn(order), order.held],
      ]);
    } catch {
      return { reason: reasons.balance };
    }
    this.orders.push(order);
    this.tell(order);
    const isAllOrNothing = order.time_in_force === 'FOK' && offered < units!;
    if (!isAllOrNothing) this.match(order, 'TAKER');
    if (this.isOpen(order)) {
      if (type === 'MARKET' || order.time_in_force === 'IOC' || isAllOrNothing) this.end(order);
      else this.wait(order);
    }
    return { order: this.record(order) };
  }

  private isOpen = ({ status, held }: Order) => (status === 'PLACED' || status === 'PARTIALLY_FILLED') && held > 0n;
  private paidIn = ({ side, pair }: Order) => (side === 'BUY' ? pair.quote : pair.coin.code);
  private gotIn = ({ side, pair }: Order) => (side === 'BUY' ? pair.coin.code : pair.quote);

  private move({ id, account }: Order, movements: ['pro' | 'proHeld', string, bigint][]): void {
    const entries = movements.map(([wallet, currency, units]) => ({ account: account.id, wallet, currency, units }));
    this.exchange.ledger.post('pro_trading', id, entries);
  }

  /** What strangers offer for no worse a price than the order names. */
  private within({ side, pair, price }: Order): Offer[] {
    const offers = this.strangers.offers(pair, side === 'BUY' ? 'SELL' : 'BUY');
    if (price === undefined) return offers;
    return offers.filter((offer) => (side === 'BUY' ? offer.price <= Number(price) : offer.price >= Number(price)));
  }

  /** Fills as much as is offered. An order that has waited gets the price that it named. */
  private match(order: Order, feeType: Fill['fee_type']): void {
    for (const offer of this.within(order)) {
      const price = feeType === 'MAKER' ? Number(order.price) : offer.price;
      const left =
        order.units === undefined ? this.boughtFor(order.pair, order.held, price) : order.units - order.filled;
      const units = smaller(left, offer.units);
      if (units <= 0n) break;
      this.strangers.take(order.pair, order.side === 'BUY' ? 'SELL' : 'BUY', offer.price, units);
      this.fill(order, units, price, feeType);
    }
  }

  private fill(order: Order, units: bigint, price: number, feeType: Fill['fee_type']): void {
    const { side, pair } = order;
    const isBuy = side === 'BUY';
    const value = this.worth(pair, units, price, isBuy);
    const got = isBuy ? units : value;
    const fees = this.feesOf(order.account);
    const rate = (feeType === 'MAKER' ? fees.maker : fees.taker) + (isBuy ? fees.ppn : fees.pph) + fees.cfx;
    const fee = (got * rate) / WHOLE;
    const paid = isBuy ? smaller(value, order.held) : units;
    this.move(order, [
      ['proHeld', this.paidIn(order), -paid],
      ['pro', this.gotIn(order), got - fee],
    ]);
    order.held -= paid;
    order.filled += units;
    order.value += value;
    const isDone = order.units === undefined ? false : order.filled === order.units;
    order.status = isDone ? 'FILLED' : 'PARTIALLY_FILLED';
    this.fills.unshift({
      trade_id: randomUUID(),
      order_id: order.id,
      account: order.account,
      symbol: pair.symbol,
      side,
      price: price.toFixed(this.exchange.proMarkets.decimals(pair)),
      traded_size: toText(units, pair.coin.decimals),
      fee: toText(fee, isBuy ? pair.coin.decimals : decimalsOfQuote[pair.quote]),
      fee_asset: this.gotIn(order),
      fee_type: feeType,
      traded_at: this.exchange.clock.now(),
    });
    // At a better price than named, some of what was held is left.
    if (isDone) this.release(order);
    this.tell(order);
  }

  private release(order: Order): void {
    order.forget();
    this.move(order, [
      ['proHeld', this.paidIn(order), -order.held],
      ['pro', this.paidIn(order), order.held],
    ]);
    order.held = 0n;
  }

  /** Looks again when the price gets there, and every moment while more is wanted than is offered. */
  private wait(order: Order): void {
    const { clock, market } = this.exchange;
    const { side, pair, price } = order;
    const isBuy = side === 'BUY';
    // The market's price lies between what is offered and what is paid.
    const middle = Number(price) + this.strangers.step(pair) * (isBuy ? -1 : 1);
    const inRupiah = middle * (pair.quote === 'IDR' ? 1 : market.price(pair.quote));
    order.forget = market.whenReached(pair.coin.code, isBuy ? 'fall' : 'rise', inRupiah, () => {
      this.match(order, 'MAKER');
      if (this.isOpen(order)) order.forget = clock.at(clock.now() + PATIENCE, () => this.wait(order));
    });
  }

  /** Nothing more of it is filled, and what was held is free again. */
  private end(order: Order): void {
    this.release(order);
    // What a buyer named in money is never spent to the last fraction.
    if (order.units !== undefined || !order.filled) order.status = 'CANCELED';
    this.tell(order);
  }

  /** False for an order that has ended already. */
  cancel(account: Account, id: string): boolean {
    const order = this.orders.find((each) => each.id === id && each.account === account);
    if (!order || !this.isOpen(order)) return false;
    this.end(order);
    return true;
  }

  cancelAll(account: Account): void {
    for (const order of this.orders) if (order.account === account && this.isOpen(order)) this.end(order);
  }

  /** Somebody trades against a customer's latest open order, for a part of what is left of it. */
  tradeAgainst(account: Account, share = 1): void {
    const order = this.orders.findLast((each) => each.account === account && this.isOpen(each));
    if (!order?.units) return;
    const left = order.units - order.filled;
    this.fill(
      order,
      share === 1 ? left : (left * BigInt(Math.round(share * 1000))) / 1000n,
      Number(order.price),
      'MAKER',
    );
  }

  private tell(order: Order): void {
    // Two changes within a millisecond still have an order.
    order.updated = Math.max(order.updated + 1, this.exchange.clock.now());
    for (const hear of this.listeners) hear(order.account, this.record(order));
  }

  record(order: Order) {
    const { pair, filled, value } = order;
    const decimals = decimalsOfQuote[pair.quote];
    const scale = 10n ** BigInt(pair.coin.decimals + PRECISION - decimals);
    return {
      order_id: order.id,
      client_order_id: order.client_order_id,
      symbol: order.symbol,
      side: order.side,
      type: order.type,
      price: order.price,
      size: order.size,
      notional: order.notional,
      cum_size: toText(filled, pair.coin.decimals),
      cum_value: toText(value, decimals),
      cum_price: filled ? toText((value * scale) / filled, PRECISION) : undefined,
      exec_inst: order.exec_inst,
      time_in_force: order.time_in_force,
      status: order.status,
      created_at: order.created,
      updated_at: order.updated,
    };
  }

  /** A customer's orders, newest first. */
  ordersOf = (account: Account, { isOpen = false } = {}) =>
    this.orders
      .filter((order) => order.account === account && (!isOpen || this.isOpen(order)))
      .reverse()
      .map((order) => this.record(order));

  /** A customer's fills, newest first. */
  fillsOf = (account: Account) =>
    this.fills.filter((fill) => fill.account === account).map(({ account: _, ...fill }) => fill);

  book(pair: Pair, depth: number) {
    const own = this.orders.filter((order) => order.symbol === pair.symbol && this.isOpen(order));
    return bookOf(pair, (side) => this.strangers.offers(pair, side), own, depth);
  }

  /** What has been traded on a market lately by anybody, newest first. */
  tape = (pair: Pair, ms: number): PublicTrade[] =>
    tapeOf(this.fills, this.strangers.trades(pair, ms), pair, this.exchange.clock.now() - ms);
}
