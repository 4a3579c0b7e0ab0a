/**
 * @jest-environment node
 */
import { Exchange } from '../../exchange';
import { addPastFunding, addPastTrades } from '../../perps/controls';
import { orderMargin } from './margin';
import type { Wanted } from './orders';

const BTC = 'BTCUSDT-PERP';
/**
 * Shared by all tests, so that no client_order_id comes twice; the exchange refuses a repeated one
 * for the same account.
 */
let count = 0;

/** An exchange on which bitcoin stands at 100,000 dollars, with somebody who has some of them in futures. */
function open(dollars = '2000') {
  const exchange = new Exchange();
  // Both prices are in the same currency, so bitcoin costs 1,600,000,000 / 16,000 = 100,000 USDT.
  // moveTo multiplies by the same 16,000.
  exchange.market.hold('USDT', 16_000);
  exchange.market.hold('BTC', 1_600_000_000);
  const account = exchange.addAccount({ email: 'ani@dovra.test', password: 'secret' });
  exchange.setProBalances(account, { USDT: dollars }, 'futures');
  const { futures } = exchange;
  const place = (fields: Partial<Wanted>) => {
    count += 1;
    // A limit order has no price here, so a test that keeps this type has to name one.
    const wanted = { client_order_id: `order-${count}`, symbol: BTC, side: 'BUY', type: 'LIMIT', size: '0.01' };
    return futures.place(account, { ...wanted, ...fields } as Wanted);
  };
  /** Lets the price get there, and some seconds pass. */
  const moveTo = (price: number) => {
    exchange.market.hold('BTC', price * 16_000);
    // The clock moves after the price is set, so that what comes due in these ten seconds meets
    // the new price.
    exchange.clock.moveOn(10_000);
  };
  /** What the wallet says, which has to add up at any time. */
  const wallet = () => {
    const [row] = futures.marginsOf(account);
    const read = (name: keyof NonNullable<typeof row>) => Number(row![name]);
    const [balance, profit, margin] = [read('wallet_balance'), read('unrealized_pnl'), read('margin_balance')];
    const [maintenance, orders, available] = [
      read('maintenance_margin'),
      read('order_margin'),
      read('available_margin'),
    ];
    expect(balance + profit).toBeCloseTo(margin, 5);
    expect(margin - maintenance - orders).toBeCloseTo(available, 5);
    // An emptied wallet has neither margin nor maintenance. The 1 then avoids 0 / 0 and gives the
    // ratio 0, as the account does.
    expect(read('margin_ratio')).toBeCloseTo(maintenance / (available + maintenance || 1), 5);
    return { balance, profit, margin, maintenance, orders, available };
  };
  const sizes = () => futures.positionsOf(account, { isOpen: true }).map(({ size }) => size);
  // ordersOf gives the newest first. Turned round, the states follow the order in which a test
  // placed them.
  const states = () =>
    futures
      .ordersOf(account)
      .reverse()
      .map(({ type, status }) => `${type} ${status}`);
  return { exchange, account, futures, place, moveTo, wallet, sizes, states };
}

test.each([
  ['BUY', 110_000, 1],
  ['SELL', 90_000, -1],
] as const)('a position after a %s earns what the price does, and pays its fees', (side, price, sign) => {
  const { account, futures, place, moveTo, wallet, sizes } = open();
  place({ type: 'MARKET', side });
  const [{ entry_price } = { entry_price: '' }] = futures.positionsOf(account);
  // 0.01 coins at 100,000 are worth 1000 dollars, and one per cent of that has to stay.
  expect(wallet()).toMatchObject({ maintenance: 10, orders: 0 });
  moveTo(price);
  // Measured from the entry price and not from 100,000, because an order at the market pays what
  // the offers ask.
  expect(wallet().profit).toBeCloseTo(sign * 0.01 * (price - Number(entry_price)), 2);
  expect(sizes()).toEqual([sign === 1 ? '0.01' : '-0.01']);

  futures.close(account, BTC);
  expect(sizes()).toEqual([]);
  const trades = futures.fillsOf(account);
  const sum = (name: 'realised_pnl' | 'fee') => trades.reduce((total, trade) => total + Number(trade[name]), 0);
  expect(wallet()).toMatchObject({ profit: 0, maintenance: 0 });
  // The fees are already taken off realised_pnl, so subtracting them here again would count them
  // twice.
  expect(wallet().balance).toBeCloseTo(2000 + sum('realised_pnl'), 5);
  // A twentieth of a per cent of what changed hands, both times.
  expect(sum('fee')).toBeCloseTo(0.0005 * (1000 + price / 100), 2);
});

