/*
 * Checks how the shared states of loading, failure, emptiness and data look on screen, and how
 * lists and retries behave around them. The components run against a real query client, with
 * answers scripted as queues or as promises that a test settles itself. Network setup, config and
 * the English texts are prepared once, since the tests find elements by their visible words. The
 * last test signs in halfway, so its guest checks have to come first.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useListOf } from 'packages/components/states/useListOf';
import { ConfigInit } from 'packages/config';
import i18n from 'packages/i18n';
import { combineQueries, type QueryState, useInfiniteQuery, useQuery, withGroupQuery } from 'packages/network';
import { networkInit } from 'packages/network/networkInit';
import {
  BottomSheetService,
  BottomSheetServiceComponent,
  SnackbarService,
  SnackbarServiceComponent,
} from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { signIn } from '../../../../tools/jest/signIn';
import { EmptySearchComponent } from './EmptySearchComponent';
import { Figure } from './Figure';

/**
 * Without retries a rejected query shows its failure at once; the library's default of several
 * delayed retries would outlast the waiting time of `findByText`. The tests share this client and
 * its cache, so each query below has a key of its own.
 */
const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
/**
 * The sheet and snackbar hosts register themselves with their services through these refs, so what
 * a component opens through a service is drawn where `screen` can find it.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>
    {children}
    <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
    <SnackbarServiceComponent ref={SnackbarService.setSnackbar} />
  </QueryClientProvider>
);

beforeAll(async () => {
  // Tells React not to expect updates inside `act`, as many here come from promises that settle
  // later.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  await i18n.changeLanguage('en');
});

test('a failed section runs the queries of its screen again', async () => {
  // Each run of the query takes the next answer: the first load fails, the retry succeeds.
  const answers = [Promise.reject(new Error('offline')), Promise.resolve('Rp5.000')];
  const Screen = withGroupQuery(() => {
    const { data, isError } = useQuery({ queryKey: ['section'], queryFn: () => answers.shift()! });
    return isError ? <ErrorCard title={null} /> : data;
  });
  render(<Screen />, { wrapper });
  await screen.findByText("We couldn't load this");
  fireEvent.click(screen.getByText('Try again'));
  await screen.findByText('Rp5.000');
});

// The last column is the text of `Section` followed directly by that of `Figure`. For an empty
// list that is "No orders" and the length 0, hence "No orders0". While loading, `Section` adds
// nothing because its `loading` is null. Data that is already there wins over a failed refresh in
// both.
test.each<[string, Partial<QueryState<string[]>>, string]>([
  ['on its way', {}, 'Loading...'],
  ['failed', { isError: true }, "Try againWe couldn't load this"],
  ['none', { data: [] }, 'No orders0'],
  ['some', { data: ['BTC'] }, 'BTC1'],
  ['some, after a refresh that failed', { data: ['BTC'], isError: true }, 'BTC1'],
])('orders: %s', async (_state, state, shown) => {
  const orders = { data: undefined, isError: false, refetch: jest.fn(), ...state };
  const failed = (retry?: () => unknown) => <Text onPress={retry}>Try again</Text>;
  const { container } = render(
    <>
      <Section of={orders} loading={null} failed={failed} empty={<Text>No orders</Text>}>
        {(list) => <Text>{list.join()}</Text>}
      </Section>
      <Figure of={orders}>{(list) => list.length}</Figure>
    </>,
    { wrapper },
  );
  expect(container.textContent).toBe(shown);
});

test('a sum is unknown while one of its parts is, and a retry asks for that part alone', () => {
  // It has failed but still holds data, so it counts as known.
  const known = { data: 2, isError: true, refetch: jest.fn() };
  const missing = { data: undefined, isError: true, refetch: jest.fn() };
  const add = (a: number, b: number) => a + b;
  // Zero is a value, not a gap: 2 + 0 gives 2.
  expect(combineQueries([known, { ...known, data: 0 }], add)).toMatchObject({ data: 2, isError: false });
  expect(combineQueries([known, { ...missing, isError: false }], add)).toMatchObject({
    data: undefined,
    isError: false,
  });
  const sum = combineQueries([known, missing], add);
  expect(sum).toMatchObject({ data: undefined, isError: true });
  sum.refetch?.();
  // Only the part without data is asked again: no call for `known`, one for `missing`.
  expect([known.refetch, missing.refetch].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});

test('a list goes on where its next page has failed', async () => {
  // One entry for each expected request: the first page, a failed second page, and the same page
  // tried again.
  const pages: (() => Promise<string[]>)[] = [
    async () => ['BTC'],
    () => Promise.reject(new Error('closed')),
    async () => ['ETH'],
  ];
  const Coins = withGroupQuery(() => {
    const coins = useInfiniteQuery({
      queryKey: ['coins'],
      queryFn: () => pages.shift()!(),
      initialPageParam: 0,
      // After one page the next parameter is 1; after two it is undefined, which ends the list.
      getNextPageParam: (_last, all) => (all.length < 2 ? all.length : undefined),
      select: ({ pages: read }) => read.flat(),
    });
    const { ListEmptyComponent, ListFooterComponent, onEndReached } = useListOf(coins, { loading: <Text>Coins</Text> });
    return (
      <>
        <Text onPress={onEndReached}>End</Text>
        {coins.data ? <Text>{coins.data.join()}</Text> : ListEmptyComponent}
        {ListFooterComponent}
      </>
    );
  });
  render(<Coins />, { wrapper });
  screen.getByText('Coins');
  await screen.findByText('BTC');
  fireEvent.click(screen.getByText('End'));
  await screen.findByText('Try again');
  // The end stays in view: only a press tries again.
  fireEvent.click(screen.getByText('End'));
  // The first load and the first press took two of the three answers. One is left, so the second
  // press at the end sent no request.
  expect(pages).toHaveLength(1);
  fireEvent.click(screen.getByText('Try again'));
  await screen.findByText('BTC,ETH');
  expect(screen.queryByText('Try again')).toBeNull();
  fireEvent.click(screen.getByText('End'));
});

test('a list whose end is reached during a refresh goes on after it', async () => {
  // With a page in the cache "BTC" is drawn at once, while the refresh behind it waits for
  // `first`.
  client.setQueryData(['orders'], { pages: [['BTC']], pageParams: [0] });
  const first = Promise.withResolvers<string[]>();
  const Orders = withGroupQuery(() => {
    const orders = useInfiniteQuery({
      queryKey: ['orders'],
      // Parameter 0 is the refresh that the test holds open; parameter 1 is the next page.
      queryFn: ({ pageParam }) => (pageParam ? ['ETH'] : first.promise),
      initialPageParam: 0,
      getNextPageParam: (_last, all) => (all.length < 2 ? all.length : undefined),
      select: ({ pages: read }) => read.flat(),
    });
    const { onEndReached } = useListOf(orders);
    return <Text onPress={onEndReached}>{orders.data?.join()}</Text>;
  });
  render(<Orders />, { wrapper });
  fireEvent.click(await screen.findByText('BTC'));
  // Settled only after the press, so the end is reached while the refresh is still running.
  first.resolve(['BTC']);
  await screen.findByText('BTC,ETH');
});

test('customers ask for a token that we do not list; guests are offered nothing', async () => {
  const search = (value: string) => <EmptySearchComponent searchValue={value} showTokenRequest />;
  const { rerender } = render(search('ABC'), { wrapper });
  screen.getByText('We couldn\'t find "ABC"');
  expect(screen.queryByText('Ask for ABC')).toBeNull();

  await signIn('listing@dovra.test');

  // Goes through the whole sheet. The text box disappears after success and failure alike, so the
  // caller has to check the outcome itself.
  const ask = async (name: string) => {
    fireEvent.click(await screen.findByText('Ask for ABC'));
    fireEvent.change(await screen.findByRole('textbox'), { target: { value: name } });
    fireEvent.click(screen.getByText('Send request'));
    await waitFor(() => expect(screen.queryByRole('textbox')).toBeNull());
  };
  // The exchange refuses a blank name: the offer stays.
  await ask(' ');
  // This call starts by looking for "Ask for ABC", so it would fail if the refused blank name had
  // removed the offer.
  await ask('ABCD');
  await screen.findByText('You asked for ABCD');

  // Having asked during one search does not hide the offer for another.
  rerender(search('XYZ'));
  await screen.findByText('Ask for XYZ');
});
