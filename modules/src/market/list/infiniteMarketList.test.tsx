/*
 * Runs the endless market list against a sandbox exchange, from its first page through a failed
 * request to its end. Each step first plans the next answer for this customer, then lets the hook
 * ask for it. At the end the sandbox's log shows which limits were asked for, and the market
 * objects are compared by identity.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ConfigInit } from 'packages/config';
import { queryClient } from 'packages/network/query/queryClient';
import type { ReactNode } from 'react';
import { signIn } from '../../../../tools/jest/signIn';
import { useInfiniteMarketListData } from './useInfiniteMarketListData';

const exchange = process.env.SANDBOX_URL;
const email = 'endless@dovra.test';
const url = '/v3/transaction/market/list';
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

/** Coins C0, C1 and so on; the exchange sends as many as it is asked for. */
const coins = (count: number, price = 1) =>
  Array.from({ length: count }, (_, place) => ({
    currency_group: `C${place}`,
    currency_symbol: `C${place}`,
    name: 'Coin',
    is_market_visible: place !== 7,
    latest_price: place === 3 ? price : 1,
  }));
/**
 * Without markets the plan has no body, as for the failure. The refresh rate of 600 seconds keeps
 * polls from adding requests to the log during the test.
 */
const answer = (markets: object[] | undefined, status = 200) =>
  axios.post(`${exchange}/sandbox/plan`, {
    url,
    email,
    status,
    ...(markets && { body: { data: { markets, refresh_rate_seconds: 600 } } }),
  });

/**
 * Filters by address and customer, so that other requests in the log don't count.
 */
async function limits() {
  const { data } = await axios.get<{ url: string; email: string }[]>(`${exchange}/sandbox/log`);
  return data
    .filter((request) => request.url.includes(url) && request.email === email)
    .map((request) => Number(new URL(request.url, exchange).searchParams.get('limit')));
}

test('the list grows to its end, survives a failure on the way, and draws only what has changed anew', async () => {
  ConfigInit();
  await signIn(email);
  // 49 coins and one without a code make 50, the first limit. C7 is hidden and the last can't be
  // read, which leaves 48.
  await answer([...coins(49), { currency_group: null }]);
  const { result } = renderHook(() => useInfiniteMarketListData({ name: 'c' }), { wrapper });
  await waitFor(() => expect(result.current.data).toHaveLength(48));
  // A page with a hidden market, and one that can't be read, is still a full one.
  expect(result.current.hasNextPage).toBe(true);

  // The failed request must leave the 48 markets in place.
  await answer(undefined, 500);
  await act(async () => void (await result.current.fetchNextPage()));
  await waitFor(() => expect(result.current.isFetchNextPageError).toBe(true));
  expect(result.current.data).toHaveLength(48);

  // Taken before the next answer, to hold the old objects for the comparison below.
  const before = new Map(result.current.data!.map((market) => [market.currency_group, market]));
  // 73 coins are fewer than the 100 asked for, so the list has ended; without C7 they are 72. The
  // order is turned round to show that old markets are matched by code, not by place.
  await answer(coins(73, 2).reverse());
  await act(async () => void (await result.current.fetchNextPage()));
  await waitFor(() => expect(result.current.data).toHaveLength(72));
  expect(result.current.hasNextPage).toBe(false);
  // The list grows by asking for more from the start, not for a second page, and the retry asks
  // for the same 100 as the request that failed.
  expect(await limits()).toEqual([50, 100, 100]);
  const changed = result.current.data!.filter((market) => {
    const old = before.get(market.currency_group);
    return old && old !== market;
  });
  // Only C3 has a new price, 2 instead of 1. The other old markets must be the very same objects.
  expect(changed.map(({ currency_group }) => currency_group)).toEqual(['C3']);
});
