import { randomUUID } from 'node:crypto';
import { toText } from './amounts.ts';
import type { Account, Exchange } from './exchange.ts';

type Position = { symbol: string; size: number; entryPrice: number; leverage: number; time: number };
export type FuturesOrder = {
  order_id: string;
  client_order_id: string;
  client_order_link_id?: string;
  symbol: string;
  side: 'BUY' | 'SELL';
  type: string;
  price?: string;
  trigger_price?: string;
  size: string;
  cum_size: string;
  status: string;
  created_at: number;
  updated_at: number;
};

/** Kept back so that a position can be closed in time, as a share of its value. */
const MAINTENANCE = 0.01;

/** What customers have staked on the prices of coins. Their money for it lies in the wallet "futures" of the ledger. */
export class Futures {
  private readonly exchange: Exchange;
  private readonly positions = new Map<string, Position[]>();
  private readonly orders = new Map<string, FuturesOrder[]>();

  constructor(exchange: Exchange) {
    this.exchange = exchange;
  }

  /** Below zero for a short position. */
  open({ id }: Account, symbol: string, size: number, leverage = 10, time = this.exchange.clock.now()): void {
    const entryPrice = this.exchange.proMarkets.price(this.exchange.proMarkets.contract(symbol)!, time);
    this.positions.set(id, [...(this.positions.get(id) ?? []), { symbol, size, entryPrice, leverage, time }]);
  }

  place({ id }: Account, order: Pick<FuturesOrder, 'symbol' | 'side' | 'type' | 'size'> & Partial<FuturesOrder>): void {
    const now = this.exchange.clock.now();
    const placed = {
      order_id: randomUUID(),
      client_order_id: randomUUID(),
      cum_size: '0',
      status: 'PLACED',
      created_at: now,
      updated_at: now,
      ...order,
    };
    this.orders.set(id, [placed, ...(this.orders.get(id) ?? [])]);
  }

  ordersOf = ({ id }: Account): FuturesOrder[] => this.orders.get(id) ?? [];

  private balance = ({ id }: Account) => Number(toText(this.exchange.ledger.balance(id, 'USDT', 'futures'), 6));

  private priced = (account: Account) =>
    (this.positions.get(account.id) ?? []).map((position) => {
      const markPrice = this.exchange.proMarkets.markPrice(this.exchange.proMarkets.contract(position.symbol)!);
      const value = Math.abs(position.size) * markPrice;
      return { ...position, markPrice, value, profit: position.size * (markPrice - position.entryPrice) };
    });

  positionsOf(account: Account) {
    const balance = this.balance(account);
    return this.priced(account).map(({ symbol, size, entryPrice, leverage, markPrice, value, profit, time }) => ({
      symbol,
      size: String(size),
      is_open: size !== 0,
      value: value.toFixed(4),
      leverage: String(leverage),
      entry_price: String(entryPrice),
      mark_price: String(markPrice),
      liquidation_price: Math.max(0, entryPrice - (balance / size) * (1 - MAINTENANCE)).toFixed(4),
      initial_margin_requirement: String(1 / leverage),
      maintenance_margin: (value * MAINTENANCE).toFixed(4),
      order_margin: '0',
      open_order_buy_cost: '0',
      open_order_buy_quantity: '0',
      open_order_sell_cost: '0',
      open_order_sell_quantity: '0',
      realised_pnl: '0',
      unrealised_pnl: profit.toFixed(4),
      risk_limit: '2000000',
      deleverage_percentile: '0.2',
      updated_time: time,
    }));
  }

  /** What each currency in the futures wallet is worth with the positions that it stands for. */
  marginsOf(account: Account) {
    const positions = this.priced(account);
    const sum = (read: (position: (typeof positions)[number]) => number) =>
      positions.reduce((total, position) => total + read(position), 0);
    return [...this.exchange.ledger.balances(account.id, ['futures'])].map(([asset, units]) => {
      const balance = toText(units, this.exchange.coin(asset).decimals);
      const [profit, used, kept] =
        asset === 'USDT'
          ? [
              sum((each) => each.profit),
              sum((each) => each.value / each.leverage),
              sum(({ value }) => value * MAINTENANCE),
            ]
          : [0, 0, 0];
      const margin = Number(balance) + profit;
      const free = Math.max(0, margin - used);
      // To the last decimal where nothing is at stake.
      const text = (value: number) => (positions.length ? value.toFixed(4) : balance);
      return {
        asset,
        wallet_balance: balance,
        margin_balance: text(margin),
        available_margin: text(free),
        withdrawable_margin: text(Math.min(free, Number(balance))),
        order_margin: '0',
        maintenance_margin: kept.toFixed(4),
        unrealized_pnl: profit.toFixed(4),
        margin_ratio: (margin > 0 ? kept / margin : 0).toFixed(4),
      };
    });
  }
}