const family = { client_order_link_id: 'family' };
/**
 * Sells to close what a purchase opened, and goes by the mark price. The shared link ties it to
 * the order that opens the position.
 */
const guard = { ...family, side: 'SELL', exec_inst: 'MARK,CLOSE' } as const;
const takeProfit = { ...guard, type: 'MARKET_IF_TOUCHED', stop_price: '105000' } as const;
const stopLoss = { ...guard, type: 'STOP', stop_price: '95000' } as const;

test('what protects a position sleeps, wakes and goes with it', () => {
  const { place, moveTo, sizes, states } = open();
  place({ ...family, price: '99000' });
  place(takeProfit);
  place(stopLoss);
  // Beyond the take profit's 105,000, yet nothing happens: its parent isn't filled, so it doesn't
  // watch the price yet.
  moveTo(106_000);
  expect(states()).toEqual(['LIMIT PLACED', 'MARKET_IF_TOUCHED PLACED', 'STOP PLACED']);
  // Fills the purchase at 99,000, which wakes both guards. The stop at 95,000 is still out of
  // reach.
  moveTo(98_000);
  expect(states()).toEqual(['LIMIT FILLED', 'MARKET_IF_TOUCHED PLACED', 'STOP PLACED']);
  // The take profit closes the position, and a closing order that is filled ends the rest of its
  // family.
  moveTo(105_500);
  expect(states()).toEqual(['LIMIT FILLED', 'MARKET_IF_TOUCHED FILLED', 'STOP CANCELED']);
  expect(sizes()).toEqual([]);
});

test('who cancels a take profit keeps the stop loss; who cancels the order keeps neither', () => {
  const { account, futures, place, moveTo, sizes, states } = open();
  place({ ...family, type: 'MARKET' });
  place(takeProfit);
  place(stopLoss);
  // The newest comes first, so 1 is the take profit, between the stop loss and the purchase.
  futures.cancel(account, futures.ordersOf(account)[1]!.order_id);
  moveTo(94_000);
  expect(states()).toEqual(['MARKET FILLED', 'MARKET_IF_TOUCHED CANCELED', 'STOP FILLED']);
  expect(sizes()).toEqual([]);

  const other = { client_order_link_id: 'other' };
  place({ ...other, price: '90000' });
  place({ ...stopLoss, ...other, stop_price: '85000' });
  // Here 1 is the purchase at 90,000. Nothing of it is filled, so its sleeping stop loss ends with
  // it.
  futures.cancel(account, futures.ordersOf(account)[1]!.order_id);
  expect(states().slice(3)).toEqual(['LIMIT CANCELED', 'STOP CANCELED']);
  // There is nothing to protect.
  expect(place(stopLoss)).toEqual({ reason: expect.objectContaining({ en: 'There is no position to close.' }) });
});

test('what protects a position waits for all of the order that opens it', () => {
  const { account, futures, place, moveTo, sizes, states } = open();
  place({ type: 'MARKET', side: 'SELL' });
  place({ ...family, price: '99000', size: '0.02' });
  place({ ...stopLoss, size: '0.02' });
  // The first half only closes what was there.
  futures.tradeAgainst(account, 0.5);
  // Half of 0.02 buys back the 0.01 that was sold. The stop loss stays without a position because
  // the rest of its parent can still open one.
  expect(sizes()).toEqual([]);
  expect(states().slice(1)).toEqual(['LIMIT PARTIALLY_FILLED', 'STOP PLACED']);
  moveTo(98_900);
  expect(sizes()).toEqual(['0.01']);
  // The stop names 0.02 but sells just the 0.01 that is there.
  moveTo(94_900);
  expect(sizes()).toEqual([]);
});

