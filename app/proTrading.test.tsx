/*
 * Tests the hooks behind open orders, order book and trades against the sandbox exchange, without
 * any screen. Each hook is rendered inside the providers and live feeds it needs, so both request
 * answers and stream messages reach it. The tests make the two compete by delaying or replacing an
 * answer, and check that the hooks don't show what is out of date or belongs to another market.
 */
import { NavigationContainer } from '@react-navigation/native';
import { cleanup, configure, renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ProFeeds } from 'modules/pro/core/live/public';
import { fetchConfigBuilder, useFetch, useProStore } from 'modules/pro/core/public';
import { useOrderbook, useOrderbookFeed } from 'modules/pro/trade/book/useOrderbook';
import { useTrades, useTradesFeed } from 'modules/pro/trade/latestTrades/useTrades';
import { useOpenOrders, useOpenOrdersFeed } from 'modules/pro/trade/orders/useOpenOrders';
import { ThemeProvider } from 'modules/shared/theme/ThemeProvider';
import { randomUUID } from 'packages/platform/random';
import type { ReactNode } from 'react';
import { signIn } from '../tools/jest/signIn';
import { UtilityComponents } from './root/UtilityComponents';
import { startUp } from './startup/startUp';

configure({ asyncUtilTimeout: 15_000 });

const email = 'sari@dovra.test';
const control = (name: string, body: object) => axios.post(`${process.env.SANDBOX_URL}/sandbox/${name}`, body);

/**
 * The caller's fields are spread last, so they add to the limit buy given here or override it.
 * Each call makes a new client_order_id, so calling twice places two orders.
 */
const placeOrder = (order: object) =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/private/place-order',
    params: { client_order_id: randomUUID(), symbol: 'BTC-IDR', side: 'BUY', type: 'LIMIT', ...order },
  });

const wrapper = ({ children }: { children: ReactNode }) => (
  <ThemeProvider>
    <NavigationContainer>
      <UtilityComponents>
        <ProFeeds />
        {children}
      </UtilityComponents>
    </NavigationContainer>
  </ThemeProvider>
);

beforeAll(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  startUp();
  await control('sari', {});
  await control('pro-money', { email, balances: { IDR: '100000000', BTC: '0.5' } });
  await control('prices', { BTC: 1_000_000_000 });
});
beforeEach(() => signIn(email));
afterEach(cleanup);

test('an order is open until it is filled, whatever an old answer says', async () => {
  const { result } = renderHook(
    () => {
      useOpenOrdersFeed();
      return { orders: useOpenOrders(), place: useFetch(placeOrder) };
    },
    { wrapper },
  );
  // Undefined until the list has loaded, which makes waiting for an empty list a wait for a real
  // answer.
  const sizes = () => result.current.orders.data?.map(({ size }) => size);
  await waitFor(() => expect(sizes()).toEqual([]));
  // The orders below are followed through the stream, so it has to be logged in before they are
  // placed.
  await waitFor(() => expect(useProStore.getState().auth.isWsAuthorized).toBe(true));

  // With BTC at 1,000,000,000, a buy at 900,000,000 stays open, while the next one at
  // 1,010,000,000 is filled. Only size 0.01 may remain.
  await result.current.place({ price: '900000000', size: '0.01' });
  // Filled at once: two messages within a millisecond.
  await result.current.place({ price: '1010000000', size: '0.002' });
  await waitFor(() => expect(sizes()).toEqual(['0.01']));

  // The answer was right when it was written, and comes when the order has long been filled.
  const before = result.current.orders.data![0]!;
  await control('plan', {
    url: 'get-open-orders',
    email,
    delay: 700,
    status: 200,
    body: { data: { orders: [before] } },
  });
  // Started but not awaited: the request has to be under way while the trade below fills the
  // order. Its answer takes 700 ms and still lists that order.
  const reading = result.current.orders.refetch!();
  await control('pro-trade', { email });
  await waitFor(() => expect(sizes()).toEqual([]));
  await reading;
  // The old answer has now arrived, and must not bring the filled order back.
  expect(sizes()).toEqual([]);
});

test('a market shows its own prices, and none until they are there', async () => {
  const { result, rerender } = renderHook(
    ({ symbol }) => {
      useOrderbookFeed(symbol);
      useTradesFeed(symbol);
      return [useOrderbook(symbol).data?.bestAsks?.price, useTrades(symbol).data?.[0]?.price];
    },
    { wrapper, initialProps: { symbol: 'BTC-IDR' } },
  );
  // A missing price counts as 0 and so as not Bitcoin's, which keeps the waits going until both
  // prices are there.
  const isOfBitcoin = (price = 0) => price > 900_000_000;
  await waitFor(() => expect(result.current.map(isOfBitcoin)).toEqual([true, true]));
  // Slow answers for the new market give wrong prices a chance to show, if the hooks kept any.
  await control('plan', { url: 'get-book', delay: 500 });
  await control('plan', { url: 'get-trades', delay: 500 });
  await control('switches', { heldBooks: ['DOGE-IDR'] });
  const seen: unknown[] = [];
  rerender({ symbol: 'DOGE-IDR' });
  // Read right after the switch, before any await, to catch what the first render with the new
  // symbol returns.
  seen.push(...result.current);
  await waitFor(() => expect(result.current.every((price) => price && price < 100_000)).toBe(true));
  expect(seen).toEqual([undefined, undefined]);
  // Old prices are not kept for when the market is opened again.
  rerender({ symbol: 'BTC-IDR' });
  // Again read without waiting: both must be empty, though this market was shown a moment ago.
  expect(result.current).toEqual([undefined, undefined]);
  await waitFor(() => expect(result.current.map(isOfBitcoin)).toEqual([true, true]));
});
