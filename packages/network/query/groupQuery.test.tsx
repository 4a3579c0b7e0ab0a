/*
 * Mounts small screens wrapped in `withGroupQuery` and checks what a press on their refresh text
 * does. The first test counts in `runs` how often queries run while they are disabled, shared or
 * unmounted. The second feeds queued answers, one of them held open, to pin down when a refresh
 * ends.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SnackbarService } from 'packages/tessel-ui';
import { useState } from 'react';
import { Text } from 'react-native';
import { useGroupQuery, withGroupQuery } from './groupQuery';
import { useInfiniteQuery } from './useInfiniteQuery';
import { useQuery } from './useQuery';

const runs = { balance: 0, history: 0 };
const run = (name: keyof typeof runs) => async () => {
  runs[name] += 1;
  return runs[name];
};

function Balance({ enabled }: { enabled: boolean }) {
  useQuery({ queryKey: ['balance'], queryFn: run('balance'), enabled });
  return null;
}

function History() {
  // There is no next page, so one refetch of the history calls its query function once.
  const options = { initialPageParam: 0, getNextPageParam: () => undefined };
  useInfiniteQuery({ queryKey: ['history'], queryFn: run('history'), ...options });
  return null;
}

let drawn = 0;
const Screen = withGroupQuery(() => {
  drawn += 1;
  const { isRefresh, refetchAll } = useGroupQuery();
  const [isSignedIn, setIsSignedIn] = useState(false);
  const [hasHistory, setHasHistory] = useState(true);
  return (
    <>
      <Balance enabled={isSignedIn} />
      <Balance enabled={isSignedIn} />
      {hasHistory && <History />}
      <Text onPress={refetchAll}>{isRefresh ? 'Refreshing' : 'Refresh'}</Text>
      <Text onPress={() => setIsSignedIn(true)}>Log in</Text>
      <Text onPress={() => setHasHistory(false)}>Hide history</Text>
    </>
  );
});

test('one refresh runs each enabled query of the screen once, and none that has left it', async () => {
  render(
    <QueryClientProvider client={new QueryClient()}>
      <Screen />
    </QueryClientProvider>,
  );
  // `refetchAll` sets `isRefresh` before its first wait, so 'Refreshing' must stand there right
  // after the click. Texts match in full: 'Refresh' is found again only when the pass is over.
  const refresh = async () => {
    fireEvent.click(screen.getByText('Refresh'));
    screen.getByText('Refreshing');
    await screen.findByText('Refresh');
  };
  await waitFor(() => expect(runs).toEqual({ balance: 0, history: 1 }));
  // Queries join the group through refs, so neither their joining nor their results redraw the
  // screen itself.
  expect(drawn).toBe(1);

  await refresh();
  expect(runs).toEqual({ balance: 0, history: 2 });

  fireEvent.click(screen.getByText('Log in'));
  await waitFor(() => expect(runs.balance).toBe(1));
  await refresh();
  // Both `Balance` components register a refetch, but the second joins the request under way: 1
  // becomes 2, not 3.
  expect(runs).toEqual({ balance: 2, history: 3 });

  fireEvent.click(screen.getByText('Hide history'));
  await refresh();
  expect(runs).toEqual({ balance: 3, history: 3 });
});

test('a refresh ends when all have, and says that what stays is old', async () => {
  const messages = jest.spyOn(SnackbarService, 'show').mockImplementation(() => {});
  // Each query takes its first answer on mounting and its second on refresh: `quick` then fails,
  // without a retry, and `slow` hangs until `end` is called.
  const answers = { quick: [async () => 1, () => Promise.reject(new Error('closed'))], slow: [async () => 1] };
  let end = (_value: number) => {};
  answers.slow.push(() => new Promise((resolve) => (end = resolve)));
  const Refreshed = withGroupQuery(() => {
    const { isRefresh, refetchAll } = useGroupQuery();
    const quick = useQuery({ queryKey: ['quick'], queryFn: () => answers.quick.shift()!(), retry: false });
    const slow = useQuery({ queryKey: ['slow'], queryFn: () => answers.slow.shift()!() });
    return <Text onPress={refetchAll}>{`${isRefresh ? 'Refreshing' : 'Refresh'} ${quick.data} ${slow.data}`}</Text>;
  });
  render(
    <QueryClientProvider client={new QueryClient()}>
      <Refreshed />
    </QueryClientProvider>,
  );
  fireEvent.click(await screen.findByText('Refresh 1 1'));
  await waitFor(() => expect(answers.slow).toEqual([]));
  // The failed one is long done.
  await new Promise((resolve) => setTimeout(resolve, 50));
  // A failed refetch keeps its old data, hence the first 1, and the pass still waits for `slow`.
  screen.getByText('Refreshing 1 1');
  expect(messages).not.toHaveBeenCalled();
  end(2);
  await screen.findByText('Refresh 1 2');
  expect(messages).toHaveBeenCalledTimes(1);
});
