import { randomUUID } from 'node:crypto';
import type { Account, Exchange } from '../../exchange.ts';
import { smaller, toText, toUnits } from '../amounts.ts';
import type { Offer, Side } from '../orderBook.ts';
import { type Reason, reasons } from '../orderReasons.ts';
import type { Pair } from '../proMarkets.ts';
import { accountOf, marginRows, positionRows } from './account.ts';
import { Holdings } from './holdings.ts';
import { FuturesMarket } from './market.ts';
import {
  dollars,
  isAtMarket,
  isClosing,
  isOff,
  isOpen,
  isSameFamily,
  isTakeProfit,
  isTrigger,
  type Order,
  recordOf,
  type Wanted,
} from './orders.ts';
import { DOLLAR_DECIMALS, sizeOf } from './positions.ts';

/** How far single trades stray from the market's price, as a share. */
const STRAY = 0.0005;

const opposite = (side: Side): Side => (side === 'BUY' ? 'SELL' : 'BUY');

type Outcome = { order: object } | { reason: Reason };

/** Customers' orders on the prices of coins. Their money for it lies in the wallet "futures" of the ledger. */
export class Futures {
  private readonly exchange: Exchange;
  private readonly orders: Order[] = [];
  readonly holdings: Holdings;
  readonly market: FuturesMarket;
  /** Calls off the look at a customer's margin. */
  private readonly looks = new Map<Account, () => void>();
  /** Hears at once of each change of a customer's orders, positions or money. */
  readonly listeners = new Set<(account: Account, order?: object) => void>();
  /** The next of these that comes is refused. */
  readonly refusing = new Set<'TAKE_PROFIT' | 'STOP_LOSS'>();

  constructor(exchange: Exchange) {
    this.exchange = exchange;
    this.holdings = new Holdings(exchange, (account) => this.hasChanged(account));
    this.market = new FuturesMarket(exchange, this.orders, this.holdings.fills);
  }

  /** The order, or why there is none. */
  place(account: Account, wanted: Wanted): Outcome {
    const contract = this.exchange.proMarkets.contract(wanted.symbol);
    if (!contract || !this.exchange.proMarkets.isLive(wanted.symbol)) return { reason: reasons.market };
    const now = this.exchange.clock.now();
    const order: Order = {
      ...wanted,
      id: randomUUID(),
      account,
      contract,
      status: 'PLACED',
      units: toUnits(wanted.size, contract.coin.decimals),
      filled: 0n,
      value: 0n,
      isTriggered: false,
      created: now,
      updated: now,
      forget: () => {},
    };
    const reason = this.refusalOf(order);
    if (reason) return { reason };
    this.orders.push(order);
    this.tell(order);
    this.start(order);
    return { order: recordOf(order) };
  }

  /** Closes a whole position, or says why there is nothing to close. */
  close(account: Account, symbol: string, price?: string): Outcome {
    const units = this.holdings.unitsOf(account, symbol);
    const contract = this.exchange.proMarkets.contract(symbol);
    if (!units || !contract) return { reason: reasons.position };
    return this.place(account, {
      client_order_id: randomUUID(),
      exec_inst: 'CLOSE',
      symbol,
      side: units > 0n ? 'SELL' : 'BUY',
      size: toText(sizeOf(units), contract.coin.decimals),
      ...(price === undefined ? { type: 'MARKET' } : { type: 'LIMIT', price }),
    });
  }

  /** False for an order that has ended already. */
  cancel(account: Account, id: string): boolean {
    const order = this.openOrders(account).find((each) => each.id === id);
    if (order) this.end(order);
    return Boolean(order);
  }

  cancelAll(account: Account, symbol?: string): void {
    for (const order of this.openOrders(account)) if (!symbol || order.symbol === symbol) this.end(order);
  }

  private refusalOf(order: Order): Reason | undefined {
    const { account, contract, size, price, stop_price, units } = order;
    const { proMarkets } = this.exchange;
    const terms = proMarkets.terms(contract);
    if (this.orders.some((each) => each.account === account && each.client_order_id === order.client_order_id)) {
      return reasons.twice;
    }
    const prices = [isAtMarket(order) ? undefined : (price ?? ''), isTrigger(order) ? (stop_price ?? '') : undefined];
    if (prices.some((each) => each !== undefined && (isOff(each, terms.price_tick_size) || !Number(each)))) {
      return reasons.tick;
    }
    if (isOff(size, terms.quantity_tick_size) || !units) return reasons.size;
    if (isClosing(order)) {
      if (order.client_order_link_id && this.refusing.delete(isTakeProfit(order) ? 'TAKE_PROFIT' : 'STOP_LOSS')) {
        return reasons.guard;
      }
      return this.closable(order) || this.parentOf(order) ? undefined : reasons.position;
    }
    if (Number(size) < Number(terms.min_size) || Number(size) > Number(terms.max_size)) return reasons.size;
    const after = sizeOf(this.holdings.unitsOf(account, order.symbol) + (order.side === 'BUY' ? units : -units));
    if (dollars(contract, after, proMarkets.price(contract)) > toUnits(terms.max_pos_limit, DOLLAR_DECIMALS)) {
      return reasons.limit;
    }
    if (order.exec_inst?.includes('POST_ONLY') && this.within(order).length) return reasons.crossing;
    const [before, then] = [this.accountOf(account), this.accountOf(account, order)];
    const more = then.orderMargin - before.orderMargin;
    return more > 0n && more > before.available ? reasons.margin : undefined;
  }

