/*
 * Runs the star buttons, the watchlist query and the list editor against a sandbox exchange over
 * HTTP, and compares what the customer sees with what the exchange has stored. The tests share one
 * query client, which is emptied before each, and sign in with different emails so that their
 * lists on the exchange stay apart. Answers can be slowed or made to fail by a plan sent ahead of
 * the action that should meet them.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { useListEditor } from 'modules/shared/savedList/useListEditor';
import { useAuthBoundStore } from 'packages/auth';
import { ConfigInit } from 'packages/config';
import { queryClient } from 'packages/network/query/queryClient';
import type { ReactNode } from 'react';
import { signIn } from '../../../../tools/jest/signIn';
import { MarketFavoriteIcon } from './MarketFavoriteIcon';
import { useMutatePutFavoriteMarkets, useQueryFavoriteMarkets } from './queries';

const exchange = process.env.SANDBOX_URL;
const plan = (answer: object) => axios.post(`${exchange}/sandbox/plan`, answer);
const listsOf = async (email: string) =>
  (await axios.get(`${exchange}/sandbox/accounts`)).data.find((account: { email: string }) => account.email === email)
    .lists;
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

beforeAll(ConfigInit);
beforeEach(() => queryClient.clear());

test('stars pressed one after the other are all kept, and one that failed goes out again', async () => {
  const email = 'stars@dovra.test';
  await signIn(email, { lists: { watched: ['BTC', 'ETH'] } });
  const stars = ['BTC', 'SOL', 'ADA'];
  render(
    stars.map((code) => <MarketFavoriteIcon key={code} currencyGroup={code} />),
    { wrapper },
  );
  // Follows the order of rendering: BTC, SOL, ADA. ETH is on the saved list but has no star here,
  // so it must survive each write unseen.
  const lit = () =>
    screen.getAllByRole('button').map((star) => Boolean(star.querySelector('[data-testid=starFilledIcon]')));
  const press = (index: number) => fireEvent.click(screen.getAllByRole('button')[index]!);
  // Nothing is written before the saved list is there.
  press(1);
  await waitFor(() => expect(lit()).toEqual([true, false, false]));
  expect((await listsOf(email)).watched).toEqual(['BTC', 'ETH']);

  // A slowed write leaves time to press the next star before the first is answered, so ADA has to
  // be added to a list that already holds SOL.
  await plan({ url: 'watchlists', email, method: 'PUT', delay: 300 });
  press(1);
  await waitFor(() => expect(lit()).toEqual([true, true, false]));
  press(2);
  await waitFor(() => expect(lit()).toEqual([true, true, true]));
  await waitFor(async () => expect((await listsOf(email)).watched).toEqual(['BTC', 'ETH', 'SOL', 'ADA']));
  // Without this wait, a write or refetch still under way could meet the failure that is planned
  // next.
  await waitFor(() => expect(queryClient.isMutating() + queryClient.isFetching()).toBe(0));

  await plan({ url: 'watchlists', email, status: 500 });
  press(0);
  // BTC goes dark at once, before the exchange has answered, and lights up again when the write
  // fails.
  await waitFor(() => expect(lit()).toEqual([false, true, true]));
  await waitFor(() => expect(lit()).toEqual([true, true, true]));
});

test('a list that the device kept from a moment ago is asked for again before it is changed', async () => {
  await signIn('restart@dovra.test', { lists: { watched: ['BTC', 'ETH'] } });
  // The cached list is 25 seconds old: good enough to show, but not to edit. Editing on top of it
  // would lose ETH, which only the exchange knows of.
  queryClient.setQueryData(['market_fav_market'], ['BTC'], { updatedAt: Date.now() - 25_000 });
  const { result } = renderHook(useQueryFavoriteMarkets, { wrapper });
  expect(result.current).toMatchObject({ data: ['BTC'], editable: undefined });
  await waitFor(() => expect(result.current.editable).toEqual(['BTC', 'ETH']));
});

test('what an editor holds is saved when it closes, for the customer who made it', async () => {
  const [email, other] = ['editor@dovra.test', 'another@dovra.test'];
  const open = async () => {
    await signIn(email, { lists: { watched: ['BTC', 'ETH'] } });
    const editor = renderHook(() => useListEditor(useQueryFavoriteMarkets(), useMutatePutFavoriteMarkets().mutate), {
      wrapper,
    });
    await waitFor(() => expect(editor.result.current.list.data).toBeDefined());
    return editor;
  };
  const left = await open();
  act(() => left.result.current.edit(['ETH', 'BTC']));
  // The customer is gone before the editor closes, so its pending order of ETH and BTC must be
  // written neither for them nor for the one who signs in next.
  act(() => useAuthBoundStore.getState().auth.setUser(undefined));
  left.unmount();
  await signIn(other);

  // Closing an editor in which nothing was changed must send nothing.
  const untouched = await open();
  untouched.unmount();
  const edited = await open();
  act(() => edited.result.current.edit(['SOL']));
  edited.unmount();
  await waitFor(async () => expect((await listsOf(email)).watched).toEqual(['SOL']));
  const { data } = await axios.get<{ method: string; email: string }[]>(`${exchange}/sandbox/log`);
  // The log also holds writes of other customers, so only these two count. Of the three editors,
  // just the one that held SOL may have written.
  const writes = data.filter((request) => request.method === 'PUT' && [email, other].includes(request.email));
  expect(writes).toHaveLength(1);
});
