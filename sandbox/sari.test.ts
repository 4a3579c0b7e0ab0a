/**
 * @jest-environment node
 * @jest-environment-options {"customExportConditions": ["node", "require"]}
 */
import axios from 'axios';
import { sumOfHistory } from './rules/sumOfHistory';
import { welcomeSari } from './sari';
import { type Sandbox, startSandbox } from './server';

const DAY = 86_400_000;
let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

test('a day that passes changes prices, candles and balances together, and what a customer did adds up', async () => {
  const { exchange, url } = sandbox;
  // Added before `welcomeSari` turns the clock back, so this account dates from the present.
  exchange.addAccount({ email: 'budi.now@dovra.test', password: 'secret', balances: { IDR: '50000' } });
  const sari = await welcomeSari(sandbox);
  const dollars = (['spot', 'pro', 'futures'] as const).map((each) => exchange.ledger.balance(sari.id, 'USDT', each));
  // 2,000 USDT in each wallet, counted in units of six decimals.
  expect(dollars).toEqual([2_000_000_000n, 2_000_000_000n, 2_000_000_000n]);
  const headers = { authorization: `Bearer ${exchange.openSession(sari, 'phone')}` };
  const past = exchange.history.of(sari.id).map(({ time }) => exchange.clock.now() - time);
  // The last entry is the oldest. Zero digits allow for less than half a day around 200.
  expect(past.at(-1)! / DAY).toBeCloseTo(200, 0);

  const read = async (path: string) => (await axios.get(`${url}/retail${path}`, { headers })).data;

  // Reads one moment through several endpoints, so that their answers can be compared with each
  // other. The spot parts of the unified balances must add up to the same total as the plain
  // balances, to within 0.005 per cent.
  const look = async () => {
    const [ticker] = (await read('/v3/trade/price-changes?base=btc')).data.price_changes;
    const candle = (await read('/v2/trade/chart/btc?interval=day')).payload.chart.at(-1);
    type Balance = { currency: string; exchange_rate: string; summarized_balance: string };
    const balances: Balance[] = (await read('/v3/wallet/balances?hide_zero_balances=true')).data.wallet_balances;
    const bitcoin = balances.find(({ currency }) => currency === 'BTC')!;
    const total = balances.reduce((sum, one) => sum + Number(one.summarized_balance) * Number(one.exchange_rate), 0);
    type Unified = { wallet_types: { type: string; balance_idr: string }[] };
    const unified: Unified[] = (await read('/v3/wallet/unified-balances')).data.wallet_balances;
    const spot = unified.flatMap(({ wallet_types }) => wallet_types.filter(({ type }) => type === 'SPOT'));
    expect(spot.reduce((sum, one) => sum + Number(one.balance_idr), 0) / total).toBeCloseTo(1, 4);
    return { price: ticker.latestPrice, close: Number(candle.close), rate: Number(bitcoin.exchange_rate), total };
  };
  // Standing still, so that no second passes between two answers.
  const hold = () => exchange.market.hold('BTC', exchange.market.price('BTC'));
  hold();
  const before = await look();
  // Ticker, last candle and exchange rate must agree exactly, which works only while the price is
  // held.
  expect([before.close, before.rate]).toEqual([before.price, before.price]);
  // Called without a price, this lets go of the held one. Otherwise the day would pass without
  // moving it, and `after.price` would equal `before.price`.
  exchange.market.hold('BTC');
  exchange.clock.moveOn(DAY);
  hold();
  const after = await look();
  expect([after.close, after.rate]).toEqual([after.price, after.price]);
  expect(after.price).not.toBe(before.price);
  expect(after.total).not.toBe(before.total);

  // Balances recomputed from her history must equal the ledger's, so money booked in only one of
  // the two shows up here.
  expect(sumOfHistory(exchange, sari)).toEqual(exchange.ledger.balances(sari.id));
});
