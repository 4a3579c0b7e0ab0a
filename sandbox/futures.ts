/*
 * Takes customers' futures orders, fills them against the offers of strangers and keeps the
 * positions, fills and wallet payments that follow. An order goes from place through refusalOf to
 * start, which lets it sleep, awaits its trigger or enters it at once; match then calls fill, and
 * fill books the trade through add. Each fill leads to a new look at related orders and at the
 * account's margin, which can end orders or hand positions to the insurance fund. Price watches
 * drive what waits, and the clock drives funding.
 */
import { randomUUID } from 'node:crypto';
import { toText, toUnits } from './amounts.ts';
import type { Account, Exchange } from './exchange.ts';
import { seedOf } from './market.ts';
import { bookOf, type Offer, type PublicTrade, type Side, Strangers, tapeOf } from './orderBook.ts';
import { accountOf, marginRows, positionRows } from './perps/account.ts';
import {
  dollars,
  type Fill,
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
} from './perps/orders.ts';
import { DOLLAR_DECIMALS, type Position, sizeOf, smaller, trade } from './perps/positions.ts';
import { type Reason, reasons } from './perps/reasons.ts';
import { FUNDING_MS, type Pair } from './proMarkets.ts';

/** How far single trades stray from the market's price, as a share. */
const STRAY = 0.0005;

/** The fund that pays when the margin of a position was not enough. */
const INSURANCE = 'insurance-fund';

const DAY = 86_400_000;

const opposite = (side: Side): Side => (side === 'BUY' ? 'SELL' : 'BUY');

/** Customers' orders and positions on the prices of coins. Their money for it lies in the wallet "futures" of the ledger. */
export class Futures {
  private readonly exchange: Exchange;
  private readonly strangers: Strangers;
  /**
   * A short has negative units. A closed position stays in its map with zero units, so code that
   * wants live ones goes through held.
   */
  private readonly positions = new Map<Account, Map<string, Position>>();
  /**
   * Oldest first. Ended orders stay in the list, so their client_order_id still counts as used and
   * ordersOf can show them.
   */
  private readonly orders: Order[] = [];
  /**
   * Newest first, funding payments included. lastPrice and moment rely on that order, which
   * addToHistory keeps.
   */
  private readonly fills: Fill[] = [];
  /** Calls off the look at a customer's margin. */
  private readonly looks = new Map<Account, () => void>();
  /**
   * The time of the funding that is booked on the clock. Once it has passed, nothing is booked and
   * awaitFunding may book again.
   */
  private nextFunding = 0;
  /** Hears at once of each change of a customer's orders, positions or money. */
  readonly listeners = new Set<(account: Account, order?: object) => void>();
  /** How many of the next take profits and stop losses are refused. */
  guardsToRefuse = 0;
  /** Markets on which nobody offers or nobody buys. */
  readonly emptySides: Record<string, Side | undefined> = {};

  constructor(exchange: Exchange) {
    this.exchange = exchange;
    this.strangers = new Strangers(exchange, this.lotOf);
  }

  /**
   * The smallest step of an order's size, in the coin's smallest units: a tick of 0.001 with 8
   * decimals gives 100,000.
   */
  private lotOf = (contract: Pair) =>
    toUnits(this.exchange.proMarkets.terms(contract).quantity_tick_size, contract.coin.decimals);

  private offers = (contract: Pair, side: Side): Offer[] =>
    this.emptySides[contract.symbol] === side ? [] : this.strangers.offers(contract, side);

  /** Both sides of a book, the best price first, with customers' orders in it. */
  book(contract: Pair, depth: number) {
    // A trigger order shows up in the book only after its trigger has fired, since until then
    // nobody could trade with it.
    const own = this.orders.filter(
      (order) => order.symbol === contract.symbol && isOpen(order) && (!isTrigger(order) || order.isTriggered),
    );
    return { symbol: contract.symbol, ...bookOf(contract, (side) => this.offers(contract, side), own, depth) };
  }