  /** How much of the position an order that only closes can take at most. */
  private closable({ account, side, symbol }: Order): bigint {
    const units = this.holdings.unitsOf(account, symbol);
    return units > 0n === (side === 'SELL') ? sizeOf(units) : 0n;
  }

  private left = (order: Order) =>
    isClosing(order) ? smaller(order.units - order.filled, this.closable(order)) : order.units - order.filled;

  private openOrders = (account: Account) => this.orders.filter((order) => order.account === account && isOpen(order));
  private family = (order: Order) => this.openOrders(order.account).filter((other) => isSameFamily(order, other));

  /** The order that still opens the position which another one protects. */
  private parentOf = (order: Order) =>
    isClosing(order) ? this.family(order).find((other) => !isClosing(other)) : undefined;

  private start(order: Order): void {
    // It sleeps until there is a position of its own to protect.
    if (this.parentOf(order)?.filled === 0n) return;
    if (isTrigger(order)) this.awaitTrigger(order);
    else this.enter(order);
  }

  private awaitTrigger(order: Order): void {
    const { contract, exec_inst = '', side } = order;
    const isRising = isTakeProfit(order) === (side === 'SELL');
    const isByLast = exec_inst.includes('LAST');
    const target = Number(order.stop_price);
    order.forget();
    order.forget = this.watch([contract], () => {
      const { proMarkets } = this.exchange;
      // Others may have closed what there was, and the rest of its parent opens a position again.
      if (isClosing(order) && !this.closable(order)) return 0;
      const wayFrom = (price: number) => Math.log(isRising ? target / price : price / target);
      const way = wayFrom(isByLast ? this.market.lastPrice(contract) : proMarkets.markPrice(contract));
      // The last price follows the market with the next trade.
      if (way > 0) return isByLast ? Math.max(0, Math.min(way, wayFrom(proMarkets.price(contract))) - STRAY) : way;
      order.forget();
      order.isTriggered = true;
      this.enter(order);
      return undefined;
    });
  }

  /** What strangers offer for no worse a price than the order names. */
  private within(order: Order): Offer[] {
    const { side, contract, price } = order;
    const offers = this.market.offers(contract, opposite(side));
    if (isAtMarket(order)) return offers;
    return offers.filter((offer) => (side === 'BUY' ? offer.price <= Number(price) : offer.price >= Number(price)));
  }

  private enter(order: Order): void {
    const offered = this.within(order).reduce((sum, { units }) => sum + units, 0n);
    const isAllOrNothing = order.time_in_force === 'FOK' && offered < this.left(order);
    if (!isAllOrNothing) this.match(order, 'Taker');
    if (!isOpen(order)) return;
    if (isAtMarket(order)) this.end(order, order.filled ? 'CANCELED' : 'REJECTED');
    else if (order.time_in_force === 'IOC' || isAllOrNothing) this.end(order);
    else this.wait(order);
  }

  /** Looks again when the price gets there, and each moment while more is wanted than is offered. */
  private wait(order: Order): void {
    const { contract, price, side } = order;
    order.forget = this.watch([contract], () => {
      this.match(order, 'Maker');
      if (!isOpen(order)) return undefined;
      const market = this.exchange.proMarkets.price(contract);
      return Math.max(0, Math.log(side === 'BUY' ? market / Number(price) : Number(price) / market));
    });
  }

  private watch = (contracts: Pair[], look: () => number | undefined) =>
    this.exchange.market.watch([...new Set([...contracts.map(({ coin }) => coin.code), 'USDT'])], look);

  /** Fills as much as is offered. An order that has waited gets the price that it named. */
  private match(order: Order, feeType: 'Maker' | 'Taker'): void {
    for (const offer of this.within(order)) {
      const units = smaller(this.left(order), offer.units);
      if (!isOpen(order) || units <= 0n) break;
      this.market.take(order.contract, opposite(order.side), offer.price, units);
      this.fill(order, units, feeType === 'Maker' ? Number(order.price) : offer.price, feeType);
    }
  }

  /** Somebody trades against a customer's latest waiting order, for a part of what is left of it. */
  tradeAgainst(account: Account, share = 1): void {
    const order = this.openOrders(account).findLast((each) => each.type === 'LIMIT');
    if (!order) return;
    const units = (this.left(order) * BigInt(Math.round(share * 1000))) / 1000n;
    this.fill(order, units, Number(order.price), 'Maker');
  }

