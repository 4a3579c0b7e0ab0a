/**
 * @jest-environment node
 */

import { Exchange } from '../exchange';
import { toText } from './amounts';
import type { Wanted } from './spotTrading';

/**
 * Never reset between tests, so every order placed without an id of its own gets a fresh one; an
 * id the account has used before is refused.
 */
let count = 0;

/** An exchange on which bitcoin stands at a billion, with somebody who has money in Pro. */
function open(balances: Record<string, string> = { IDR: '100000000', BTC: '0.5' }) {
  const exchange = new Exchange();
  exchange.market.hold('BTC', 1_000_000_000);
  const account = exchange.addAccount({ email: 'ani@dovra.test', password: 'secret' });
  exchange.setProBalances(account, balances);
  const { spotTrading: trading } = exchange;
  // The given fields are spread last, so a test can replace any default, the client's id included.
  const place = (fields: Partial<Wanted>) => {
    count += 1;
    const wanted = { client_order_id: `order-${count}`, symbol: 'BTC-IDR', side: 'BUY', type: 'LIMIT', ...fields };
    return trading.place(account, wanted as Wanted);
  };
  // Currencies at zero are dropped, so a wallet with nothing left in it equals {}.
  const money = (wallet: 'pro' | 'proHeld') =>
    Object.fromEntries(
      [...exchange.ledger.balances(account.id, [wallet])]
        .filter(([, units]) => units)
        .map(([code, units]) => [code, toText(units, exchange.coin(code).decimals)]),
    );
  return { exchange, account, trading, place, money };
}

test('an order waits with its money, and is filled when the price gets there', () => {
  const { exchange, account, trading, place, money } = open();
  const changes: unknown[] = [];
  trading.listeners.add((_, order) => changes.push((order as { status?: string }).status));
  // A buy holds price times size: 900,000,000 × 0.01 = 9,000,000 rupiah move from pro to proHeld.
  expect(place({ price: '900000000', size: '0.01' })).toMatchObject({ order: { status: 'PLACED', cum_size: '0' } });
  expect([money('pro'), money('proHeld')]).toEqual([{ IDR: '91000000', BTC: '0.5' }, { IDR: '9000000' }]);

  // A waiting buy wakes only when the market falls a step below its price, then looks again every
  // 2,000 ms while something is left; 20 seconds leave room for several fills.
  exchange.market.hold('BTC', 899_000_000);
  exchange.clock.moveOn(20_000);
  const [order] = trading.ordersOf(account);
  expect(order).toMatchObject({ status: 'FILLED', cum_size: '0.01', cum_value: '9000000', cum_price: '900000000' });
  // 0.1 % for the exchange, 0.11 % and 0.02 % for the state and the bourse.
  expect([money('pro').IDR, money('proHeld')]).toEqual(['91000000', {}]);
  // Without a staking discount a maker's buy loses 0.1 + 0.11 + 0.02 = 0.23 % of the coins: 0.5 +
  // 0.01 − 0.000023 = 0.509977. Each fill rounds its fee down, hence the tolerance.
  expect(Number(money('pro').BTC)).toBeCloseTo(0.509977, 7);
  // The order is told before it is matched. How many partial fills follow depends on the offers,
  // so only the two ends are checked.
  expect(changes[0]).toBe('PLACED');
  expect(changes.at(-1)).toBe('FILLED');
});

test('a market order takes what is offered, and gives back what it does not need', () => {
  const { account, trading, place, money } = open();
  place({ type: 'MARKET', notional: '50000000' });
  place({ type: 'MARKET', side: 'SELL', size: '0.1' });
  // Orders come newest first, so the sale precedes the purchase.
  const [sale, purchase] = trading.ordersOf(account);
  expect(sale).toMatchObject({ status: 'FILLED', cum_size: '0.1' });
  // Money can't be spent to the last fraction of a coin.
  expect(purchase!.status).toBe('PARTIALLY_FILLED');
  // At a billion, the smallest unit of bitcoin costs about 10 rupiah, so only a little stays
  // unspent, and ending the order frees it.
  expect(Number(purchase!.cum_value)).toBeGreaterThan(49_999_900);
  expect(money('proHeld')).toEqual({});
  const fees = trading.fillsOf(account).map(({ side, fee_asset }) => `${side} ${fee_asset}`);
  expect(new Set(fees)).toEqual(new Set(['SELL IDR', 'BUY BTC']));
});

test.each<[string, Partial<Wanted>, string]>([
  ['IOC', { price: '1000500000', size: '0.09', time_in_force: 'IOC' }, 'CANCELED'],
  ['FOK', { price: '1000300000', size: '0.099', time_in_force: 'FOK' }, 'CANCELED'],
  ['GTC', { price: '900000000', size: '0.1' }, 'PLACED'],
])('what is left of an order that is %s', (_name, wanted, status) => {
  const { exchange, place, money } = open();
  // Little is offered.
  exchange.spotTrading.strangers.offers = () => [{ price: 1_000_300_000, units: 1_000_000n, orders: 1 }];
  // Only 0.01 BTC is offered. IOC takes that and cancels the other 0.08, FOK wants 0.099 and takes
  // nothing, and GTC names too low a price and waits.
  expect(place(wanted)).toMatchObject({ order: { status } });
  expect('IDR' in money('proHeld')).toBe(status === 'PLACED');
});

test('an order that can not be is refused with a reason, and holds nothing', () => {
  const { account, trading, place, money } = open();
  place({ client_order_id: 'once', price: '900000000', size: '0.01' });
  const reasons = [
    place({ client_order_id: 'once', price: '900000000', size: '0.01' }),
    place({ price: '900000000.5', size: '0.01' }),
    place({ price: '900000000', size: '0.000001' }),
    place({ price: '900000000', size: '0.2' }),
    place({ price: '1010000000', size: '0.01', exec_inst: 'POST_ONLY' }),
  ].map((outcome) => 'reason' in outcome && outcome.reason.en);
  expect(reasons).toEqual([
    'This order was placed already.',
    'The price has too many decimals for this market.',
    'The order is too small or too large.',
    'Your balance is too low.',
    'A post-only order would be filled at once.',
  ]);
  trading.cancelAll(account);
  expect([money('pro'), money('proHeld')]).toEqual([{ IDR: '100000000', BTC: '0.5' }, {}]);
});
