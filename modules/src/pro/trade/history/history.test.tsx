/*
 * Checks how histories deal with days, above all around midnight and at the ends of months, and
 * that a transfer listed twice counts once. Tests that depend on the date fake the clock. The
 * query test runs the real hook with a signed-in customer and reads the days from the request that
 * goes out.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import dayjs from 'dayjs';
import { transfersIn } from 'modules/pro/shared/public';
import { KYCContext, unknownKYC } from 'packages/auth';
import { ConfigInit } from 'packages/config';
import i18n from 'packages/i18n';
import { networkInit } from 'packages/network/networkInit';
import { instance } from 'packages/network/outsideClient';
import type { PropsWithChildren } from 'react';
import { signIn } from '../../../../../tools/jest/signIn';
import { setHistoryFilter, useFreshHistoryFilters, useHistoryFilter } from './filters';
import { useFundsHistory } from './queries';
import { getFooterWording, getHistoryFilterMinimumDate, lastWeek } from './window';

beforeAll(() => void i18n.changeLanguage('en'));
// Gives the real clock back even after a test that failed, so its date doesn't leak into the next
// one.
afterEach(() => void jest.useRealTimers());

/**
 * Date counts months from 0, so 7 is August: at(5, 10) is 5 August 2026, 10:00 local time.
 */
const at = (day: number, hour: number) => new Date(2026, 7, day, hour);

// The first row shows that a named range wins over its dates. The last one is just two hours long
// but touches two dates, so both are named.
test.each([
  ['1W', at(5, 10), at(5, 18), 'Showing the last week'],
  ['CUSTOM', at(5, 10), at(5, 18), 'Showing 5 Aug 2026'],
  ['CUSTOM', at(5, 23), at(6, 1), 'Showing 5 Aug 2026 to 6 Aug 2026'],
])('a history of %s from %s to %s says which days it shows', (timeRange, start, end, words) => {
  expect(getFooterWording(start, end, timeRange)).toBe(words);
});

test('three months before the end of May is the end of February', () => {
  // February 2026 has no 31st, so dayjs falls back to its last day, the 28th, and keeps the time,
  // noon.
  jest.useFakeTimers({ now: new Date(2026, 4, 31, 12) });
  expect(getHistoryFilterMinimumDate()).toEqual(new Date(2026, 1, 28, 12));
});

test('a history that opens after midnight reaches to the end of the new day', () => {
  jest.useFakeTimers({ now: new Date(2026, 7, 5, 23, 59) });
  // Each call mounts a new component. That matters because the filters begin anew in a state
  // initializer, which a mere rerender wouldn't run again.
  const open = () =>
    renderHook(() => {
      useFreshHistoryFilters('orders');
      return useHistoryFilter('orders');
    }).result.current;
  open();
  // This choice has to be gone after the second opening, which shows that the whole filter is
  // replaced and not just its days.
  act(() => setHistoryFilter('orders', { side: 'BUY' }));
  // Two minutes later it is 6 August, so the week now starts on 30 July.
  jest.setSystemTime(new Date(2026, 7, 6, 0, 1));
  expect(open()).toMatchObject({
    side: 'ALL',
    startDate: new Date(2026, 6, 30),
    endDate: new Date(2026, 7, 6, 23, 59, 59, 999),
  });
});

test('a history that stays open past midnight asks for the new day, too', async () => {
  const asked: { to: number }[] = [];
  // Notes what each request for the funding history asks for. The config has to be returned, or
  // the request couldn't go on.
  instance.interceptors.request.use((config) => {
    if (config.url?.includes('get-funding-history')) asked.push(config.data.params);
    return config;
  });
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  await signIn('past-midnight@dovra.test', { kyc: { status: 'approved' } });
  const client = new QueryClient();
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <KYCContext value={{ ...unknownKYC, status: 'approved', data: null }}>{children}</KYCContext>
    </QueryClientProvider>
  );
  // Made once and kept, as on a page that stays open. Its end remains today's, so a later end can
  // only come from days worked out anew at the fetch.
  const lastDays = lastWeek();
  const { result } = renderHook(() => useFundsHistory(lastDays, { type: [] }), { wrapper });
  await waitFor(() => expect(result.current.data).toBeDefined());
  const tomorrow = dayjs().add(1, 'day');
  // The date jumps after the first answer has arrived. With advanceTimers the faked clock still
  // moves on with real time, so timers that the refetch waits for can fire.
  jest.useFakeTimers({ now: tomorrow.valueOf(), advanceTimers: true });
  await client.refetchQueries();
  // The range is still "1W" and so is its part of the query key: the same query is fetched again,
  // yet for other days.
  expect(asked.at(-1)?.to).toBe(tomorrow.endOf('day').valueOf());
});

test('a transfer that two wallets tell of counts once', () => {
  // It stands in two lists below, and the entry from the withdrawals is the one expected to stay.
  // The second transfer was created later and is expected first.
  const transfer = {
    id: '1',
    asset: 'USDT',
    amount: '5',
    status: 'SUCCESS',
    created_at: 2,
    sender: 'Pro',
    receiver: 'Futures',
  };
  const lists = { deposits: [], withdrawals: [], internal_deposits: [], internal_withdrawal_perps: [] };
  const later = { ...transfer, id: '2', created_at: 3 };
  expect(
    transfersIn({ ...lists, internal_withdrawals: [transfer], internal_deposit_perps: [transfer, later] }).map(
      ({ id, type }) => [id, type],
    ),
  ).toEqual([
    ['2', 'INTERNAL_DEPOSIT_PERPS'],
    ['1', 'INTERNAL_WITHDRAWAL'],
  ]);
});
