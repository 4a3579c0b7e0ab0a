/**
 * @jest-environment node
 * @jest-environment-options {"customExportConditions": ["node", "require"]}
 */
import axios, { type AxiosInstance } from 'axios';
import { type Sandbox, startSandbox } from '../server';
import { sumOfHistory } from './sumOfHistory';

const DAY = 86_400_000;
let sandbox: Sandbox;
let customer: AxiosInstance;

/**
 * Goes to the sandbox itself, without the customer's bearer token, so a test can move the clock,
 * prices, tokens and accounts apart from what the customer does.
 */
const control = (name: string, body: object) => axios.post(`${sandbox.url}/sandbox/${name}`, body);
/**
 * Gives the code of a refused request. A request that succeeds gives undefined, so an expected
 * refusal that never comes fails the comparison.
 */
const refusal = (request: Promise<unknown>) =>
  request.then(
    () => undefined,
    (error) => error.response.data.error.code,
  );

beforeEach(async () => {
  // Each test gets its own sandbox, so plans, prices and balances don't reach the next one. The
  // numbers expected below rest on this start time and on 500000 rupiah.
  sandbox = await startSandbox();
  const { exchange } = sandbox;
  // A Monday, half past eight in the morning in Jakarta.
  exchange.clock.moveOn(Date.parse('2027-03-01T01:30:00Z') - exchange.clock.now());
  const account = exchange.addAccount({
    email: 'sari@dovra.test',
    password: 'secret',
    kyc: { status: 'approved', reason: '', data: null },
    balances: { IDR: '500000' },
  });
  const authorization = `Bearer ${exchange.openSession(account, 'phone')}`;
  // Schedule hours sent through this client are read at seven hours ahead of UTC. A single request
  // can put its own x-timezone-offset in place of this one, as summary allows.
  customer = axios.create({
    baseURL: `${sandbox.url}/retail/v3/transaction/dca`,
    headers: { authorization, 'x-timezone-offset': '7' },
  });
});
afterEach(() => sandbox.close());

const [BTC, ETH, SOL] = [2, 3, 7];
/**
 * Wednesday at nine. A weekly plan goes by hour and day; interval matters to hourly plans and date
 * to monthly ones. From the Monday start, the first purchase falls on 3 March.
 */
const wednesdays = { plan: 'weekly', hour: 9, interval: 0, day: 3, date: 0 };
const weekly = {
  amount: 100_000,
  asset: 'BTC',
  assets: [{ id: BTC, allocation: 100 }],
  payment_method: 'IDRT',
  schedule: wednesdays as object,
  title: '',
};
const basket = {
  ...weekly,
  title: 'Three',
  assets: [
    { id: BTC, allocation: 50 },
    { id: ETH, allocation: 30 },
    { id: SOL, allocation: 20 },
  ],
};
const create = async (plan: object = weekly): Promise<string> =>
  (await customer.post('/plans', { payload: plan })).data.data.id;
const summary = async (id: string, headers = {}) => (await customer.get(`/summary/${id}`, { headers })).data.data;
const sari = () => sandbox.exchange.account('sari@dovra.test')!;
const rupiah = () => Number(sandbox.exchange.balancesOf(sari()).IDR ?? 0);
/** Moments as Jakarta tells them. */
const jakarta = ({ created_at }: { created_at: string }) =>
  new Date(Date.parse(created_at) + 7 * 3_600_000).toISOString().slice(5, 16);

test('a plan buys at its hour until its end, that moment included, and at the price of the moment', async () => {
  // Two Wednesdays fit: 3 March, and 10 March at exactly the end. 17 March is too late.
  const id = await create({ ...weekly, schedule: { ...wednesdays, end_date: '2027-03-10T09:00:00+07:00' } });
  await control('prices', { BTC: 1_000_000_000 });
  await control('clock', { days: 3 });
  const once = await summary(id);
  expect(once).toMatchObject({ total_purchase: 1, total_purchase_amount: '100000.00', status: 'active' });
  // The customer pays 0.33% more than the price set above, so the 100000 rupiah are divided by
  // 1003300000.
  expect(Number(once.assets[0].amount_crypto)).toBeCloseTo(100_000 / 1_003_300_000, 8);
  await control('clock', { days: 30 });
  const { orders, status } = await summary(id);
  // Newest first. Running past the end pauses the plan by itself, and two purchases of 100000
  // leave 300000 of the 500000.
  expect([orders.map(jakarta), status, rupiah()]).toEqual([['03-10T09:00', '03-03T09:00'], 'paused', 300_000]);
  // The history has to explain the ledger: its entries must add up to the balances held.
  expect(sumOfHistory(sandbox.exchange, sari())).toEqual(sandbox.exchange.ledger.balances(sari().id));
});

// The clock starts at 08:30. Hour 10 with interval 6 means 04, 10, 16 and 22, beginning at ten.
// Hour 24 counts as midnight, which has passed, so the first purchase is at noon. Daily at eight
// has to wait for the next morning.
test.each([
  ['hourly from a later hour on', { plan: 'hourly', hour: 10, interval: 6 }, ['10:00', '16:00', '22:00', '04:00']],
  ['hourly from midnight on', { plan: 'hourly', hour: 24, interval: 12 }, ['12:00', '00:00', '12:00', '00:00']],
  ['daily', { plan: 'daily', hour: 8, interval: 0 }, ['08:00', '08:00']],
])('%s', async (_name, schedule, hours) => {
  // 11000 is the least that a plan with a single asset may cost, and eight purchases in two days
  // come to 88000, well within the balance.
  const id = await create({ ...weekly, amount: 11_000, schedule: { day: 0, date: 0, ...schedule } });
  await control('clock', { days: 2 });
  const { orders } = await summary(id);
  const ran = orders.map(jakarta).map((text: string) => text.slice(6));
  // Orders come newest first, so they are turned round. Only as many as the row lists are
  // compared: the plan with interval 6 makes eight purchases, of which four are named.
  expect(ran.reverse().slice(0, hours.length)).toEqual(hours);
});

