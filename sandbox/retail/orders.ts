/*
 * Takes limit orders and keeps them until the market reaches their price or the customer calls
 * them off. A request becomes a deal through calculate, is held against the allowance, is entered
 * in the history as an open transaction, and then waits on a market watch that completes it. The
 * orders list is shared by the routes and never shrinks: the transaction's status decides what is
 * open. Creating and changing an order need a verified account, and the other account routes a
 * signed-in one.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { fields, languageOf, Refusal, signedIn, v3, verified } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toRupiahText, toText, toUnits } from '../rules/amounts.ts';
import {
  checkTrading,
  type Deal,
  dealOf,
  levyOf,
  type Side,
  sidesOf,
  taxPercentage,
  tradedValue,
} from '../rules/deals.ts';
import type { Transaction } from '../rules/history.ts';

const PAGE = 20;
/** What open orders may hold in all: of a buyer's rupiah, and of a seller's coins of one kind. */
const ALLOWANCE = 500_000_000n;

/**
 * The created time is kept apart because transaction.time is overwritten when the order completes
 * or is cancelled. Calling stopWaiting ends the market watch that currently belongs to the order.
 */
type Order = { transaction: Transaction; deal: Deal; created: number; stopWaiting: () => void };
type Wanted = { side: Side; code: unknown; price: unknown; amount: unknown; currency: unknown };

