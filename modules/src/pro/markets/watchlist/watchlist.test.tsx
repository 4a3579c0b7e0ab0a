/*
 * Runs the star logic against the sandbox server and checks what is stored there, not just what
 * the hook reports.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ConfigInit } from 'packages/config';
import { queryClient } from 'packages/network/query/queryClient';
import type { ReactNode } from 'react';
import { signIn } from '../../../../../tools/jest/signIn';
import { ProWatchlistCategory } from './api';
import { useProStars } from './ProWatchlistToggle';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

beforeAll(ConfigInit);

test('an empty list gets the usual markets, and is never emptied again', async () => {
  const email = 'futures@dovra.test';
  // Asks the server anew on each call, so `waitFor` can repeat it until a write has arrived.
  const saved = async () =>
    (await axios.get(`${process.env.SANDBOX_URL}/sandbox/accounts`)).data.find(
      (account: { email: string }) => account.email === email,
    ).lists.futures;
  // Starts with an empty futures list, which makes the hook save the defaults by itself.
  await signIn(email, { lists: { futures: [] } });
  const { result } = renderHook(() => useProStars(ProWatchlistCategory.PERPS), { wrapper });
  const usual = ['BTCUSDT-PERP', 'ETHUSDT-PERP', 'SOLUSDT-PERP'];
  await waitFor(async () => expect(await saved()).toEqual(usual));
  // Each press waits until the save before it is done and the symbol is shown as watched, so that
  // presses don't overlap.
  for (const symbol of usual) {
    await waitFor(() => expect(result.current).toMatchObject({ isWaiting: false }));
    await waitFor(() => expect(result.current.watched.has(symbol)).toBe(true));
    // The cast lets `act` wait for the press to finish.
    await act(() => result.current.press(symbol) as Promise<void>);
  }
  // Of three presses two take effect: the third would leave an empty list and is refused.
  await waitFor(async () => expect(await saved()).toEqual(['SOLUSDT-PERP']));
});