test('hours are told on the clock of whoever asks', async () => {
  const id = await create({ ...weekly, schedule: { ...wednesdays, hour: 2, end_date: '2027-04-07T02:00:00+07:00' } });
  const { schedule } = await summary(id, { 'x-timezone-offset': '0' });
  // Two in the morning at +7 is 19:00 UTC on the day before: 2 - 7 = -5, so the hour becomes 19
  // and Wednesday, 3, becomes Tuesday, 2.
  expect(schedule).toMatchObject({ day: 2, hour: 19, end_date: '2027-04-06T19:00:00Z' });
});

test('each purchase ends as the balance and the coins allow, and a paused plan buys nothing', async () => {
  const id = await create(basket);
  // With ETH shut, the purchase on 3 March takes the 50000 and 20000 of the other two, and ETH's
  // 30000 stays in the balance.
  await control('tokens', { ETH: { isTradingEnabled: false } });
  await control('clock', { days: 7 });
  // ETH is still shut, so on 10 March there is nothing left to buy.
  await control('tokens', { BTC: { isTradingEnabled: false }, SOL: { isTradingEnabled: false } });
  await control('clock', { days: 7 });
  const open = { isTradingEnabled: true };
  await control('tokens', { BTC: open, ETH: open, SOL: open });
  await control('clock', { days: 7 });
  // One rupiah short of what the three open assets cost.
  await control('accounts', { email: 'sari@dovra.test', balances: { IDR: '99999' } });
  await control('clock', { days: 7 });
  await customer.put(`/plans/${id}`, { payload: { ...basket, is_paused: true } });
  // With money and open coins, only the pause can explain that nothing is bought on 31 March.
  await control('accounts', { email: 'sari@dovra.test', balances: { IDR: '500000' } });
  await control('clock', { days: 7 });
  const { orders } = await summary(id);
  // To be read from the bottom up. Failed purchases show the plan's full amount, a partial one
  // what was spent.
  expect(orders.map((order: Record<string, unknown>) => [order.status, order.amount, order.failed_order])).toEqual([
    ['insufficient_balance', '100000.00', 3],
    ['all_success', '100000.00', 0],
    ['unsupported_asset', '100000.00', 3],
    ['partial_success', '70000.00', 1],
  ]);
  expect(rupiah()).toBe(500_000);
});

test('all lines of a price are what is paid', async () => {
  // The amount is left out because this endpoint is sent purchase_amount instead.
  const { amount, ...plan } = basket;
  const priced = async (fields: object) => {
    // 50, 30 and 20 per cent of 100001 round down to 50000, 30000 and 20000; the rupiah left over
    // must still turn up in one of the lines.
    const sent = { payload: { ...plan, ...fields, purchase_amount: '100001', action: 'create' } };
    return (await customer.post('/plans/confirmation-detail', sent)).data.data;
  };
  const total = (list: Record<string, string>[], name: string) =>
    list.reduce((sum, line) => sum + Number(line[name]), 0);
  const three = await priced({});
  expect(total(three.assets, 'amount') + total(three.calculation_details, 'calculation_amount')).toBe(100_001);
  // With one asset, the calculation lines make up the sum without the asset's own line.
  const one = await priced({ assets: weekly.assets });
  expect(total(one.calculation_details, 'calculation_amount')).toBe(100_001);
});

test('plans that could not buy are refused, and there is room for so many assets', async () => {
  const refused = (fields: object) => refusal(create({ ...basket, ...fields }));
  // The smallest share is 20% and has to bring 11000, so this basket needs at least 55000.
  expect(await refused({ amount: 54_999 })).toBe('err_dca_amount');
  expect(await refused({ assets: basket.assets.slice(1) })).toBe('err_dca_allocation');
  expect(await refused({ schedule: { ...wednesdays, end_date: '2027-03-02T09:00:00+07:00' } })).toBe('err_dca_end');
  // Room is counted in assets: four hold one basket of three, leave one, and refuse a second
  // basket.
  await control('accounts', { email: 'sari@dovra.test', recurringBuyQuota: 4 });
  const id = await create(basket);
  expect(await refused({})).toBe('2300-0006');
  const quota = async () => (await customer.get('/quota')).data.data.quota_left;
  expect(await quota()).toBe(1);
  await customer.delete(`/plans/${id}`);
  expect(await quota()).toBe(4);
  await control('accounts', { email: 'sari@dovra.test', kyc: { status: 'pending', reason: '', data: null } });
  expect(await refused({})).toBe('err_need_kyc');
});

test('a simulation buys at the prices that the chart tells of', async () => {
  const { exchange, url } = sandbox;
  const end = exchange.clock.now();
  // Ten weeks, hence ten purchases and 1000000 rupiah. The endpoint counts in seconds, the clock
  // in milliseconds.
  const start = end - 70 * DAY;
  const ask = `/v2/util/dca/detail/week/BTC?amount=100000&startTimestamp=${start / 1000}&endTimestamp=${end / 1000}`;
  const { purchases, summary } = (await axios.get(`${url}/retail${ask}`)).data.payload;
  expect([purchases.length, summary.totalFiatInvested]).toEqual([10, '1000000']);
  expect(purchases.map((one: { assetPrice: string }) => Number(one.assetPrice))).toEqual(
    purchases.map((one: { timestamp: number }) => exchange.market.price('BTC', one.timestamp * 1000)),
  );
  expect(purchases.at(-1).accumulatedAmount).toBe(summary.totalAssetPurchased);
});