  private fill(order: Order, units: bigint, price: number, feeType: 'Maker' | 'Taker'): void {
    const { account, contract, side } = order;
    const value = dollars(contract, units, price);
    const terms = this.exchange.proMarkets.terms(contract);
    const fee = (rate: string) => (value * toUnits(rate, 6)) / 1_000_000n;
    order.filled += units;
    order.value += value;
    order.status = order.filled === order.units ? 'FILLED' : 'PARTIALLY_FILLED';
    if (!isOpen(order)) order.forget();
    this.holdings.add(account, {
      contract,
      side,
      units,
      value,
      fees:
        feeType === 'Maker'
          ? [fee(terms.broker_maker_fee), fee(terms.cfx_maker_fee)]
          : [fee(terms.broker_taker_fee), fee(terms.cfx_taker_fee)],
      fee_type: feeType,
      order_id: order.id,
      trade_type: 'Trades',
    });
    this.tell(order);
    const family = this.family(order);
    // What protects a position wakes up with it, and what has closed it ends the others.
    if (!isClosing(order)) for (const guard of family) if (!guard.isTriggered) this.start(guard);
    if (isClosing(order) && order.status === 'FILLED') for (const other of family) this.end(other);
    this.hasChanged(account);
  }

  /** Nothing more of it is filled. */
  private end(order: Order, status: Order['status'] = 'CANCELED'): void {
    if (!isOpen(order)) return;
    order.forget();
    const sleepers = isClosing(order) || order.filled ? [] : this.family(order);
    const isDone = isClosing(order) && order.filled > 0n && !this.closable(order);
    // There was no more to close.
    if (isDone) order.units = order.filled;
    order.status = isDone ? 'FILLED' : status;
    this.tell(order);
    for (const guard of sleepers) this.end(guard);
  }

  private tell(order: Order): void {
    // Two changes within a millisecond still have an order.
    order.updated = Math.max(order.updated + 1, this.exchange.clock.now());
    for (const hear of this.listeners) hear(order.account, recordOf(order));
  }

  /** Runs after each change of positions or money. */
  hasChanged(account: Account): void {
    for (const order of this.openOrders(account)) {
      if (isClosing(order) && !this.closable(order) && !this.parentOf(order)) this.end(order);
    }
    this.looks.get(account)?.();
    const contracts = this.holdings.open(account).map(({ contract }) => contract);
    if (contracts.length)
      this.looks.set(
        account,
        this.watch(contracts, () => this.lookAtMargin(account)),
      );
    for (const hear of this.listeners) hear(account);
  }

  /** Orders go when nothing is left for them, and positions when nothing is left but what they need. */
  private lookAtMargin(account: Account): number | undefined {
    if (this.accountOf(account).available < 0n) {
      for (const order of this.openOrders(account)) if (!isClosing(order)) this.end(order);
    }
    const { margin, maintenance, markets } = this.accountOf(account);
    if (margin > maintenance) {
      const value = markets.reduce((sum, market) => sum + market.value, 0n);
      return Number(margin - maintenance) / (Number(value) * 1.1);
    }
    this.holdings.takeOver(account, margin);
    this.hasChanged(account);
    return undefined;
  }

  /** Takes a position, or a part of it, from a customer who hasn't asked for that. */
  endPosition(account: Account, symbol: string, trade_type: 'ADL' | 'Settlement', share?: number): void {
    const position = this.holdings.open(account).find(({ contract }) => contract.symbol === symbol);
    if (!position) return;
    this.holdings.end(account, position, this.exchange.proMarkets.markPrice(position.contract), { trade_type }, share);
    this.hasChanged(account);
  }

  private accountOf = (account: Account, wanted?: Order) =>
    accountOf(this.exchange, account.id, this.holdings.of(account), [
      ...this.openOrders(account),
      ...(wanted ? [wanted] : []),
    ]);

  /** One for each market on which the customer has ever traded or orders now. */
  positionsOf = (account: Account, { isOpen: isHeld = false } = {}) =>
    positionRows(this.exchange, this.accountOf(account)).filter(({ is_open }) => is_open || !isHeld);
  marginsOf = (account: Account) => marginRows(this.exchange, account.id, this.accountOf(account));
  withdrawableOf = (account: Account): bigint => this.accountOf(account).withdrawable;

  /** A customer's orders, newest first. */
  ordersOf = (account: Account, { isWaiting = false } = {}) =>
    this.orders
      .filter((order) => order.account === account && (!isWaiting || isOpen(order)))
      .reverse()
      .map(recordOf);

  /** A customer's trades and funding payments, newest first. */
  fillsOf = (account: Account) =>
    this.holdings.fills
      .filter((fill) => fill.account === account)
      .map(({ account: _, price, ...fill }) => ({ ...fill, traded_price: price }));
}