/** Orders that wait for a price. Their money is held, and free again when they are called off. */
export function orders(server: FastifyInstance, exchange: Exchange) {
  const { history, market, ledger } = exchange;
  const orders: Order[] = [];

  // An empty currency, IDR and ALL CURRENCIES each mean all coins, since the orders here are
  // priced in rupiah. The result is a new array, so callers may reverse it or cancel its orders
  // while walking through it.
  const openOrders = (account: Account, currency = '', side = '') =>
    orders.filter(
      ({ transaction, deal }) =>
        transaction.account === account.id &&
        transaction.status === 'open' &&
        ['', 'IDR', 'ALL CURRENCIES', deal.coin.code].includes(currency.toUpperCase()) &&
        ['', 'all', deal.side].includes(side),
    );
  const inAll = (list: Order[]) => list.reduce((sum, { deal }) => sum + deal.rupiah, 0n);
  /** What more the open orders of a side may hold; an order that changes makes room for itself. */
  const remaining = (account: Account, side: Side, code: string, changed?: Order) => {
    // Buy orders share one allowance across all coins, while sell orders are counted for each
    // coin. With 300 million in open buys, a new buy of 250 million exceeds the 500 million, yet
    // the one order of 300 million can grow to 450 million because it is left out of the sum.
    const others = openOrders(account, side === 'buy' ? '' : code, side).filter((order) => order !== changed);
    return ALLOWANCE - inAll(others);
  };

  const calculate = (request: FastifyRequest, { side, code, price, amount, currency }: Wanted): Deal => {
    const coin = exchange.coin(code);
    checkTrading(exchange, coin, 'IDR');
    const isRupiah = currency === 'IDR';
    // The price goes through units with 8 decimals and back, so the deal gets a number of that
    // precision. The amount is read as whole rupiah or in the coin's own decimals, depending on
    // the currency it was given in.
    return dealOf({
      side,
      coin,
      price: Number(toText(toUnits(price, 8), 8)),
      units: toUnits(amount, isRupiah ? 0 : coin.decimals),
      isRupiah,
      language: languageOf(request),
    });
  };

  const checkAllowance = (account: Account, deal: Deal, changed?: Order) => {
    // A deal that uses up the allowance exactly still passes.
    if (deal.rupiah <= remaining(account, deal.side, deal.coin.code, changed)) return;
    throw new Refusal(400, 'err_open_order_limit', {
      en: 'Your open orders have reached their limit.',
      id: 'Open order kamu sudah mencapai batas.',
    });
  };

  // Used for new and changed orders alike. A buyer waits for the price to fall to the target, a
  // seller for it to rise.
  const waitForPrice = (order: Order) => {
    const { deal, transaction } = order;
    // The earlier watch has to end first, or a changed order could still complete at its old
    // price.
    order.stopWaiting();
    order.stopWaiting = market.whenReached(deal.coin.code, deal.side === 'buy' ? 'fall' : 'rise', deal.price, () => {
      transaction.time = history.moment();
      history.complete(transaction);
    });
  };

  const cancel = ({ transaction, stopWaiting }: Order) => {
    // Ends the watch before the status changes, so that a cancelled order is not completed later.
    stopWaiting();
    transaction.time = history.moment();
    history.cancel(transaction);
  };

  const find = (request: FastifyRequest): Order => {
    const { account } = signedIn(exchange, request);
    const { id } = request.params as { id: string };
    // Only the customer's own open orders are searched, so a finished order and somebody else's
    // order give the same refusal.
    const order = openOrders(account).find(({ transaction }) => transaction.id === id);
    if (order) return order;
    throw new Refusal(404, 'err_order_not_open', {
      en: 'This order is no longer open.',
      id: 'Order ini sudah tidak terbuka.',
    });
  };

  // The rupiah of a deal are whole, and the factor 100n brings them to the hundredths that
  // toRupiahText takes. The traded value and the tax are passed on without it.
  const amounts = (deal: Deal) => ({
    base_amount: toText(deal.coins, deal.coin.decimals),
    quote_amount_with_tax: toRupiahText(deal.rupiah * 100n),
    quote_amount_without_tax: toRupiahText(tradedValue(deal)),
    tax_amount: toRupiahText(deal.tax),
    tax_percentage: taxPercentage(deal.side),
    bourse_fee: levyOf(deal),
  });
  const record = ({ transaction, deal, created }: Order) => ({
    order_id: transaction.id,
    type: deal.side,
    status: transaction.status,
    base_currency: deal.coin.code,
    target_price: String(deal.price),
    created_at: new Date(created).toISOString(),
    ...amounts(deal),
  });

  // A preview: it prices the order without signing in, checking the allowance or storing anything.
  server.get('/v3/limit-order/calculate', async (request) => {
    const asked = request.query as Record<string, string>;
    const { side, base_currency: code, expected_price: price, amount, amount_currency: currency } = asked;
    return v3(amounts(calculate(request, { side: side as Side, code, price, amount, currency })));
  });

  server.post('/v3/limit-order/create', async (request) => {
    const account = verified(exchange, request);
    const { side, base: code, target_price: price, amount, amount_currency: currency } = fields(request);
    const deal = calculate(request, { side: side as Side, code, price, amount, currency });
    checkAllowance(account, deal);
    const terms = { ...sidesOf(deal), more: { final_price: String(deal.price) } };
    const transaction = history.begin({ account: account.id, type: 'trading_limit_order', status: 'open', ...terms });
    // The empty stopWaiting is there because waitForPrice calls it before it sets the first real
    // one.
    const order = { transaction, deal, created: transaction.time, stopWaiting: () => {} };
    orders.push(order);
    waitForPrice(order);
    return v3(record(order));
  });

  server.put('/v3/limit-order/:id', async (request) => {
    const account = verified(exchange, request);
    const order = find(request);
    const { amount, amount_currency: currency, target_price: price } = fields(request);
    // Side and coin come from the existing order, so a change can only touch price and amount.
    const deal = calculate(request, { side: order.deal.side, code: order.deal.coin.code, price, amount, currency });
    checkAllowance(account, deal, order);
    // The deal and its watch are replaced only once the history has taken the revision. If an
    // earlier step throws, the order keeps waiting on its old terms.
    history.revise(order.transaction, { ...sidesOf(deal), more: { final_price: String(deal.price) } });
    order.deal = deal;
    waitForPrice(order);
    return v3(record(order));
  });

  server.delete('/v3/limit-order/cancel/:id', async (request) => {
    cancel(find(request));
    return v3({});
  });
  server.delete('/v3/limit-order/open-orders', async (request) => {
    const { currency, type_filter } = request.body as Record<string, string>;
    // Without a currency and a type this calls off all the open orders of the customer.
    openOrders(signedIn(exchange, request).account, currency, type_filter).forEach(cancel);
    return v3({});
  });

  server.get('/v3/limit-order/history', async (request) => {
    const { account } = signedIn(exchange, request);
    const { currency, type_filter, end_timestamp } = request.query as Record<string, string | undefined>;
    // Orders made strictly before this moment are returned, so the created_at of the last one
    // received fetches the next page. Without it the newest come first from the top.
    const end = end_timestamp ? Date.parse(end_timestamp) : Infinity;
    const open = openOrders(account, currency, type_filter).filter(({ created }) => created < end);
    return v3(open.reverse().slice(0, PAGE).map(record));
  });

  server.get('/v3/limit-order/history/summary', async (request) => {
    const { account } = signedIn(exchange, request);
    const { currency = '' } = request.query as { currency?: string };
    const [buys, sells] = (['buy', 'sell'] as const).map((side) => openOrders(account, currency, side));
    // Coins are summed only when one currency is named, because units of coins with different
    // decimals cannot be added. Otherwise the token total is 0.
    return v3({
      open_order_buy_count: buys!.length,
      open_order_sell_count: sells!.length,
      total_open_order_buy: toRupiahText(inAll(buys!) * 100n),
      total_open_order_sell: toRupiahText(inAll(sells!) * 100n),
      total_open_order_sell_token:
        currency && currency !== 'IDR'
          ? toText(
              sells!.reduce((sum, { deal }) => sum + deal.coins, 0n),
              exchange.coin(currency).decimals,
            )
          : '0',
      remaining_open_order_buy: toRupiahText(remaining(account, 'buy', currency) * 100n),
      remaining_open_order_sell: toRupiahText(remaining(account, 'sell', currency) * 100n),
      max_limit_order_buy: toRupiahText(ALLOWANCE * 100n),
      max_limit_order_sell: toRupiahText(ALLOWANCE * 100n),
    });
  });
  server.get('/v3/limit-order/history/global-summary', async (request) =>
    v3({ open_order_count: openOrders(signedIn(exchange, request).account).length }),
  );
  server.get('/v3/limit-order/global-config', async () =>
    v3({ base_limit: toRupiahText(ALLOWANCE * 100n), open_order_threshold_percentage: 50 }),
  );

  /** What a changed order may use: what is free, and what it holds already. */
  server.get('/v3/limit-order/:id/available-balance', async (request) => {
    const { transaction } = find(request);
    const { currency, units } = transaction.paid!;
    const free = ledger.balance(transaction.account, currency);
    // With 100,000 free and 250,000 held by this order, the customer can use 350,000, in the
    // currency that the order pays with.
    return v3({ available_balance: toText(free + units, exchange.coin(currency).decimals) });
  });
}
