import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ConfigInit } from 'packages/config';
import { TrackingContext } from 'packages/tracking';
import type { ReactNode } from 'react';
import { signIn } from '../../../tools/jest/signIn';
import { transaction } from '../../../tools/jest/transaction';
import { useMutateUnstake } from './moves';

const email = 'unstake@dovra.test';
const plan = (url: string, answer: object) =>
  axios.post(`${process.env.SANDBOX_URL}/sandbox/plan`, { url, email, status: 200, ...answer });
const history = (...ids: string[]) =>
  plan('/v1/wallet/history/list', { body: { payload: ids.map((transaction_id) => transaction({ transaction_id })) } });

test('an unstake whose answer is lost is found in the history, and counted once', async () => {
  ConfigInit();
  await signIn(email);
  await axios.post(`${process.env.SANDBOX_URL}/sandbox/prices`, { DVQ: 850 });
  const revenue = jest.fn();
  const tracking = { revenue, logEvent: jest.fn(), setUser: jest.fn(), setUserProperties: jest.fn() };
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>
      <TrackingContext value={tracking}>{children}</TrackingContext>
    </QueryClientProvider>
  );
  const { result } = renderHook(() => useMutateUnstake('DVQ'), { wrapper });
  await waitFor(() => expect(client.isFetching()).toBe(0));

  await history('old');
  await plan('/v2/staking/DVQ/unstake', { status: 502 });
  await history('new', 'old');
  const [outcome, second] = await act(() =>
    Promise.all([1, 2].map(() => result.current.press({ currencyGroup: 'DVQ', amount: '100', duration: 7 }))),
  );
  expect(outcome).toEqual({ is: 'done', data: { payload: { transaction_id: 'new' } } });
  expect(second).toEqual({ is: 'left' });
  expect(revenue.mock.calls).toEqual([
    [{ amount: '100', productId: 'DVQ', properties: { type: 'Unstake', duration: 7, amountAppsFlyer: '85000' } }],
  ]);
});