  trades = (contract: Pair, ms: number): PublicTrade[] =>
    tapeOf(this.fills, this.strangers.trades(contract, ms), contract, this.exchange.clock.now() - ms);

  /** What somebody has paid last. */
  lastPrice(contract: Pair): number {
    // Funding entries are passed over because their price is a mark price that nobody traded at. A
    // customer's fill counts only if it is strictly newer than the strangers' last trade; without
    // either, the market's price stands in.
    const last = this.strangers.lastTrade(contract);
    const own = this.fills.find(({ symbol, fee_type }) => symbol === contract.symbol && fee_type !== 'Funding');
    if (own && own.traded_at > (last?.timestamp ?? 0)) return Number(own.price);
    return last ? Number(last.price) : this.exchange.proMarkets.price(contract);
  }

  /** The order, or why there is none. */
  place(account: Account, wanted: Wanted): { order: object } | { reason: Reason } {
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
      // Does nothing until a watch replaces it, so that end and awaitTrigger can call it on an
      // order that never waited.
      forget: () => {},
    };
    // The order is not in the list yet. Otherwise it would be found as its own duplicate and its
    // margin would count in the state before it.
    const reason = this.refusalOf(order);
    if (reason) return { reason };
    // The order must be in the list before start, because family and margin lookups read it there.
    // Listeners hear of the placed order before its fills, and the record returned below already
    // shows what start has filled.
    this.orders.push(order);
    this.tell(order);
    this.start(order);
    return { order: recordOf(order) };
  }

  private refusalOf(order: Order): Reason | undefined {
    const { account, contract, size, price, stop_price, units } = order;
    const { proMarkets } = this.exchange;
    const terms = proMarkets.terms(contract);
    if (this.orders.some((each) => each.account === account && each.client_order_id === order.client_order_id)) {
      return reasons.twice;
    }
    // Undefined marks a price that this type of order does not need. A needed one that is missing
    // becomes empty text, which Number turns into 0, so it is refused like a price off the tick.
    const prices = [isAtMarket(order) ? undefined : (price ?? ''), isTrigger(order) ? (stop_price ?? '') : undefined];
    if (prices.some((each) => each !== undefined && (isOff(each, terms.price_tick_size) || !Number(each)))) {
      return reasons.tick;
    }
    if (isOff(size, terms.quantity_tick_size) || !units) return reasons.size;
    // Closing orders return from this block, so the limits on size, position and margin further
    // down do not apply to them. They pass if there is something to close, or if the order that
    // opens the position is still unfilled.
    if (isClosing(order)) {
      if (order.client_order_link_id && this.guardsToRefuse > 0) {
        this.guardsToRefuse -= 1;
        return reasons.guard;
      }
      return this.closable(order) || this.sleepsWith(order) ? undefined : reasons.position;
    }
    if (Number(size) < Number(terms.min_size) || Number(size) > Number(terms.max_size)) return reasons.size;
    // The position as if this order were filled whole: with a long of 5, selling 3 leaves 2, and
    // selling 8 leaves a short whose size is 3. Other open orders are not counted.
    const after = sizeOf((this.position(order)?.units ?? 0n) + (order.side === 'BUY' ? units : -units));
    if (dollars(contract, after, proMarkets.price(contract)) > toUnits(terms.max_pos_limit, DOLLAR_DECIMALS)) {
      return reasons.limit;
    }
    if (order.exec_inst?.includes('POST_ONLY') && this.within(order).length) return reasons.crossing;
    // Only the margin that the order adds must be covered. With 100 bound before, 180 after and 50
    // available, 30 are missing and the order is refused. An order that does not raise the order
    // margin passes, even when nothing is available.
    const [before, then] = [this.accountOf(account), this.accountOf(account, order)];
    const missing = then.orderMargin - before.orderMargin - before.available;
    return then.orderMargin > before.orderMargin && missing > 0n ? reasons.margin : undefined;
  }

  private position = ({ account, symbol }: Order) => this.positions.get(account)?.get(symbol);

  /** How much of the position an order that only closes can take at most. */
  private closable(order: Order): bigint {
    // A long of 5 lets a SELL close 5 and a BUY close 0; a short of 5 does the reverse. Without a
    // position both get 0.
    const held = this.position(order)?.units ?? 0n;
    return order.side === 'SELL' ? smaller(0n, -held) * -1n : smaller(0n, held) * -1n;
  }

  /**
   * A closing order shrinks with its position: of 5 wanted with 1 filled, 4 remain, but only 3 if
   * the position is down to 3.
   */
  private left = (order: Order) =>
    isClosing(order) ? smaller(order.units - order.filled, this.closable(order)) : order.units - order.filled;

  private family = (order: Order) => this.orders.filter((other) => isSameFamily(order, other) && isOpen(other));

  /** What protects a position waits for the order that opens it. */
  private sleepsWith = (order: Order) =>
    isClosing(order) ? this.family(order).find((other) => !isClosing(other) && !other.filled) : undefined;

  private start(order: Order): void {
    // A sleeping order keeps its status and has no watch. settleFamily calls start again once the
    // opening order has its first fill.
    if (this.sleepsWith(order)) return;
    if (isTrigger(order)) this.awaitTrigger(order);
    else this.enter(order);
  }

  /** What strangers offer for no worse a price than the order names. */
  private within(order: Order): Offer[] {
    const { side, contract, price } = order;
    // A BUY takes from the SELL side and the other way round. The best price stays first, so match
    // fills in that order.
    const offers = this.offers(contract, opposite(side));
    if (isAtMarket(order)) return offers;
    return offers.filter((offer) => (side === 'BUY' ? offer.price <= Number(price) : offer.price >= Number(price)));
  }

  private enter(order: Order): void {
    // All or nothing is decided before anything is taken: if 10 are wanted and 7 offered, match is
    // skipped and the order is cancelled below with no fill.
    const offered = this.within(order).reduce((sum, { units }) => sum + units, 0n);
    const isAllOrNothing = order.time_in_force === 'FOK' && offered < this.left(order);
    if (!isAllOrNothing) this.match(order, 'Taker');
    // match may have filled the order, or a fill may have ended it through the family or margin
    // checks. Such an order must not be ended or set waiting again.
    if (!isOpen(order)) return;
    if (isAtMarket(order)) this.end(order, order.filled ? 'CANCELED' : 'REJECTED');
    else if (order.time_in_force === 'IOC' || isAllOrNothing) this.end(order);
    else this.wait(order);
  }

  /** Fills as much as is offered. An order that has waited gets the price that it named. */
  private match(order: Order, feeType: 'Maker' | 'Taker'): void {
    // What is left is worked out anew for each offer, because the fill before it has changed the
    // position and may have ended the order.
    for (const offer of this.within(order)) {
      const units = smaller(this.left(order), offer.units);
      if (!isOpen(order) || units <= 0n) break;
      // The offer is reduced before the fill is told to listeners, so an order placed in answer to
      // it does not find the same units again.
      this.strangers.take(order.contract, opposite(order.side), offer.price, units);
      this.fill(order, units, feeType === 'Maker' ? Number(order.price) : offer.price, feeType);
    }
  }

  /** Looks again when the price gets there, and each moment while more is wanted than is offered. */
  private wait(order: Order): void {
    const { contract, price, side } = order;
    // The look returns how far the price still has to go, as a logarithm, or undefined to stop. A
    // BUY at 100 with the market at 105 gives ln 1.05, about 0.049; at or below 100 it gives 0.
    order.forget = this.watch([contract], () => {
      this.match(order, 'Maker');
      if (!isOpen(order)) return undefined;
      const market = this.exchange.proMarkets.price(contract);
      const way = Math.log(side === 'BUY' ? market / Number(price) : Number(price) / market);
      return Math.max(0, way);
    });
  }

  private awaitTrigger(order: Order): void {
    const { contract, exec_inst = '', side } = order;
    // A SELL that takes profit and a BUY that stops a loss fire when the price rises to the
    // target; the other two fire when it falls to it.
    const isRising = isTakeProfit(order) === (side === 'SELL');
    const isByLast = exec_inst.includes('LAST');
    const target = Number(order.stop_price);
    // Each partial fill of the opening order starts its guards again. Without this call the
    // earlier watch would go on beside the new one.
    order.forget();
    order.forget = this.watch([contract], () => {
      const price = isByLast ? this.lastPrice(contract) : this.exchange.proMarkets.markPrice(contract);
      const way = Math.log(isRising ? target / price : price / target);
      // The last price can lie a little off the market's, so the look comes earlier by that much:
      // from 100 to 110 the way is 0.0953, less 0.0005.
      if (way > 0) return Math.max(0, way - (isByLast ? STRAY : 0));
      // The watch must go before enter, which may put a new one in forget. The flag is set first
      // too, so that settleFamily does not await the trigger a second time.
      order.forget();
      order.isTriggered = true;
      this.enter(order);
      return undefined;
    });
  }

  private watch = (contracts: Pair[], look: () => number | undefined) =>
    this.exchange.market.watch([...new Set([...contracts.map(({ coin }) => coin.code), 'USDT'])], look);

  private fill(order: Order, units: bigint, price: number, feeType: 'Maker' | 'Taker'): void {
    const { account, contract, side } = order;
    const value = dollars(contract, units, price);
    const terms = this.exchange.proMarkets.terms(contract);
    const [broker, bourse] =
      feeType === 'Maker'
        ? [terms.broker_maker_fee, terms.cfx_maker_fee]
        : [terms.broker_taker_fee, terms.cfx_taker_fee];
    // The order's own figures change first, then the position and wallet in add. Only after that
    // are listeners told and family and margin looked at, so they all see the finished trade.
    order.filled += units;
    order.value += value;
    order.status = order.filled === order.units ? 'FILLED' : 'PARTIALLY_FILLED';
    if (!isOpen(order)) order.forget();
    // Fee rates are taken in millionths: a rate of 0.0006 becomes 600, so a value of 1,000,000
    // units costs 600. Division drops the fraction.
    this.add(account, contract, side, units, value, {
      order_id: order.id,
      price: price.toFixed(this.exchange.proMarkets.decimals(contract)),
      fees: [(value * toUnits(broker, 6)) / 1_000_000n, (value * toUnits(bourse, 6)) / 1_000_000n],
      fee_type: feeType,
      trade_type: 'Trades',
    });
    this.tell(order);
    this.settleFamily(order);
    this.lookAtMargin(account);
  }

  /** Books a trade, whoever has asked for it. */
  private add(
    account: Account,
    contract: Pair,
    side: Side,
    units: bigint,
    value: bigint,
    {
      fees,
      ...fill
    }: { fees: [bigint, bigint]; price: string } & Pick<Fill, 'fee_type' | 'trade_type'> & Partial<Fill>,
  ): void {
    const own = this.positions.get(account) ?? new Map<string, Position>();
    this.positions.set(account, own);
    const now = this.moment();
    const known = own.get(contract.symbol);
    const position: Position = known ?? { contract, units: 0n, cost: 0n, realised: 0n, updated: now };
    // A position that starts again from zero does not carry over the result of the one before it.
    if (!position.units) position.realised = 0n;
    own.set(contract.symbol, position);
    const sign = side === 'BUY' ? 1n : -1n;
    const [broker, bourse] = fees;
    // What the trade realised, less both fees. A profit of 50 with fees of 2 and 1 brings 47,
    // which goes to the wallet as well as to the position's result.
    const earned = trade(position, units * sign, value * sign) - broker - bourse;
    position.realised += earned;
    position.updated = now;
    this.pay(account, earned, fill.order_id);
    const text = (amount: bigint) => toText(amount, DOLLAR_DECIMALS);
    this.addToHistory({
      trade_id: randomUUID(),
      account,
      symbol: contract.symbol,
      side,
      traded_size: toText(units, contract.coin.decimals),
      traded_at: now,
      realised_pnl: text(earned),
      broker_fee: text(broker),
      cfx_fee: text(bourse),
      fee: text(broker + bourse),
      ...fill,
    });
    this.awaitFunding();
  }

  private pay({ id }: Account, units: bigint, record = ''): void {
    this.exchange.ledger.post('futures', record, [{ account: id, wallet: 'futures', currency: 'USDT', units }]);
  }

  /** No two trades share a moment: lists are read on from the moment of their last entry. */
  private moment = () => Math.max(this.exchange.clock.now(), (this.fills[0]?.traded_at ?? 0) + 1);

  /** What protects a position wakes up with it, and goes with it. */
  private settleFamily(order: Order): void {
    // Any fill of an opening order, even a partial one, wakes the guards that have not fired. A
    // closing order cancels its siblings only when it is filled whole, so a partly filled take
    // profit leaves the stop loss standing.
    const family = this.family(order);
    if (!isClosing(order)) {
      for (const guard of family) if (!guard.isTriggered) this.start(guard);
    } else if (order.status === 'FILLED') {
      for (const other of family) this.end(other);
    }
    this.endIdle(order.account);
  }

  /** Ends the orders that have nothing left to close. */
  private endIdle(account: Account): void {
    // openOrders returns a new list, so orders may end during the loop. Guards that still wait for
    // their opening order are spared, though they have nothing to close yet.
    for (const order of this.openOrders(account)) {
      if (isClosing(order) && !this.closable(order) && !this.sleepsWith(order)) this.end(order);
    }
  }

  private openOrders = (account: Account) => this.orders.filter((order) => order.account === account && isOpen(order));

  /** Nothing more of it is filled. */
  private end(order: Order, status: Order['status'] = 'CANCELED'): void {
    if (!isOpen(order)) return;
    order.forget();
    // An opening order that ends without a fill takes its guards along. If part of it was filled,
    // they stay to protect that part.
    const sleepers = isClosing(order) || order.filled ? [] : this.family(order);
    // There was nothing more to close.
    const isDone = isClosing(order) && order.filled > 0n && !this.closable(order);
    // A closing order for 5 on a position of 3 ends with 3 filled. Its size is cut to 3 and it
    // counts as filled, not cancelled.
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

  private accountOf(account: Account, wanted?: Order) {
    const positions = [...(this.positions.get(account)?.values() ?? [])];
    // With a wanted order, the account is reckoned as if that order were already open. It must not
    // be in the list yet, or it would count twice.
    return accountOf(this.exchange, account.id, positions, [...this.openOrders(account), ...(wanted ? [wanted] : [])]);
  }

  /** Positions are taken over when nothing is left but what they need. */
  private lookAtMargin(account: Account): void {
    // An account has one watch at most. It is set anew after each change, because the contracts to
    // watch and the distance to takeover may differ.
    this.looks.get(account)?.();
    const held = this.held(account);
    if (!held.length) return;
    const look = () => {
      // Opening orders are given up first, as that frees the margin they bind. The account is then
      // read again before the takeover is decided; closing orders stay.
      if (this.accountOf(account).available < 0n) {
        for (const order of this.openOrders(account)) if (!isClosing(order)) this.end(order);
      }
      const { margin, maintenance, markets } = this.accountOf(account);
      if (margin <= maintenance) {
        this.takeOver(account);
        return undefined;
      }
      const value = markets.reduce((sum, market) => sum + market.value, 0n);
      // The share by which prices can move before the next look. With a margin of 150, maintenance
      // of 50 and positions worth 1,000 it is 100 / 1,100, about 0.09; the factor 1.1 brings the
      // look forward a little.
      return Number(margin - maintenance) / (Number(value) * 1.1);
    };
    const contracts = held.map(({ contract }) => contract);
    this.looks.set(account, this.watch(contracts, look));
  }

  private held = (account: Account) => [...(this.positions.get(account)?.values() ?? [])].filter(({ units }) => units);

  /** The insurance fund gets the positions with what is left of their margin, and bears what is missing. */
  private takeOver(account: Account): void {
    // Read once before the loop, since each closing changes the account and the shares must come
    // from the same totals.
    const { markets, margin, maintenance } = this.accountOf(account);
    for (const market of markets.filter(({ units }) => units)) {
      // Each market bears margin in proportion to its maintenance. With margin 40 and maintenance
      // 60 of 100, 24 fall to it: a long worth 1,000 closes at 976, a short at 1,024, and both
      // cost the customer 24.
      const left = maintenance ? (margin * market.maintenance) / maintenance : 0n;
      this.closeAt(
        account,
        market.contract,
        market.value - (market.units > 0n ? left : -left),
        'Liquidation',
        market.markPrice,
      );
    }
    // Rounding in the divisions can leave a few units over or short. Paying out the exact balance,
    // whatever its sign, brings the wallet to zero; the fund is posted the margin, which may be
    // negative.
    const rest = this.exchange.ledger.balance(account.id, 'USDT', 'futures');
    this.pay(account, -rest, 'liquidation');
    this.exchange.ledger.post('liquidation', account.id, [
      { account: INSURANCE, wallet: 'futures', currency: 'USDT', units: margin },
    ]);
  }

  /** What the insurance fund held on each of the last days, newest first. */
  insurances() {
    const { clock, ledger } = this.exchange;
    const day = (back: number) => (Math.floor(clock.now() / DAY) - back) * DAY;
    return Array.from({ length: 60 }, (_, back) => {
      // The first entry is the present moment, the second today's midnight in UTC, the third the
      // midnight before.
      const timestamp = back ? day(back - 1) : clock.now();
      // This part depends only on the number of the day, so the same day gives the same figure
      // each time. The fund's real ledger balance is added to it.
      const usual = 4_200_000 + Math.floor(timestamp / DAY) * 7 + (seedOf(String(Math.floor(timestamp / DAY))) % 9000);
      const own = ledger.balance(INSURANCE, 'USDT', 'futures', timestamp);
      return { timestamp, balance: toText(BigInt(usual) * 1_000_000n + own, DOLLAR_DECIMALS) };
    });
  }

  private closeAt(
    account: Account,
    contract: Pair,
    value: bigint,
    trade_type: Fill['trade_type'],
    stopPrice?: number,
    share = 1,
  ): void {
    // The position must exist and have units, since its size is a divisor below.
    const units = this.positions.get(account)!.get(contract.symbol)!.units;
    const closed = share === 1 ? sizeOf(units) : this.inLots(contract, sizeOf(units), share);
    // The price follows from the value of the whole position: 976 for 2 coins makes 488. If only a
    // share is closed, the value is cut in proportion and the price stays.
    const price = Number(value) / 10 ** DOLLAR_DECIMALS / Number(toText(sizeOf(units), contract.coin.decimals));
    this.add(account, contract, units > 0n ? 'SELL' : 'BUY', closed, (value * closed) / sizeOf(units), {
      price: price.toFixed(this.exchange.proMarkets.decimals(contract)),
      stop_price: stopPrice === undefined ? undefined : String(stopPrice),
      fees: [0n, 0n],
      fee_type: 'Taker',
      trade_type,
    });
    this.endIdle(account);
    this.lookAtMargin(account);
    for (const hear of this.listeners) hear(account);
  }

  private inLots(contract: Pair, units: bigint, share: number): bigint {
    // The share is rounded to thousandths and the result down to whole lots: half of 1,005 units
    // is 502, and with lots of 100 that makes 500.
    const part = (units * BigInt(Math.round(share * 1000))) / 1000n;
    return part - (part % this.lotOf(contract));
  }

  /** Every eight hours longs pay shorts, or the other way round. */
  private awaitFunding(): void {
    const { clock } = this.exchange;
    if (this.nextFunding > clock.now()) return;
    // The next full period strictly after now: at 09:00 UTC it is 16:00, and at exactly 08:00 also
    // 16:00.
    this.nextFunding = (Math.floor(clock.now() / FUNDING_MS) + 1) * FUNDING_MS;
    clock.at(this.nextFunding, () => {
      const held = [...this.positions.keys()].filter((account) => this.held(account).length);
      for (const account of held) for (const position of this.held(account)) this.fund(account, position);
      // Funding goes on only while somebody holds a position. After a pause, the next trade starts
      // it again through add.
      if (held.length) this.awaitFunding();
    });
  }

  private fund(account: Account, { contract, units }: Position, time?: number): void {
    const { proMarkets } = this.exchange;
    const price = proMarkets.markPrice(contract);
    // The rate is read one millisecond early, so that it belongs to the period that ends now. In
    // millionths, 0.0001 becomes 100.
    const rate = Math.round(
      Number(proMarkets.fundingRate(contract.symbol, (time ?? this.exchange.clock.now()) - 1)) * 1e6,
    );
    // Units carry their sign, so at a positive rate the fee of a long is positive and is taken
    // from it, while that of a short is negative and is paid to it.
    const fee = (dollars(contract, units, price) * BigInt(rate)) / 1_000_000n;
    this.pay(account, -fee, 'funding');
    this.addToHistory({
      trade_id: randomUUID(),
      account,
      symbol: contract.symbol,
      side: units > 0n ? 'BUY' : 'SELL',
      price: String(price),
      traded_size: toText(sizeOf(units), contract.coin.decimals),
      traded_at: time ?? this.moment(),
      fee: toText(fee, DOLLAR_DECIMALS),
      fee_type: 'Funding',
    });
    this.lookAtMargin(account);
    for (const hear of this.listeners) hear(account);
  }

  private addToHistory(fill: Fill): void {
    // Goes in before the first entry that is not newer, or at the end if all are newer.
    const place = this.fills.findIndex((other) => other.traded_at <= fill.traded_at);
    this.fills.splice(place < 0 ? this.fills.length : place, 0, fill);
  }

  /** Why there was nothing to close, if so. */
  close(account: Account, symbol: string, price?: string): { order: object } | { reason: Reason } {
    const position = this.positions.get(account)?.get(symbol);
    if (!position?.units) return { reason: reasons.position };
    // Closing is an ordinary order for the whole position, so it passes the same checks and may be
    // refused or filled in part.
    return this.place(account, {
      client_order_id: randomUUID(),
      exec_inst: 'CLOSE',
      symbol,
      side: position.units > 0n ? 'SELL' : 'BUY',
      size: toText(sizeOf(position.units), position.contract.coin.decimals),
      ...(price === undefined ? { type: 'MARKET' } : { type: 'LIMIT', price }),
    });
  }

  /** False for an order that has ended already. */
  cancel(account: Account, id: string): boolean {
    // The search covers only the account's own open orders, so the id of somebody else's order
    // also gives false.
    const order = this.openOrders(account).find((each) => each.id === id);
    if (order) this.end(order);
    return Boolean(order);
  }

  cancelAll(account: Account, symbol?: string): void {
    for (const order of this.openOrders(account)) if (!symbol || order.symbol === symbol) this.end(order);
  }

  /** A customer's orders, newest first. */
  ordersOf = (account: Account, { isWaiting = false } = {}) =>
    this.orders
      .filter((order) => order.account === account && (!isWaiting || isOpen(order)))
      .reverse()
      .map(recordOf);

  /** A customer's fills and funding payments, newest first. */
  fillsOf = (account: Account) =>
    this.fills
      .filter((fill) => fill.account === account)
      .map(({ account: _, price, ...fill }) => ({ ...fill, traded_price: price }));

  withdrawableOf = (account: Account): bigint => this.accountOf(account).withdrawable;

  /** Money came into the futures wallet, or left it. */
  moneyHasMoved(account: Account): void {
    // The running watch was measured with the old balance, so the distance to takeover has to be
    // worked out again.
    this.lookAtMargin(account);
    for (const hear of this.listeners) hear(account);
  }

  /** One for each market on which the customer has ever traded or orders now. */
  positionsOf = (account: Account, { isOpen: isHeld = false } = {}) =>
    positionRows(this.exchange, this.accountOf(account)).filter(({ is_open }) => is_open || !isHeld);
  marginsOf = (account: Account) => marginRows(this.exchange, account.id, this.accountOf(account));
}
