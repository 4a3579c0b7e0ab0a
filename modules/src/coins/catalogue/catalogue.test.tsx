/*
 * These tests run the catalogue hooks against a sandbox exchange, signed in as one customer, and
 * check both what is shown and which requests it took. A test plans an answer, draws a hook, waits
 * until nothing is being fetched, then reads the statuses from the exchange's log. The query
 * client, the copy on the device and the count of log entries seen live on from test to test. So
 * order matters: the test of the broken copy needs the tag that the one before it left behind.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ConfigInit } from 'packages/config';
import { defaultKVStore } from 'packages/storage';
import type { ReactNode } from 'react';
import { signIn } from '../../../../tools/jest/signIn';
import { useQueryWallet, useQueryWalletByTokenSymbol, useQueryWallets } from './queries';

const exchange = process.env.SANDBOX_URL;
const url = '/v2/wallet/supportedCurrencies';
const email = 'catalogue@dovra.test';
/**
 * Plans in a row are used in the order they were made: the first test relies on its 200 coming
 * before its 500.
 */
const plan = (answer: object) => axios.post(`${exchange}/sandbox/plan`, { url, email, ...answer });

/** How the exchange has answered since the last look. */
async function answers() {
  const { data } = await axios.get<{ url: string; email: string; status: number }[]>(`${exchange}/sandbox/log`);
  const all = data
    .filter((request) => request.url.includes(url) && request.email === email)
    .map(({ status }) => status);
  // Moving `seen` on makes the next call return just what came after this one.
  const since = all.slice(seen);
  seen = all.length;
  return since;
}
let seen = 0;

/**
 * Without retries a planned 500 stands in the log once.
 */
const client = new QueryClient({ defaultOptions: { queries: { retry: false, staleTime: 30_000 } } });
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
const codes = (wallets?: { currencyGroup: string }[]) => wallets?.map(({ currencyGroup }) => currencyGroup).join();

beforeAll(async () => {
  ConfigInit();
  await signIn(email);
});

test('an unchanged catalogue costs an empty answer, and a new one shows at once and for good', async () => {
  const shown: (string | undefined)[] = [];
  const { result } = renderHook(
    () => {
      const query = useQueryWallets();
      shown.push(codes(query.data));
      return query;
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.data).toBeDefined());
  // The list shows before its confirmation is answered; reading the log earlier could miss the
  // 304.
  await waitFor(() => expect(client.isFetching()).toBe(0));
  expect(await answers()).toEqual([200, 304]);

  const coin = { currency_id: 1, name: 'A coin', currencySymbol: 'COIN', decimal_point: 8 };
  const payload = ['BTC', 'NEW'].map((currencyGroup) => ({ ...coin, currencyGroup }));
  // The new tag makes `load` write the copy and move readers to another query key.
  await plan({ status: 200, headers: { 'x-dovra-etag': 'new' }, body: { payload } });
  // The confirmation fails: what has just come must stay.
  await plan({ status: 500 });
  await act(() => result.current.refetch());
  await waitFor(() => expect(codes(result.current.data)).toBe('BTC,NEW'));
  await waitFor(() => expect(client.isFetching()).toBe(0));
  expect(await answers()).toEqual([200, 500]);
  expect(codes(result.current.data)).toBe('BTC,NEW');
  // Cut from the first render with a list: the renders before it rightly have none.
  expect(shown.slice(shown.findIndex(Boolean))).not.toContain(undefined);
  expect(client.getQueryCache().getAll().length).toBeLessThan(4);
});

test('a copy that cannot be read is fetched anew', async () => {
  await plan({ status: 304 });
  // Broken JSON makes `read` return nothing, while the tag in memory still goes out with the
  // request.
  defaultKVStore.set('cached_wallet_supported_currencies', '{"payl');
  const { result } = renderHook(() => codes(useQueryWallets().data), { wrapper });
  await waitFor(() => expect(result.current).toContain('ETH'));
  await waitFor(() => expect(client.isFetching()).toBe(0));
  // The 304 has no copy to stand on, so the tag is dropped and a full answer fetched, which is
  // then confirmed.
  expect(await answers()).toEqual([304, 200, 304]);
});

test('a currency is found by its exact code, or by its token', async () => {
  const { result } = renderHook(
    () => [
      useQueryWallet({ currencyGroup: 'BTC' })?.name,
      useQueryWallet({ currencyGroup: 'btc' })?.name,
      useQueryWalletByTokenSymbol({ tokenSymbol: 'ETH' })?.name,
    ],
    { wrapper },
  );
  await waitFor(() => expect(result.current).toEqual(['Bitcoin', undefined, 'Ethereum']));
});

test('an announced currency is known by its code, and offered only where that is wanted', async () => {
  const { result } = renderHook(
    () => {
      const announced = useQueryWallets(true).data?.find(({ is_upcoming }) => is_upcoming);
      const code = announced?.currencyGroup;
      const isOffered = useQueryWallets().data?.some(({ currencyGroup }) => currencyGroup === code);
      return { announced, isOffered, isKnown: useQueryWallet({ currencyGroup: code }) === announced };
    },
    { wrapper },
  );
  // `isKnown` is true even before the catalogue arrives, as undefined equals undefined, so the
  // coin must be there first.
  await waitFor(() => expect(result.current.announced).toBeDefined());
  expect(result.current).toMatchObject({ isOffered: false, isKnown: true });
});
