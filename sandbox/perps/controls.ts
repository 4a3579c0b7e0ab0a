import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import type { Account, Exchange } from '../exchange.ts';
import { toUnits } from '../rules/amounts.ts';
import { dollars, type Wanted as Order } from '../rules/futures/orders.ts';
import type { Side } from '../rules/orderBook.ts';
import { FUNDING_MS } from '../rules/proMarkets.ts';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
/** On which customers have traded before, and what they had of it. */
const PAST = { symbol: 'ETHUSDT-PERP', size: '0.5' };

/** Gives a customer positions of half an hour on each of the last days, bought and sold at the prices of that time. */
export function addPastTrades(exchange: Exchange, account: Account, days: number, aDay = 1): void {
  const { clock, futures, proMarkets } = exchange;
  const contract = proMarkets.contract(PAST.symbol)!;
  const units = toUnits(PAST.size, contract.coin.decimals);
  const trade = (side: Side, time: number) => {
    const value = dollars(contract, units, proMarkets.price(contract, time));
    const fees: [bigint, bigint] = [(value * 2n) / 10_000n, (value * 3n) / 10_000n];
    futures.holdings.add(account, { contract, side, units, value, fees, time, trade_type: 'Trades' });
  };
  for (let place = days * aDay - 1; place >= 0; place -= 1) {
    const end = clock.now() - Math.floor(place / aDay) * DAY - (place % aDay) * 40 * MINUTE;
    trade('BUY', end - 30 * MINUTE);
    trade('SELL', end);
  }
}

/** What such a position would have paid and got if it had stood there all the time. */
export function addPastFunding({ clock, futures, proMarkets }: Exchange, account: Account, days: number): void {
  const contract = proMarkets.contract(PAST.symbol)!;
  const units = toUnits(PAST.size, contract.coin.decimals);
  const last = Math.floor(clock.now() / FUNDING_MS);
  for (let back = days * 3 - 1; back >= 0; back -= 1) {
    futures.holdings.fund(account, { contract, units }, (last - back) * FUNDING_MS);
  }
}

type Switches = {
  hold?: Record<string, { last?: number | null; mark?: number | null }>;
  emptySides?: Record<string, Side | undefined>;
  refuse?: ('TAKE_PROFIT' | 'STOP_LOSS')[];
  settle?: string;
};
type Wanted = {
  email: string;
  fillShare?: number;
  deleverage?: string;
  pastTrades?: { days: number; aDay?: number };
  pastFunding?: { days: number };
};

/** What a test switches in futures, under /sandbox/. */
export function futuresControls(server: FastifyInstance, exchange: Exchange) {
  const { futures, market, proMarkets } = exchange;

  /**
   * `{ "hold": { "BTCUSDT-PERP": { "last": 91000, "mark": 90000 } } }` holds prices apart, and null lets them go again;
   * `{ "emptySides": { "BTCUSDT-PERP": "SELL" } }` empties a side of a book, and null fills it; `{ "refuse": ["STOP_LOSS"] }`
   * refuses the next stop loss, or "TAKE_PROFIT"; `{ "settle": "BTCUSDT-PERP" }` ends all positions on a market.
   */
  server.post('/futures', async (request) => {
    const { hold = {}, emptySides, refuse = [], settle } = request.body as Switches;
    for (const [symbol, prices] of Object.entries(hold)) {
      const { code } = proMarkets.contract(symbol)!.coin;
      if (prices.mark !== undefined) market.hold(`${symbol} mark`, prices.mark ?? undefined, code);
      if (prices.last !== undefined) market.hold(symbol, prices.last ?? undefined, code);
    }
    Object.assign(futures.market.emptySides, emptySides);
    for (const kind of refuse) futures.refusing.add(kind);
    if (settle) for (const account of exchange.accounts.values()) futures.endPosition(account, settle, 'Settlement');
    return {};
  });
  /**
   * `{ "email": "sari@dovra.test", "fillShare": 0.5 }` fills half of what is left of the customer's latest waiting order;
   * `"deleverage": "BTCUSDT-PERP"` takes half of that position away; `"pastTrades": { "days": 7, "aDay": 2 }` and
   * `"pastFunding": { "days": 7 }` add what happened before.
   */
  server.post('/futures-records', async (request) => {
    const { email, fillShare, deleverage, pastTrades, pastFunding } = request.body as Wanted;
    const account = exchange.account(email)!;
    if (fillShare) futures.tradeAgainst(account, fillShare);
    if (deleverage) futures.endPosition(account, deleverage, 'ADL', 0.5);
    if (pastTrades) addPastTrades(exchange, account, pastTrades.days, pastTrades.aDay);
    if (pastFunding) addPastFunding(exchange, account, pastFunding.days);
    return {};
  });

  /** `{ "email": "sari@dovra.test", "symbol": "BTCUSDT-PERP", "side": "BUY", "type": "MARKET", "size": "0.01" }` */
  server.post('/futures-order', async (request) => {
    const { email, ...order } = request.body as { email: string } & Omit<Order, 'client_order_id'>;
    return futures.place(exchange.account(email)!, { client_order_id: randomUUID(), ...order });
  });
}
