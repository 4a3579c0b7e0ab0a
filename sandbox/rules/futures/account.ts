/*
 * Turns a customer's positions, waiting orders and USDT balance into margin figures, and those
 * into the text that the app reads. accountOf works out how the customer stands on each market
 * concerned, adds this up and sets it against the balance; positionRows and marginRows only format
 * its result. Nothing is kept between calls, so a caller can pass one more order that isn't placed
 * yet and compare both results, as Futures does before it accepts an order. Sums stay whole
 * bigints; plain numbers serve for rates, prices and quantities.
 */
import type { Exchange } from '../../exchange.ts';
import { toText } from '../amounts.ts';
import { type OpenSide, orderMargin } from './margin.ts';
import { dollars, isClosing, type Order } from './orders.ts';
import { DOLLAR_DECIMALS, type Position, sizeOf } from './positions.ts';

/**
 * The rate becomes whole millionths, so that the amount stays a bigint: 0.02 of 1,000,000,000n
 * (1000 dollars) is 20,000,000n. What is left over is cut off towards zero.
 */
const share = (amount: bigint, rate: number) => (amount * BigInt(Math.round(rate * 1e6))) / 1_000_000n;
const inDollars = (units: number) => BigInt(Math.round(units * 10 ** DOLLAR_DECIMALS));

/** How a customer stands on one market, with the orders that wait there. */
function standing(exchange: Exchange, { contract, units, cost, ...position }: Position, orders: Order[]) {
  const { proMarkets } = exchange;
  const terms = proMarkets.terms(contract);
  const markPrice = proMarkets.markPrice(contract);
  // Carries the sign of the units, as cost does, so that marked - cost is right both ways: sold
  // for 1000 and now worth 900, it gives -900 + 1000 = 100.
  const marked = dollars(contract, units, markPrice);
  const value = sizeOf(marked);
  const initialMargin = Number(terms.initial_margin_requirement);

  const coins = (amount: bigint) => Number(toText(amount, contract.coin.decimals));
  const waiting = (side: Order['side']): OpenSide => {
    // Orders that only close need no margin and would make the sums too high.
    const own = orders.filter((order) => order.side === side && order.symbol === contract.symbol && !isClosing(order));
    return own.reduce(
      ({ quantity, cost: sum }, order) => {
        const left = coins(order.units - order.filled);
        // An order at the market names no price. It counts at its stop price or, without one, at
        // the market's price now.
        const price = Number(order.price ?? order.stop_price ?? proMarkets.price(contract));
        // In whole dollars, as the app tells it beforehand.
        return { quantity: quantity + left, cost: sum + Math.round(left * price) };
      },
      { quantity: 0, cost: 0 },
    );
  };
  const [buys, sells] = [waiting('BUY'), waiting('SELL')];
  const takerFee = Number(terms.taker_fee);
  // Maintenance is half of the initial margin: at a rate of 0.02, a value of 1000 dollars needs 20
  // to open and 10 to stay.
  return {
    ...position,
    contract,
    units,
    cost,
    markPrice,
    value,
    profit: marked - cost,
    initialMargin,
    initial: share(value, initialMargin),
    maintenanceShare: initialMargin / 2,
    maintenance: share(value, initialMargin / 2),
    buys,
    sells,
    orderMargin: inDollars(orderMargin({ size: coins(units), buys, sells, initialMargin, takerFee })),
    limit: terms.max_pos_limit,
  };
}
type Standing = ReturnType<typeof standing>;

