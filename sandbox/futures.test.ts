/**
 * @jest-environment node
 */
import { Exchange } from './exchange';
import type { Wanted } from './perps/orders';

/**
 * Runs on across the tests, so that no two orders share a client_order_id.
 */
let count = 0;

/** An exchange on which bitcoin stands at 100,000 dollars, with somebody who has 2,000 of them in futures. */
function open(dollars = 2000n) {
  const exchange = new Exchange();
  exchange.market.hold('USDT', 16_000);
  // Both prices are in one unit, and their quotient is the dollar price: 1,600,000,000 / 16,000 =
  // 100,000. moveTo multiplies by the same 16,000, so the two must change together.
  exchange.market.hold('BTC', 1_600_000_000);
  const account = exchange.addAccount({ email: 'ani@dovra.test', password: 'secret' });
  // Six decimals: 2000 dollars are 2,000,000,000 units.
  const units = dollars * 1_000_000n;
  exchange.ledger.post('test', '', [{ account: account.id, wallet: 'futures', currency: 'USDT', units }]);
  const { futures } = exchange;
  const place = (fields: Partial<Wanted>) => {
    count += 1;
    // The fields come last, so a test can replace these defaults. Size has none and must be given.
    const wanted = { client_order_id: `order-${count}`, symbol: 'BTCUSDT-PERP', side: 'BUY', type: 'LIMIT', ...fields };
    return futures.place(account, wanted as Wanted);
  };
  /** Lets the price get there, and some seconds pass. */
  const moveTo = (price: number) => {
    exchange.market.hold('BTC', price * 16_000);
    // The price is set first, so that what the passing time sets off meets the new one.
    exchange.clock.moveOn(10_000);
  };
  const row = () => {
    const [margin] = futures.marginsOf(account);
    return Object.fromEntries(Object.entries(margin!).map(([name, value]) => [name, Number(value)])) as Record<
      keyof NonNullable<typeof margin>,
      number
    >;
  };
  return { exchange, account, futures, place, moveTo, row };
}

test('a position earns what the price does, and its wallet adds up', () => {
  const { account, futures, place, moveTo, row } = open();
  place({ type: 'MARKET', size: '0.01' });
  const [position] = futures.positionsOf(account);
  expect(position).toMatchObject({ symbol: 'BTCUSDT-PERP', size: '0.01', is_open: true });
  moveTo(110_000);
  const { wallet_balance, unrealized_pnl, margin_balance, maintenance_margin, order_margin, available_margin } = row();
  // Measured from the entry price the position reports, as a market order need not fill at exactly
  // 100,000.
  expect(unrealized_pnl).toBeCloseTo(0.01 * (110_000 - Number(position!.entry_price)), 2);
  expect(wallet_balance + unrealized_pnl).toBeCloseTo(margin_balance, 6);
  expect(margin_balance - maintenance_margin - order_margin).toBeCloseTo(available_margin, 6);
  futures.close(account, 'BTCUSDT-PERP');
  expect(futures.positionsOf(account, { isOpen: true })).toEqual([]);
  // The wallet may change only by what the fills report, so a cost of trading has to be inside
  // their realised_pnl.
  expect(row().wallet_balance).toBeCloseTo(
    2000 + futures.fillsOf(account).reduce((sum, fill) => sum + Number(fill.realised_pnl), 0),
    6,
  );
  // The move alone earns 0.01 * 10,000 = 100 dollars; the bound leaves 10 for what trading takes
  // off.
  expect(row().wallet_balance).toBeGreaterThan(2090);
});

test('what protects a position sleeps, wakes and goes with it', () => {
  const { account, futures, place, moveTo } = open();
  const family = { client_order_link_id: 'family', size: '0.01' };
  const guard = { ...family, side: 'SELL', exec_inst: 'MARK,CLOSE' } as const;
  place({ ...family, price: '99000' });
  place({ ...guard, type: 'MARKET_IF_TOUCHED', stop_price: '105000' });
  place({ ...guard, type: 'STOP', stop_price: '95000' });
  // The newest order comes first, the reverse of how they are placed below.
  const states = () => futures.ordersOf(account).map(({ type, status }) => `${type} ${status}`);
  // Beyond the 105,000 trigger, but the entry at 99,000 has not filled, so both guards must stay
  // asleep.
  moveTo(106_000);
  expect(states()).toEqual(['STOP PLACED', 'MARKET_IF_TOUCHED PLACED', 'LIMIT PLACED']);
  // Low enough to fill the entry, yet above the stop at 95,000, so the guards wake without firing.
  moveTo(98_000);
  expect(states()).toEqual(['STOP PLACED', 'MARKET_IF_TOUCHED PLACED', 'LIMIT FILLED']);
  // Past 105,000 the upper guard closes the position, and the stop, with nothing left to protect,
  // must be cancelled.
  moveTo(105_500);
  expect(states()).toEqual(['STOP CANCELED', 'MARKET_IF_TOUCHED FILLED', 'LIMIT FILLED']);
  expect(futures.positionsOf(account, { isOpen: true })).toEqual([]);
});

test('a position without margin is taken over', () => {
  const { exchange, account, futures, place, moveTo, row } = open(1000n);
  place({ type: 'MARKET', size: '0.1' });
  const [position] = futures.positionsOf(account);
  const end = Number(position!.liquidation_price);
  // With a size of 0.1, ten dollars of price are one dollar of margin, which keeps the ratio just
  // under 1. The next move goes as far beyond the edge.
  moveTo(end + 10);
  expect(row().margin_ratio).toBeGreaterThan(0.98);
  expect(row().margin_ratio).toBeLessThan(1);
  moveTo(end - 10);
  expect(futures.positionsOf(account, { isOpen: true })).toEqual([]);
  // The newest fill is first, so this is the forced sale and not the opening purchase.
  expect(futures.fillsOf(account)[0]).toMatchObject({ trade_type: 'Liquidation', side: 'SELL', traded_size: '0.1' });
  // What was left of the margin goes too: the wallet ends at nothing.
  expect(exchange.futures.marginsOf(account)[0]).toMatchObject({ wallet_balance: '0', margin_ratio: '0.000000' });
});