test('an order that closes never opens a position the other way round', () => {
  const { account, futures, place, moveTo, sizes, states } = open();
  place({ type: 'MARKET' });
  futures.close(account, BTC, '101000');
  // Leaves 0.004 of the position, while the waiting order still names 0.01.
  place({ type: 'MARKET', side: 'SELL', size: '0.006' });
  moveTo(102_000);
  expect(sizes()).toEqual([]);
  expect(states()[1]).toBe('LIMIT FILLED');
  // The order is cut down to what it could close, which makes it filled and not cancelled. Having
  // waited, it gets its own price of 101,000 although the market is at 102,000.
  expect(futures.ordersOf(account)[1]).toMatchObject({ size: '0.004', cum_size: '0.004', avg_price: '101000' });
});

test('a stop goes by the price that it names', () => {
  const { exchange, place, states } = open();
  const stop = { type: 'STOP', stop_price: '101000' } as const;
  place({ ...stop, exec_inst: 'MARK' });
  place({ ...stop, exec_inst: 'LAST' });
  // Moves the mark price alone, so just the first of two otherwise equal stops wakes.
  exchange.market.hold(`${BTC} mark`, 102_000, 'BTC');
  exchange.clock.moveOn(10_000);
  expect(states()).toEqual(['STOP FILLED', 'STOP PLACED']);
  exchange.market.hold(BTC, 102_000, 'BTC');
  exchange.clock.moveOn(10_000);
  expect(states()).toEqual(['STOP FILLED', 'STOP FILLED']);
});

test('an order is filled in parts, or does what it says instead', () => {
  // Three coins at 100,040 need some 6000 dollars at two per cent, more than the usual 2000.
  const { exchange, account, futures, place, states } = open('20000');
  const size = '3';
  for (const time_in_force of ['FOK', 'IOC', 'GTC'] as const) {
    place({ size, price: '100040', time_in_force });
    exchange.clock.moveOn(1000);
  }
  // Less than 3 is on offer, so FOK takes nothing, IOC takes what there is and drops the rest, and
  // GTC goes on waiting.
  expect(states()).toEqual(['LIMIT CANCELED', 'LIMIT CANCELED', 'LIMIT PARTIALLY_FILLED']);
  const filled = () => futures.ordersOf(account).map(({ cum_size }) => Number(cum_size));
  // Newest first: GTC, IOC, FOK.
  const [waiting, some, none] = filled();
  expect([none, some! > 0, some! < 3]).toEqual([0, true, true]);
  exchange.clock.moveOn(2000);
  expect(filled()[0]).toBeGreaterThan(waiting!);
  // What waits stands in the book.
  expect(futures.market.book(exchange.proMarkets.contract(BTC)!, 50).bids[0]![0]).toBe('100040');
});

// The checks run in a fixed order and the first that fails gives the reason, so each case has to
// pass those before it. One coin at 99,000 needs 1980 at two per cent, which would fit into 2000;
// the fees on top make it too much.
test.each<[string, Partial<Wanted>]>([
  ['The price has too many decimals for this market.', { price: '99000.001' }],
  ['The price has too many decimals for this market.', { type: 'STOP', stop_price: '' }],
  ['The order is too small or too large.', { price: '99000', size: '0.0005' }],
  ['The order is too small or too large.', { price: '99000', size: '5000' }],
  ['Your margin is too low for this order.', { price: '99000', size: '1' }],
  ['A post-only order would be filled at once.', { price: '101000', exec_inst: 'POST_ONLY' }],
  ["This market can't be traded right now.", { price: '99000', symbol: 'ATOMUSDT-PERP' }],
])('an order is refused: %s', (en, wanted) => {
  const { place, wallet } = open();
  expect(place(wanted)).toEqual({ reason: expect.objectContaining({ en }) });
  expect(wallet()).toMatchObject({ balance: 2000, available: 2000 });
});

const none = { quantity: 0, cost: 0 };
// Four per cent of 900 is 36, and the taker fee adds 0.918. Of a sale of 0.03 against 0.02 held,
// just 0.01 is new, a third of the 2700. Equal orders on both sides need no more than one of them.
test.each([
  ['a purchase', 0, { quantity: 0.01, cost: 900 }, none, 36.918],
  ['a sale that closes', 0.02, none, { quantity: 0.01, cost: 900 }, 0],
  ['a sale of more than there is', 0.02, none, { quantity: 0.03, cost: 2700 }, 36.918],
  ['both sides', 0, { quantity: 0.01, cost: 900 }, { quantity: 0.01, cost: 900 }, 36.918],
])('what has to lie ready for %s', (_name, size, buys, sells, margin) => {
  expect(orderMargin({ size, buys, sells, initialMargin: 0.04, takerFee: 0.0005 })).toBeCloseTo(margin, 6);
});

