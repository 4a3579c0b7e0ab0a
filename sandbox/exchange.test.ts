/*
 * Checks the rules of the exchange directly on its objects, without a server. Each test makes an
 * exchange of its own, so neither balances nor time pass from one to the next. Time moves on when
 * a test calls moveOn, which lets days of prices and planned events go by at once. Amounts are
 * bigints in a currency's smallest unit, except opening balances, which are decimal text.
 */
import { Exchange } from './exchange';
import { depositAddress } from './retail/addresses';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

const customerOf = (exchange: Exchange, balances: Record<string, string>) =>
  exchange.addAccount({ email: 'sari@dovra.test', password: 'secret', balances });

test('what falls due while time is moved on happens in order, each at its own moment', () => {
  const { clock } = new Exchange();
  const start = clock.now();
  const happened: [string, number][] = [];
  const note = (name: string) => happened.push([name, Math.round((clock.now() - start) / DAY)]);
  // Planned first but due last, so the expected order can come only from the due times.
  clock.at(start + 3 * DAY, () => note('later'));
  clock.at(start + DAY, () => {
    note('first');
    // Planned while time is already being moved on, and still due within the same four days: 1 + 1
    // makes day 2.
    clock.at(clock.now() + DAY, () => note('what the first has begun'));
  });
  const callOff = clock.at(start + DAY, () => note('called off'));
  callOff();
  clock.moveOn(4 * DAY);
  expect(happened).toEqual([
    ['first', 1],
    ['what the first has begun', 2],
    ['later', 3],
  ]);
});

test('no balance goes below zero, and a refused movement leaves nothing behind', () => {
  const exchange = new Exchange();
  const { id } = customerOf(exchange, { IDR: '100', BTC: '0.0001' });
  const { ledger } = exchange;
  // The same "random" movements at each run.
  let state = 7;
  // Each state follows from the one before, so a failure can be repeated. The product stays far
  // below 2^53 and is therefore exact.
  const random = (range: number) => {
    state = (state * 48271) % 2147483647;
    return state % range;
  };
  let refused = 0;
  for (let step = 0; step < 2000; step++) {
    // One to three movements posted together, each from -30,000 to 29,999 units, so a single one
    // that goes too low has to refuse them all.
    const movements = Array.from({ length: 1 + random(3) }, () => ({
      account: id,
      currency: ['IDR', 'BTC'][random(2)]!,
      wallet: (['spot', 'held'] as const)[random(2)]!,
      units: BigInt(random(60_000) - 30_000),
    }));
    // Counted before posting, to show after a refusal that not even part of the movements was
    // written.
    const count = ledger.entriesOf(id).length;
    try {
      ledger.post('test', String(step), movements);
    } catch {
      refused++;
      expect(ledger.entriesOf(id)).toHaveLength(count);
    }
    for (const wallet of ['spot', 'held'] as const) {
      for (const units of ledger.balances(id, [wallet]).values()) expect(units).toBeGreaterThanOrEqual(0n);
    }
  }
  // Guards the test itself: without enough refusals the checks in the catch would prove little.
  expect(refused).toBeGreaterThan(50);
});

test('a price is one for everybody, moves with time, and stands still when it is set', () => {
  const { clock, market } = new Exchange();
  // The start of yesterday in UTC, so the whole candle lies in the past.
  const day = Math.floor(clock.now() / DAY) * DAY - DAY;
  const candle = market.candle('BTC', day, DAY);
  expect([candle.open, candle.close]).toEqual([market.price('BTC', day), market.price('BTC', day + DAY)]);
  expect(candle.low).toBeLessThan(candle.high);

  const before = market.price('BTC');
  clock.moveOn(DAY);
  expect(market.price('BTC')).not.toBe(before);
  market.hold('BTC', 1_000_000_000);
  clock.moveOn(DAY);
  expect(market.price('BTC')).toBe(1_000_000_000);
  // Two days back is the moment at which "before" was read: holding a price leaves earlier prices
  // as they were.
  expect(market.price('BTC', clock.now() - 2 * DAY)).toBe(before);
});

test('whoever waits for a price hears of it at the very second in which it is there', () => {
  const { clock, market } = new Exchange();
  const start = Math.ceil(clock.now() / 1000) * 1000;
  const target = market.price('BTC') * 0.98;
  let reached = 0;
  // The target is 2% below the present price, so it isn't reached at the start.
  market.whenReached('BTC', 'fall', target, () => {
    reached = clock.now();
    expect(market.price('BTC')).toBeLessThanOrEqual(target);
  });
  clock.moveOn(60 * DAY);
  // No second of the hours before was there already.
  let first = Math.max(start, Math.floor(reached / 1000) * 1000 - 6 * HOUR);
  while (market.price('BTC', first) > target) first += 1000;
  expect(Math.abs(reached - first)).toBeLessThanOrEqual(1000);
});

test('coins sent to the address of another customer arrive there, and cost what any address costs', () => {
  const exchange = new Exchange();
  const { sends, ledger } = exchange;
  const sari = customerOf(exchange, { USDT: '50' });
  const budi = exchange.addAccount({ email: 'budi@dovra.test', password: 'secret' });
  const coin = exchange.coin('USDT');
  const network = coin.networks.find(({ name }) => name === 'tron')!;
  // As the app writes that there is none.
  const to = { address: depositAddress(budi, network.name).address, memo: null };
  // 10,000,000 units are 10 USDT at six decimals. Budi gets all of it, and the fee comes on top
  // for Sari: 50 - 10 leaves 40, less the fee.
  sends.toAddress(sari, { coin, network }, to, 10_000_000n, false);
  expect(ledger.balance(budi.id, 'USDT')).toBe(10_000_000n);
  expect(ledger.balance(sari.id, 'USDT')).toBe(40_000_000n - sends.feeOf(coin));
});

test('whoever sends all rupiah keeps none', () => {
  const exchange = new Exchange();
  const { sends } = exchange;
  const coin = exchange.coin('IDR');
  // Round and uneven balances, as the fee may round differently for each.
  for (const balance of [1_000_000n, 1_234_567n, 99_999_999n]) {
    const units = sends.mostFor(coin, balance);
    const left = balance - units - BigInt(sends.extraFees(coin, units)[0]!.amount);
    // Amount and fee together may not exceed the balance, and rounding may leave one smallest unit
    // at most.
    expect([0n, 1n]).toContain(left);
  }
});
