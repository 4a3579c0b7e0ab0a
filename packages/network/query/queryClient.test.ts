/*
 * Runs the shared `queryClient` together with fresh `KeepingClient`s that stand for the next start
 * of the app. Answers go from a fetch through `keepAnswers` into `defaultKVStore`, and
 * `restoreAnswers` brings them into the new client. The tests share one cache and one store, so
 * the second finds the `watchlist` answer of the first. A wait of 1100 ms outlasts the pause of
 * 1000 ms before a write.
 */
import { focusManager, MutationObserver, QueryObserver } from '@tanstack/react-query';
import { defaultKVStore } from 'packages/storage';
import { type Form, text } from '../form';
import { KeepingClient, keepAnswers, queryClient, restoreAnswers } from './queryClient';

const hang = () => new Promise<never>(() => {});

test('the next start has the answers that were marked for it, whatever was still loading at the end', async () => {
  const stop = keepAnswers();
  // Marked for saving, but it never succeeds, so `shouldDehydrateQuery` leaves it out; `balance`
  // succeeds and is left out for want of `persist`.
  void queryClient.fetchQuery({ queryKey: ['slow'], queryFn: hang, meta: { persist: text } });
  await queryClient.fetchQuery({ queryKey: ['balance'], queryFn: () => '12', meta: {} });
  await queryClient.fetchQuery({ queryKey: ['watchlist'], queryFn: () => ['BTC'], meta: { persist: [text] } });
  await new Promise((resolve) => setTimeout(resolve, 1100));
  // Prices that are asked for again and again are no reason to save it all anew.
  const saved = jest.fn();
  const end = defaultKVStore.subscribe(saved);
  // This sets off `persistClient` too, but `price` isn't marked: the hashes and times to be saved
  // are the same as before, and the timer ends without a write.
  await queryClient.fetchQuery({ queryKey: ['price'], queryFn: () => 1 });
  await new Promise((resolve) => setTimeout(resolve, 1100));
  expect(saved).not.toHaveBeenCalled();
  end();
  stop();

  const next = new KeepingClient();
  restoreAnswers(next);
  expect(
    next
      .getQueryCache()
      .getAll()
      .map(({ queryKey, state }) => [queryKey, state.data]),
  ).toEqual([[['watchlist'], ['BTC']]]);

  // The next version of the app may look for something else there.
  const readBy = (form: Form) =>
    new QueryObserver(next, { queryKey: ['watchlist'], meta: { persist: form } }).getCurrentResult().data;
  expect(readBy({ coins: [text] })).toBeUndefined();
  // Reading with the wrong form took the answer out of the cache and its hash out of `unread`;
  // both are filled again from the store.
  restoreAnswers(next);
  expect(readBy([text])).toEqual(['BTC']);
});

test('what came while the clock was ahead is old once the clock is right', async () => {
  const stop = keepAnswers();
  const now = Date.now();
  // Two hours ahead makes the first test's answer older than `staleTime`, so the fetch below runs.
  // It is also less than `DAY_MS`, or `restoreAnswers` would throw the saved copy away.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 7_200_000);
  await queryClient.fetchQuery({ queryKey: ['watchlist'], queryFn: () => ['BTC'], meta: { persist: [text] } });
  await new Promise((resolve) => setTimeout(resolve, 1100));
  clock.mockRestore();
  stop();

  const next = new KeepingClient();
  restoreAnswers(next);
  // `restoreAnswers` has aged what `next` holds; the answers in `queryClient` are aged by its
  // focus listener.
  focusManager.onFocus();
  for (const client of [next, queryClient]) {
    const options = { queryKey: ['watchlist'], queryFn: () => ['ETH'], staleTime: 30_000, meta: { persist: [text] } };
    expect(client.getQueryState(['watchlist'])).toMatchObject({ data: ['BTC'], dataUpdatedAt: 0 });
    expect(await client.fetchQuery(options)).toEqual(['ETH']);
    expect(await client.fetchQuery({ ...options, queryFn: () => ['SOL'] })).toEqual(['ETH']);
  }
});

test('only a connection that the server has closed in passing is tried again', async () => {
  const fail = (message?: string) => {
    const queryFn = jest.fn(() => Promise.reject({ response: { data: { message } } }));
    const observer = new QueryObserver(queryClient, { queryKey: [message], queryFn, retryDelay: 1 });
    return { queryFn, end: observer.subscribe(() => {}) };
  };
  const runs = ['received GOAWAY', 'Too many pings', 'Internal error', undefined].map(fail);
  await new Promise((resolve) => setTimeout(resolve, 100));
  // The retry rule ignores the number of failures, so the first two would go on for good; without
  // an observer they stop.
  for (const { end } of runs) end();
  expect(runs.map(({ queryFn }) => queryFn.mock.calls.length > 1)).toEqual([true, true, false, false]);
});

test('a screen knows of a request under way before the next press reaches it', async () => {
  const screen = jest.fn();
  const order = new MutationObserver(queryClient, { mutationFn: hang });
  order.subscribe(screen);
  void order.mutate();
  // One that has waited for a busy phone comes right after what the first has set going, before any timer.
  for (let step = 0; step < 10; step += 1) await null;
  expect(screen).toHaveBeenCalledWith(expect.objectContaining({ isPending: true }));
});
