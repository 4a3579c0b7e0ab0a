/*
 * Serves order books and recent trades to everybody, and lets customers place, cancel and look up
 * their own spot orders. The rules of trading live in exchange.spotTrading; the routes find the
 * customer or the pair, pass the request on and shape the result. Lists of orders and trades go
 * through pageOf, which narrows them by market and time before cutting out a page. Fees are
 * answered per market, either in general or for one customer.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import type { Pair } from '../rules/proMarkets.ts';
import type { Wanted } from '../rules/spotTrading.ts';
import { proCustomer } from './signed.ts';

type Window = { symbol?: string; t_start?: number; t_end?: number; page?: number; page_size?: number };

const paramsOf = <Params>(request: FastifyRequest) => (request.body as { params: Params }).params;

/** One page of what happened on a market, or on all of them, within a time. */
function pageOf<Entry extends { symbol: string }>(entries: Entry[], timeOf: (entry: Entry) => number, window: Window) {
  // Without a window everything counts, and the first 100 entries are returned. Pages are numbered
  // from 0 and both time limits are included. Page 2 with a size of 50 gives entries 100 to 149 of
  // those that passed the filters, in the order they came in.
  const { symbol, t_start = 0, t_end = Number.POSITIVE_INFINITY, page = 0, page_size = 100 } = window;
  return entries
    .filter((entry) => !symbol || entry.symbol === symbol)
    .filter((entry) => timeOf(entry) >= t_start && timeOf(entry) <= t_end)
    .slice(page * page_size, (page + 1) * page_size);
}

/** Books and tapes of the spot markets, and what customers order there. */
export function proOrders(server: FastifyInstance, exchange: Exchange) {
  const { clock, proMarkets, spotTrading: trading } = exchange;
  // The extra fields land beside data, not inside it; placing an order uses this for its message
  // and reason.
  const answer = (data: object, more: object = {}) => ({ data, timestamp: clock.now(), ...more });
  // Only spot pairs are looked up here, so the symbol of a contract is refused, though the
  // candlesticks accept it.
  const pairOf = (request: FastifyRequest): Pair => {
    const pair = proMarkets.pair((request.query as { symbol?: string }).symbol ?? '');
    if (pair) return pair;
    throw new Refusal(400, 'err_unknown_market', { en: "We don't have this market.", id: 'Market ini tidak ada.' });
  };

  server.get('/v1/public/get-book', async (request) =>
    answer(trading.book(pairOf(request), Number((request.query as { depth?: string }).depth ?? 50))),
  );
  server.get('/v1/public/get-trades', async (request) =>
    answer({ trades: trading.tape(pairOf(request), 60_000).slice(0, 100) }),
  );

  /** What was refused is told in an answer, as the order did arrive. */
  server.post('/v1/private/place-order', async (request) => {
    const account = proCustomer(exchange, request);
    const outcome = trading.place(account, paramsOf<Wanted>(request));
    // An outcome holds either an order or a reason, and this check tells them apart. The reason is
    // written in two languages, and any preference other than English gets the Indonesian text.
    if ('order' in outcome) return answer(outcome.order, { message: 'SUCCESS' });
    const language = account.preference_language === 'en' ? 'en' : 'id';
    return answer({}, { message: 'REJECTED', reason: outcome.reason[language] });
  });
  server.post('/v1/private/cancel-order', async (request) => {
    const account = proCustomer(exchange, request);
    // A falsy result means that there was nothing left to cancel, which is an error here.
    // Cancelling all orders answers the same whether or not any were open.
    if (trading.cancel(account, paramsOf<{ order_id: string }>(request).order_id)) return answer({});
    throw new Refusal(400, 'err_order_closed', { en: 'This order has ended.', id: 'Order ini sudah selesai.' });
  });
  server.post('/v1/private/cancel-all-orders', async (request) => {
    trading.cancelAll(proCustomer(exchange, request));
    return answer({});
  });

  server.post('/v1/private/get-open-orders', async (request) => {
    // Closed orders are left out before paging, so a page isn't thinned by them.
    const orders = trading.ordersOf(proCustomer(exchange, request), { isOpen: true });
    return answer({ orders: pageOf(orders, (order) => order.created_at, paramsOf<Window>(request)) });
  });
  server.post('/v1/private/get-order-history', async (request) => {
    const orders = trading.ordersOf(proCustomer(exchange, request));
    return answer({ orders: pageOf(orders, (order) => order.created_at, paramsOf<Window>(request)) });
  });
  server.post('/v1/private/get-trade-history', async (request) => {
    const trades = trading.fillsOf(proCustomer(exchange, request));
    // Trades are placed in the window by when they were made, not by when their order was created.
    return answer({ trades: pageOf(trades, (trade) => trade.traded_at, paramsOf<Window>(request)) });
  });
  server.post('/v1/private/get-order-details', async (request) => {
    const account = proCustomer(exchange, request);
    const { order_id } = paramsOf<{ order_id: string }>(request);
    // Only the customer's own orders are searched, so the id of somebody else's order gets the
    // same 404 as one that doesn't exist.
    const order_info = trading.ordersOf(account).find((order) => order.order_id === order_id);
    if (!order_info) {
      throw new Refusal(404, 'err_no_order', { en: 'We found no such order.', id: 'Order ini tidak ada.' });
    }
    return answer({ order_info, trades_info: trading.fillsOf(account).filter((fill) => fill.order_id === order_id) });
  });

  /** As shares: "0.001" is 0.1 %. */
  const fees = (account?: Account) => {
    // The names are given by position, so feesOf must keep its five fields in this order; swapping
    // two there would swap the fees here without any error. A fee of 100 becomes 100 / 100,000 =
    // "0.001".
    const [maker_fee, taker_fee, ppn_tax, pph_tax, cfx_fee] = Object.values(trading.feesOf(account)).map((fee) =>
      String(Number(fee) / 100_000),
    );
    const own = { maker_fee, taker_fee, ppn_tax, pph_tax, cfx_fee };
    // Every pair gets the same set of fees, as they depend on the customer and not on the market.
    return answer(Object.fromEntries(proMarkets.pairs().map(({ symbol }) => [symbol, own])));
  };
  // Without an account feesOf is asked for the general fees; the route below passes the customer
  // to get their own.
  server.get('/v1/public/trading-fees-and-limits', async () => fees());
  server.post('/v1/fe-api/trading-fees-and-limits', async (request) => fees(proCustomer(exchange, request)));
}
