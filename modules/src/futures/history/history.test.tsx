/*
 * Tests the trade history against a sandbox exchange, and its dates and sums on their own. `plan`
 * sets up an answer for the customer's next requests, `open` renders the tab, and `asked` keeps
 * the times that were requested. Answers must be planned before `open`, since rendering starts the
 * query.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react';
import axios from 'axios';
import dayjs from 'dayjs';
import { setHistoryFilter } from 'modules/pro/trade/history/public';
import { KYCContext, unknownKYC } from 'packages/auth';
import { ConfigInit } from 'packages/config';
import { networkInit } from 'packages/network/networkInit';
import { instance } from 'packages/network/outsideClient';
import { forgetCustomer } from 'packages/storage';
import { signIn } from '../../../../tools/jest/signIn';
import { currentFuturesDays } from './days';
import { resultOf, sumOfFees } from './figures';
import { TradeHistoryTab } from './TradeHistoryTab';

const exchange = process.env.SANDBOX_URL;
const email = 'futures-history@dovra.test';
/**
 * Taken once, so that ages such as `NOW - 3` mean the same moment in the answers and in what is
 * expected.
 */
const NOW = Date.now();

/**
 * 2 at 100 makes the "USDT 200" that the tests look for.
 */
const trade = { symbol: 'BTCUSDT-PERP', side: 'BUY', traded_price: '100', traded_size: '2', fee_type: 'Taker' };
const funding = { symbol: 'BTCUSDT-PERP', fee: '1', fee_type: 'Funding' };
const plan = (fields: object) => axios.post(`${exchange}/sandbox/plan`, { email, status: 200, ...fields });
const answers = (trades: object[]) => plan({ url: 'get-trade-history', body: { data: { trades }, timestamp: NOW } });

/** The times that the exchange was asked for. */
const asked: { t_start: number; t_end: number }[] = [];
// Stays in place for all tests of the file, which is why `asked` is emptied before each.
instance.interceptors.request.use((config) => {
  if (config.url?.includes('get-trade-history')) asked.push(JSON.parse(config.data.params));
  return config;
});

/**
 * A new client each time, so no test sees rows cached by another; without retries a failure shows
 * at once.
 */
const open = () =>
  render(
    <QueryClientProvider client={new QueryClient({ defaultOptions: { queries: { retry: false } } })}>
      <KYCContext value={{ ...unknownKYC, status: 'approved', data: null }}>
        <TradeHistoryTab />
      </KYCContext>
    </QueryClientProvider>,
  );

beforeAll(() => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
});
// The array is emptied, not replaced, because the interceptor pushes to this very one. The last
// customer is forgotten before the next signs in, or the new sign-in would be wiped.
beforeEach(async () => {
  asked.length = 0;
  await forgetCustomer();
  await signIn(email, { kyc: { status: 'approved' }, futuresKyc: { status: 'approved' } });
});

// The first page holds only funding, the oldest at `NOW - 3`, so the next request must end there.
// That payment comes again in the second page. The twins are alike in every field and differ only
// in the number that `withIds` adds, 1 and 2, so both stay.
test('trades behind a page of funding payments are found, and each is listed once', async () => {
  await answers([1, 2, 3].map((age) => ({ ...funding, traded_at: NOW - age })));
  const twin = { ...trade, traded_at: NOW - 5 };
  await answers([{ ...funding, traded_at: NOW - 3 }, twin, twin]);
  open();
  expect(await screen.findAllByText('USDT 200')).toHaveLength(2);
  expect(asked.map(({ t_end }) => t_end).slice(0, 2)).toEqual([dayjs().endOf('day').valueOf(), NOW - 3]);
});

// The only trade is a BUY, so the SELL filter hides it until the button is pressed.
test('a filter that leaves nothing can be taken away on the spot', async () => {
  setHistoryFilter('perpsTrades', { side: 'SELL' });
  await answers([{ ...trade, traded_at: NOW }]);
  open();
  fireEvent.click(await screen.findByText('Remove the filter'));
  await screen.findByText('USDT 200');
});

// Without a login to futures the query answers with an empty list before it gets to the request,
// so `asked` stays empty.
test('who has no key to futures has no trades there, and nobody is asked', async () => {
  const keys = { access_token: 'key', secret: 'secret' };
  await plan({ url: 'fe-api/login', body: { data: keys, timestamp: NOW } });
  open();
  await screen.findByText('Nothing here yet');
  expect(asked).toEqual([]);
});

// Months count from 0 here, so today is 31 March, and 30 days back is 1 March; a calendar month
// back would be in February. The January dates in the filter give way to the range '1M'.
test('a month has 30 days, and ends today', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 31, 12) });
  const filter = { timeRange: '1M', startDate: new Date(2026, 0, 1), endDate: new Date(2026, 0, 31) };
  expect(currentFuturesDays(filter)).toMatchObject({
    startDate: new Date(2026, 2, 1),
    endDate: new Date(2026, 2, 31, 23, 59, 59, 999),
  });
  jest.useRealTimers();
});

// Decimals keep 0.1 + 0.2 at exactly 0.3, which plain numbers would not. One fill without a fee
// makes the whole sum undefined, not 0.1.
test('what a trade brought, less both fees, is what is left', () => {
  const { trade: gain, ownFee, marketFee, net } = resultOf({ realised_pnl: '10.1', broker_fee: '0.2', cfx_fee: '0.3' });
  expect([gain, net, gain.minus(ownFee).minus(marketFee)].map(String)).toEqual(['10.6', '10.1', '10.1']);
  expect(sumOfFees([{ fee: '0.1' }, { fee: '0.2' }])?.toFixed()).toBe('0.3');
  expect(sumOfFees([{ fee: '0.1' }, {}])).toBeUndefined();
});
