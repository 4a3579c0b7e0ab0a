/**
 * @jest-environment node
 * @jest-environment-options {"customExportConditions": ["node", "require"]}
 */
import axios, { type AxiosInstance } from 'axios';
import { type Sandbox, startSandbox } from '../server';
import { sumOfHistory } from './sumOfHistory';

/**
 * Both are replaced before each test, so no balance, order or clock setting passes from one test
 * to the next.
 */
let sandbox: Sandbox;
let customer: AxiosInstance;

/**
 * Steers the sandbox itself and goes without the customer's authorization header.
 */
const control = (name: string, body: object) => axios.post(`${sandbox.url}/sandbox/${name}`, body);
/**
 * Gives undefined when the request succeeds, so a comparison with an error code fails then. It
 * needs an answer with an error body; a cut connection has none and would make it reject.
 */
const refusal = (request: Promise<unknown>) =>
  request.then(
    () => undefined,
    (error) => error.response.data.error.code,
  );

beforeEach(async () => {
  sandbox = await startSandbox();
  await control('accounts', {
    email: 'sari@dovra.test',
    password: 'secret',
    kyc: { status: 'approved', reason: '', data: null },
    balances: { IDR: '10000000', BTC: '0.05' },
  });
  // A known price keeps the sums below simple: the smallest unit of bitcoin is worth 10 rupiah,
  // and the 0.05 BTC are worth 50,000,000.
  await control('prices', { BTC: 1_000_000_000 });
  const login = { payload: { email: 'sari@dovra.test', password: 'secret' } };
  const { headers } = await axios.post(`${sandbox.url}/retail/v3/user/login/email`, login);
  customer = axios.create({ baseURL: `${sandbox.url}/retail`, headers: { authorization: headers.authorization } });
});
afterEach(() => sandbox.close());

/**
 * Amounts are texts in the smallest units, so 0.05 BTC reads as 5000000, while rupiah have no
 * fractions.
 */
const balances = async (): Promise<Record<string, string>> => {
  const { data } = await customer.get('/v3/wallet/balances?hide_zero_balances=true');
  type Balance = { currency: string; amount: string; summarized_balance: string };
  return Object.fromEntries(data.data.wallet_balances.map(({ currency, amount }: Balance) => [currency, amount]));
};

/**
 * Reads the exchange directly, since the sandbox runs in the same process. The sum skips whatever
 * has not succeeded, so call this once trades and orders have ended; money still held would make
 * the two sides differ.
 */
const expectHistoryToAgree = () => {
  const { exchange } = sandbox;
  const sari = exchange.account('sari@dovra.test')!;
  expect(sumOfHistory(exchange, sari)).toEqual(exchange.ledger.balances(sari.id));
};

const lock = async (fields: object) => (await customer.post('/v2/trade/lock', { payload: fields })).data.payload;
const buy = { amount: '1000000', currencyAmount: 'IDR', fromCurrency: 'IDR', toCurrency: 'BTC' };

test('a trade moves both balances by its quote, which counts once, unchanged and for a while', async () => {
  const quote = await lock(buy);
  // A changed price is refused, but that does not use up the quote: the untouched one still goes
  // through on the next call.
  expect(await refusal(customer.post('/v2/trade', { payload: { ...quote, finalPrice: '1' } }))).toBe(
    'err_price_changed',
  );
  const { data } = await customer.post('/v2/trade', { payload: quote });
  // The same quote a second time is refused, so a repeated request can't trade twice.
  expect(await refusal(customer.post('/v2/trade', { payload: quote }))).toBe('err_price_changed');
  expect(await balances()).toEqual({ IDR: '9000000', BTC: String(5_000_000 + Number(quote.credit.amount)) });

  const { debit } = quote;
  const value = Number(quote.credit.totalAmountDecimal) * Number(quote.finalPrice);
  // The coins at the quoted price, the tax and the bourse's fee together make up the 1,000,000
  // paid. A precision of -2 allows a difference of less than 50 rupiah, which leaves room for
  // rounding.
  expect(value + Number(debit.taxAmount) + Number(debit.bourseFee.amount)).toBeCloseTo(1_000_000, -2);

  const late = await lock(buy);
  // The sandbox's clock is moved, so the quote runs out without any real waiting.
  await control('clock', { seconds: 31 });
  expect(await refusal(customer.post('/v2/trade', { payload: late }))).toBe('err_price_changed');

  const { data: list } = await customer.get('/v1/wallet/history/list?txType=trading');
  // Three of the four attempts were refused, and none of those left a trace in the history.
  expect(list.payload).toHaveLength(1);
  expect(list.payload[0]).toMatchObject({
    transaction_id: data.payload.transactionId,
    status: 'success',
    transaction_amount: { currency: 'IDR', total_amount: '1000000' },
    trading_payout_amount: { currency: 'BTC', total_amount: quote.credit.amount },
  });
  expectHistoryToAgree();
});

