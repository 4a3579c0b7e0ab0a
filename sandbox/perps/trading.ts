/*
 * Lets a logged-in futures customer place, close and cancel orders, and look back at orders and
 * trades. Each handler first finds the account with `futuresCustomer`, then reads the wishes from
 * the signed body with `paramsOf`, and leaves the work to `futures`. Placing and closing share
 * `tell`, which turns a refusal into a normal answer, and the lists share `within`, which cuts
 * them by market, time and number.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { futuresCustomer, type SignedText } from '../pro/signed.ts';
import type { Wanted } from '../rules/futures/orders.ts';
import type { Reason } from '../rules/orderReasons.ts';

type Window = { symbol?: string; side?: string; status?: string; t_start?: number; t_end?: number; limit?: number };

/**
 * `params` is itself a JSON string inside the body, so it needs parsing of its own. Nothing is
 * checked here: the handlers call `futuresCustomer` before they act on it.
 */
const paramsOf = <Params>(request: FastifyRequest) => JSON.parse((request.body as SignedText).params) as Params;

/** "ALL" is as good as no wish. */
const fits = (wanted: string | undefined, value: string) => !wanted || wanted === 'ALL' || wanted === value;

/** The newest of what happened within a time. */
function within<Entry extends { symbol: string }>(entries: Entry[], timeOf: (entry: Entry) => number, window: Window) {
  // Both ends of the time count as inside. The limit applies after the filter and keeps the first
  // entries, so the list must come in with the newest first.
  const { symbol, t_start = 0, t_end = Number.POSITIVE_INFINITY, limit = 100 } = window;
  return entries
    .filter((entry) => fits(symbol, entry.symbol) && timeOf(entry) >= t_start && timeOf(entry) <= t_end)
    .slice(0, limit);
}

/** What customers order in futures, and what became of it. */
export function futuresTrading(server: FastifyInstance, exchange: Exchange) {
  const { clock, futures } = exchange;
  // `more` lands beside `data`, not in it, as in { data, timestamp, message: 'SUCCESS' }.
  const answer = (data: object, more: object = {}) => ({ data, timestamp: clock.now(), ...more });

  /** What was refused is told in an answer, as the order did arrive. */
  const tell = ({ preference_language }: Account, outcome: { order: object } | { reason: Reason }) =>
    'order' in outcome
      ? answer(outcome.order, { message: 'SUCCESS' })
      : answer({}, { message: 'REJECTED', reason: outcome.reason[preference_language === 'en' ? 'en' : 'id'] });

  server.post('/v1/private/place-order', async (request) => {
    const account = futuresCustomer(exchange, request);
    return tell(account, futures.place(account, paramsOf<Wanted>(request)));
  });
  server.post('/v1/private/close-position', async (request) => {
    const account = futuresCustomer(exchange, request);
    type Closing = { order_type: 'LIMIT' | 'MARKET'; price?: string; symbol: string };
    const { order_type, price = '', symbol } = paramsOf<Closing>(request);
    // Only a limit order passes its price on; one sent along with a market order is ignored.
    return tell(account, futures.close(account, symbol, order_type === 'LIMIT' ? price : undefined));
  });
  server.post('/v1/private/cancel-order', async (request) => {
    const account = futuresCustomer(exchange, request);
    const { order_id } = paramsOf<{ order_id: string }>(request);
    // Unlike a refused placement, a cancellation that finds nothing to cancel is an error with
    // status 400.
    if (futures.cancel(account, order_id)) return answer({}, { message: 'SUCCESS' });
    throw new Refusal(400, 'err_order_closed', { en: 'This order has ended.', id: 'Order ini sudah selesai.' });
  });
  server.post('/v1/private/cancel-all-orders', async (request) => {
    const account = futuresCustomer(exchange, request);
    futures.cancelAll(account, paramsOf<{ symbol?: string }>(request).symbol);
    return answer({}, { message: 'SUCCESS' });
  });

  // Makes the handler for both lists, which differ only in whether the orders are still waiting.
  const orders = (isWaiting: boolean) => async (request: FastifyRequest) => {
    const own = futures.ordersOf(futuresCustomer(exchange, request), { isWaiting });
    const window = paramsOf<Window>(request);
    // Side and status are sifted before `within` applies the limit: with "BUY" and a limit of 5,
    // the answer is the first five buys, not the buys among the first five orders.
    const wanted = own.filter(({ side, status }) => fits(window.side, side) && fits(window.status, status));
    return answer({ orders: within(wanted, (order) => order.created_at, window) });
  };
  server.post('/v1/private/get-open-orders', orders(true));
  server.post('/v1/private/get-order-history', orders(false));
  server.post('/v1/private/get-trade-history', async (request) => {
    const own = futures.fillsOf(futuresCustomer(exchange, request));
    // The two wishes that only trades have are taken off, and the rest is the window for `within`.
    const { fee_types, order_id, ...window } = paramsOf<Window & { fee_types?: string[]; order_id?: string }>(request);
    // No `fee_types` lets every trade through, but an empty list lets none. A trade without an
    // order counts as '', so asking for a certain order leaves it out.
    const wanted = own.filter(
      (trade) => (!fee_types || fee_types.includes(trade.fee_type)) && fits(order_id, trade.order_id ?? ''),
    );
    return answer({ trades: within(wanted, (trade) => trade.traded_at, window) });
  });
}
