import type { Exchange } from '../../exchange.ts';
import { toUnits } from '../amounts.ts';
import { bookOf, type Offer, type PublicTrade, type Side, Strangers, tapeOf } from '../orderBook.ts';
import type { Pair } from '../proMarkets.ts';
import { type Fill, isOpen, isTrigger, type Order } from './orders.ts';

/** There is more to be had than on spot markets, as much less money stands behind it. */
const WEALTH = 10;

/** What is offered and paid on the futures markets. */
export class FuturesMarket {
  private readonly exchange: Exchange;
  private readonly orders: Order[];
  private readonly fills: Fill[];
  private readonly strangers: Strangers;
  /** Markets on which nobody offers, or nobody buys. */
  readonly emptySides: Record<string, Side | undefined> = {};

  /** It goes on reading customers' orders, and what was filled of them. */
  constructor(exchange: Exchange, orders: Order[], fills: Fill[]) {
    this.exchange = exchange;
    this.orders = orders;
    this.fills = fills;
    const lotOf = (contract: Pair) =>
      toUnits(exchange.proMarkets.terms(contract).quantity_tick_size, contract.coin.decimals);
    this.strangers = new Strangers(exchange, lotOf, WEALTH);
  }

  /** From strangers, the best price first. */
  offers = (contract: Pair, side: Side): Offer[] =>
    this.emptySides[contract.symbol] === side ? [] : this.strangers.offers(contract, side);

  take = (contract: Pair, side: Side, price: number, units: bigint): void =>
    this.strangers.take(contract, side, price, units);

  /** Both sides, the best price first, with customers' orders among the offers. */
  book(contract: Pair, depth: number) {
    const own = this.orders.filter(
      (order) => order.symbol === contract.symbol && isOpen(order) && (!isTrigger(order) || order.isTriggered),
    );
    return { symbol: contract.symbol, ...bookOf(contract, (side) => this.offers(contract, side), own, depth) };
  }

  /** What has been traded lately by anybody, newest first. */
  tape(contract: Pair, ms: number): PublicTrade[] {
    const own = this.fills.filter(({ trade_type }) => trade_type === 'Trades');
    return tapeOf(own, this.strangers.trades(contract, ms), contract, this.exchange.clock.now() - ms);
  }

  /** What somebody has paid last. */
  lastPrice(contract: Pair): number {
    const last = this.strangers.lastTrade(contract);
    const own = this.fills.find(({ symbol, trade_type }) => symbol === contract.symbol && trade_type === 'Trades');
    if (own && own.traded_at > (last?.timestamp ?? 0)) return Number(own.price);
    return last ? Number(last.price) : this.exchange.proMarkets.price(contract);
  }
}