test('a lost answer comes after the work, a cut line before it', async () => {
  const trades = async () => (await customer.get('/v1/wallet/history/list?txType=trading')).data.payload.length;
  // The count runs on through the loop: still 0 after the cut line, then 1 after the lost answer.
  // A trade made by the first round would show as 2 in the second.
  for (const [trouble, done] of [
    ['drop', 0],
    ['loseAnswer', 1],
  ] as const) {
    const quote = await lock(buy);
    await control('plan', { url: '/v2/trade', [trouble]: true });
    // The client sees the same error in both cases and can't tell from it whether the trade was
    // made; only the history can.
    await expect(customer.post('/v2/trade', { payload: quote })).rejects.toThrow('Parse Error');
    expect(await trades()).toBe(done);
  }
});

test('a trade in process holds what it pays, and ends in time', async () => {
  await control('switches', { areTradesSlow: true });
  const { data } = await customer.post('/v2/trade', { payload: await lock(buy) });
  const status = async () =>
    (await customer.get(`/v1/wallet/history/${data.payload.transactionId}`)).data.payload.status;
  // The 1,000,000 rupiah are gone at once, but the bitcoin stay at 5000000 until the trade ends.
  expect([await status(), await balances()]).toEqual(['inprocess', { IDR: '9000000', BTC: '5000000' }]);
  await control('clock', { hours: 1 });
  expect(await status()).toBe('success');
  expectHistoryToAgree();
});

test('nobody sells what they do not have, and an unverified customer trades nothing', async () => {
  // 6,000,000 units are 0.06 BTC, more than the 0.05 there are. The quote is still given; the
  // balance is checked when the trade is made.
  const quote = await lock({ amount: '6000000', currencyAmount: 'BTC', fromCurrency: 'BTC', toCurrency: 'IDR' });
  expect(await refusal(customer.post('/v2/trade', { payload: quote }))).toBe('err_user_balance');
  expect(await balances()).toEqual({ IDR: '10000000', BTC: '5000000' });
  // Posting the same email again changes the account that exists, and the customer's login goes on
  // working. This time the refusal comes at the quote already.
  await control('accounts', { email: 'sari@dovra.test', kyc: { status: 'pending', reason: '', data: null } });
  expect(await refusal(lock(buy))).toBe('err_need_kyc');
});

test('an order holds its money until the price comes, and gives it back when it is called off', async () => {
  const place = async (fields: object) =>
    (await customer.post('/v3/limit-order/create', { payload: { base: 'BTC', quote: 'IDR', ...fields } })).data.data;
  const sell = { side: 'sell', amount: '0.025', amount_currency: 'BTC', target_price: '1050000000' };
  const order = await place(sell);
  const buyOrder = await place({ side: 'buy', amount: '4000000', amount_currency: 'IDR', target_price: '900000000' });
  // The sale holds 0.025 BTC, which is 2,500,000 units, and the purchase holds 4,000,000 rupiah,
  // so both balances shrink before anything is filled.
  expect(await balances()).toEqual({ IDR: '6000000', BTC: '2500000' });

  const changes = { amount: '5000000', amount_currency: 'IDR', target_price: '950000000' };
  await customer.put(`/v3/limit-order/${buyOrder.order_id}`, { payload: changes });
  // The change replaces what was held instead of adding to it: 10,000,000 − 5,000,000 = 5,000,000.
  // Calling the order off then brings back the whole 10,000,000.
  expect((await balances()).IDR).toBe('5000000');
  await customer.delete(`/v3/limit-order/cancel/${buyOrder.order_id}`);
  expect((await balances()).IDR).toBe('10000000');

  // This is above the sale's target of 1,050,000,000, so the sale is filled and can't be called
  // off any more.
  await control('prices', { BTC: 1_060_000_000 });
  expect(await refusal(customer.delete(`/v3/limit-order/cancel/${order.order_id}`))).toBe('err_order_not_open');
  // Taken from the answer given when the order was placed, so the customer gets what was promised
  // then, although the market has gone past the target.
  const proceeds = Math.floor(Number(order.quote_amount_with_tax));
  expect(await balances()).toEqual({ IDR: String(10_000_000 + proceeds), BTC: '2500000' });
  const { data } = await customer.get('/v1/wallet/history/list?txType=trading');
  expect(data.payload.map(({ status }: { status: string }) => status)).toEqual(['success', 'canceled']);
  expectHistoryToAgree();
});

test('an alert that is meant once tells its customer once', async () => {
  const alert = { amountIdr: '1100000000', currency: 'btc', frequency: 'once', type: 'greater_than' };
  await customer.post('/v2/util/price-alert/', { payload: alert });
  const notices = async () => (await axios.get(`${sandbox.url}/sandbox/outbox`)).data.length;
  await control('prices', { BTC: 1_090_000_000 });
  expect(await notices()).toBe(0);
  // The price gets to the alert's level twice, here and at 1,200,000,000, with a fall between, so
  // an alert that stayed active would give a second notice.
  await control('prices', { BTC: 1_100_000_000 });
  await control('prices', { BTC: 1_000_000_000 });
  await control('prices', { BTC: 1_200_000_000 });
  expect(await notices()).toBe(1);
  // Once it has told its customer, the alert is gone from the list as well.
  expect((await customer.get('/v2/util/price-alert')).data.payload.price_alert).toEqual([]);
});