test('a position without margin is taken over, and orders go first', () => {
  const { account, futures, place, moveTo, wallet, sizes, states } = open('1000');
  place({ type: 'MARKET', size: '0.1' });
  // About 90,909: 1000 dollars less the 100 that 0.1 coins need at first leave 900 to lose.
  const end = Number(futures.positionsOf(account)[0]!.liquidation_price);
  place({ price: '80000', size: '0.1' });
  // Ten dollars above the end some margin is left, but less than the waiting purchase needs.
  // Cancelling it is enough to keep the position.
  moveTo(end + 10);
  expect(states()).toEqual(['MARKET FILLED', 'LIMIT CANCELED']);
  expect(wallet().available).toBeGreaterThan(0);
  const fund = () => Number(futures.holdings.insurances()[0]!.balance);
  const before = fund();
  moveTo(end - 10);
  expect(sizes()).toEqual([]);
  expect(futures.fillsOf(account)[0]).toMatchObject({ trade_type: 'Liquidation', side: 'SELL', traded_size: '0.1' });
  expect(wallet()).toMatchObject({ balance: 0, available: 0 });
  // The fund gets the margin that was left, roughly one per cent of 9090 dollars. A precision of
  // -1 lets it differ by less than 5.
  expect(fund() - before).toBeCloseTo(90, -1);
});

test('funding is paid when its hour comes', () => {
  const { exchange, account, futures, place, wallet } = open();
  place({ type: 'MARKET' });
  // Read after the purchase, so that its fee doesn't mix with the funding.
  const { balance } = wallet();
  exchange.clock.moveOn(24 * 3_600_000);
  const payments = futures.fillsOf(account).filter(({ fee_type }) => fee_type === 'Funding');
  // One payment every eight hours makes three in a day.
  expect(payments).toHaveLength(3);
  expect(payments.every(({ realised_pnl, traded_at }) => !realised_pnl && traded_at % (8 * 3_600_000) === 0)).toBe(
    true,
  );
  expect(wallet().balance).toBeCloseTo(balance - payments.reduce((sum, { fee }) => sum + Number(fee), 0), 5);
  const rates = exchange.proMarkets.fundingRates(exchange.proMarkets.contract(BTC)!, 0, exchange.clock.now());
  // Both lists are taken from their first entry, and the position is worth 0.01 * 100,000 = 1000
  // dollars.
  expect(Number(payments[0]!.fee)).toBeCloseTo(1000 * Number(rates[0]!.funding_rate), 5);
});

test('what others decide ends positions as well, and the past adds up', () => {
  const { exchange, account, futures, place, wallet, sizes } = open();
  place({ type: 'MARKET' });
  futures.endPosition(account, BTC, 'ADL', 0.5);
  expect(sizes()).toEqual(['0.005']);
  // Without a share, all that is left goes.
  futures.endPosition(account, BTC, 'Settlement');
  expect(sizes()).toEqual([]);
  addPastTrades(exchange, account, 7, 2);
  addPastFunding(exchange, account, 2);
  const fills = futures.fillsOf(account);
  // The past trades are added last but lie earlier in time, so they have to be sorted in. map
  // makes a new array, which keeps sort from changing fills itself.
  expect(fills.map(({ traded_at }) => traded_at)).toEqual(
    fills.map(({ traded_at }) => traded_at).sort((a, b) => b - a),
  );
  // Funding has no realised_pnl, so its fee counts against the balance. Trades have it with the
  // fees already taken off.
  const earned = fills.reduce((sum, { realised_pnl, fee }) => sum + Number(realised_pnl ?? -fee), 0);
  expect(wallet().balance).toBeCloseTo(2000 + earned, 4);
  expect(new Set(fills.map(({ trade_type, fee_type }) => trade_type ?? fee_type))).toEqual(
    new Set(['Trades', 'ADL', 'Settlement', 'Funding']),
  );
});
