/*
 * Runs the market list hook against the sandbox while the customer's staking level arrives late.
 * The list is first asked for with level 0, then with level 3, and that second request is answered
 * with an error. The names from every render are collected, so the test can tell that the first
 * list stood in for the second and outlived its failure.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ConfigInit } from 'packages/config';
import type { ReactNode } from 'react';
import { signIn } from '../../../../tools/jest/signIn';
import { useMarketListDataV2 } from './useMarketListDataV2';

const exchange = process.env.SANDBOX_URL;
const email = 'markets@dovra.test';
const plan = (url: string, answer: object) => axios.post(`${exchange}/sandbox/plan`, { url, email, ...answer });
const list = '/v3/transaction/market/list';

async function requests() {
  const { data } = await axios.get<{ url: string; email: string }[]>(`${exchange}/sandbox/log`);
  // The log is narrowed to this list and this test's customer, so other requests in it don't
  // count.
  return data.filter((request) => request.url.includes(list) && request.email === email).map(({ url }) => url);
}

test('a staking level that becomes known later asks for its own list, and the first stays until then', async () => {
  ConfigInit();
  await signIn(email);
  const coin = (currency_group: string, is_market_visible = true) => ({
    currency_group,
    currency_symbol: currency_group,
    name: 'Coin',
    is_market_visible,
  });
  const markets = [coin('ETH'), coin('IDR'), coin('HID', false), coin('BTC')];
  // The half second's delay lets the list be asked for with level 0 before level 3 is known.
  await plan('/v2/staking/DVQ/benefits', {
    status: 200,
    delay: 500,
    body: { payload: { current_user_level: 3, benefits: [] } },
  });
  await plan(list, { status: 200, body: { data: { markets, refresh_rate_seconds: 600 } } });
  await plan(list, { status: 500 });

  // Without retries the failed answer adds no third request. The list carried over is dated 0, so
  // it counts as stale despite the 30 seconds, and level 3 still sends its own request.
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, staleTime: 30_000 } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const shown: (string | undefined)[] = [];
  renderHook(
    () =>
      shown.push(
        useMarketListDataV2({ limit: 4 })
          .data?.map(({ currency_group }) => currency_group)
          .join(),
      ),
    { wrapper },
  );
  await waitFor(async () => expect(await requests()).toHaveLength(2));
  await waitFor(() => expect(client.isFetching()).toBe(0));

  expect((await requests()).map((url) => new URL(url, exchange).search)).toEqual(
    [0, 3].map((level) => `?crypto_assets=&sort=&limit=4&stake_level=${level}&is_allow_upcoming=true`),
  );
  // Undefined is what renders give before the first answer. IDR and the invisible HID are left out
  // of the four markets sent.
  expect(new Set(shown)).toEqual(new Set([undefined, 'ETH,BTC']));
  expect(shown.at(-1)).toBe('ETH,BTC');
});