/** How a customer stands on all futures markets. Amounts are dollars with six decimals. */
export function accountOf(exchange: Exchange, account: string, positions: Position[], orders: Order[]) {
  const balance = exchange.ledger.balance(account, 'USDT', 'futures');
  // One entry for each market, however many orders wait there. Those with a position are taken out
  // next, or their orders would count twice.
  const contracts = new Map(orders.map(({ contract }) => [contract.symbol, contract]));
  for (const { contract } of positions) contracts.delete(contract.symbol);
  const none = { units: 0n, cost: 0n, realised: 0n, updated: exchange.clock.now() };
  const markets = [...positions, ...[...contracts.values()].map((contract) => ({ contract, ...none }))].map(
    (position) => standing(exchange, position, orders),
  );
  const sum = (read: (market: Standing) => bigint) => markets.reduce((total, market) => total + read(market), 0n);
  const [profit, maintenance, waiting] = [
    sum((market) => market.profit),
    sum((market) => market.maintenance),
    sum((market) => market.orderMargin),
  ];
  const margin = balance + profit;
  // Falls below zero when losses eat into what waiting orders need. Futures then cancels those
  // that don't close.
  const available = margin - maintenance - waiting;
  // Profits that aren't taken yet stay, and so does what opened the positions: taking it all would end them at once.
  const free = balance + (profit < 0n ? profit : 0n) - sum((market) => market.initial) - waiting;
  // For usage, available + maintenance is the margin without what orders hold: 10 of 2000 gives
  // 0.005. The divisor is at least 1, so it can't be zero or negative.
  return {
    markets,
    balance,
    profit,
    margin,
    maintenance,
    orderMargin: waiting,
    available,
    withdrawable: free > 0n ? free : 0n,
    /** 1 when nothing is left but what the positions need. */
    usage: maintenance ? Number(maintenance) / Math.max(1, Number(available + maintenance)) : 0,
  };
}
type FuturesAccount = ReturnType<typeof accountOf>;

/** At which mark price nothing would be left but what the position needs, if no other price moved. */
function liquidationPrice({ margin, maintenance }: FuturesAccount, market: Standing): number {
  const { contract, units, markPrice, maintenanceShare } = market;
  // Must not be zero, or the division below fails; positionRows asks for held positions only.
  const size = Number(toText(units, contract.coin.decimals));
  const spare = Number(toText(margin - maintenance, DOLLAR_DECIMALS));
  // Each dollar that the price moves changes the margin by size and the need by a share of it. For
  // 0.1 coins at 100,000 with 900 spare and a share of 0.01, that is 900 / 0.099 = 9091, so
  // 90,909. A negative size puts the result above the mark price.
  return Math.max(0, markPrice - spare / (size - Math.abs(size) * maintenanceShare));
}

/** Positions as the app reads them. */
export function positionRows(exchange: Exchange, account: FuturesAccount) {
  return account.markets.map((market) => {
    const { contract, units, cost, markPrice, buys, sells } = market;
    const text = (amount: bigint) => toText(amount, DOLLAR_DECIMALS);
    const decimals = exchange.proMarkets.decimals(contract);
    const size = toText(units, contract.coin.decimals);
    // Cost and size have the same sign, so the entry price is positive. Without units it would be
    // 0 / 0, hence the '0'.
    return {
      symbol: contract.symbol,
      size,
      is_open: units !== 0n,
      value: text(market.value),
      leverage: String(1 / market.initialMargin),
      entry_price: units ? (Number(text(cost)) / Number(size)).toFixed(decimals + 2) : '0',
      mark_price: String(markPrice),
      liquidation_price: units ? liquidationPrice(account, market).toFixed(decimals) : '0',
      initial_margin_requirement: String(market.initialMargin),
      maintenance_margin: text(market.maintenance),
      order_margin: text(market.orderMargin),
      open_order_buy_cost: String(buys.cost),
      open_order_buy_quantity: String(buys.quantity),
      open_order_sell_cost: String(sells.cost),
      open_order_sell_quantity: String(sells.quantity),
      realised_pnl: text(market.realised),
      unrealised_pnl: text(market.profit),
      risk_limit: market.limit,
      deleverage_percentile: '0.2',
      updated_time: market.updated,
    };
  });
}

/** What lies in the futures wallet, as the app reads it. Positions and orders are paid in USDT alone. */
export function marginRows(exchange: Exchange, account: string, state: FuturesAccount) {
  return [...exchange.ledger.balances(account, ['futures'])].map(([asset, units]) => {
    const balance = toText(units, exchange.coin(asset).decimals);
    const isUsed = asset === 'USDT';
    // The state describes USDT alone. Other coins show their own balance as margin, and '0' for
    // what orders and positions take.
    const text = (amount: bigint, otherwise = '0') => (isUsed ? toText(amount, DOLLAR_DECIMALS) : otherwise);
    return {
      asset,
      wallet_balance: balance,
      margin_balance: text(state.margin, balance),
      available_margin: text(state.available, balance),
      withdrawable_margin: text(state.withdrawable, balance),
      order_margin: text(state.orderMargin),
      maintenance_margin: text(state.maintenance),
      unrealized_pnl: text(state.profit),
      margin_ratio: isUsed ? state.usage.toFixed(6) : '0',
    };
  });
}
