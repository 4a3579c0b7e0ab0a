/*
 * Mounts a component that polls every 20 ms and reads off its text what the query knows, while a
 * spy on the snackbar shows what the customer is told. Requests go through `useQuery` and
 * `useFetch`, and `asReading` marks which of them are quiet. A test sets `isBroken` to make the
 * requests after that fail, and `sent` counts them; both are reset before each test.
 */
import { NavigationContext } from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen, waitFor } from '@testing-library/react';
import { ConfigInit } from 'packages/config';
import { SnackbarService } from 'packages/tessel-ui';
import type { ContextType } from 'react';
import { networkInit } from '../networkInit';
import type { SilentFetchConfig } from '../types';
import { useFetch } from '../useFetch';
import { useQuery } from './useQuery';

const messages = jest.spyOn(SnackbarService, 'show').mockImplementation(() => {});
let isBroken = false;
let sent = 0;

const currencies = (silent: boolean): SilentFetchConfig<{ payload: object[] }> => {
  sent += 1;
  return { url: isBroken ? '/broken' : '/v2/wallet/supportedCurrencies', silent };
};

function Currencies({ silent = false }) {
  const fetch = useFetch(currencies);
  const { data, isError } = useQuery({
    queryKey: ['currencies', silent],
    queryFn: () => fetch(silent),
    refetchInterval: 20,
    retry: false,
  });
  // A silent request that fails resolves with `true`; that word would show here if it were kept as
  // data.
  return `${data === undefined ? 'nothing' : data === true ? 'true' : 'currencies'}${isError ? ', failed' : ''}`;
}

beforeAll(() => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
});
beforeEach(() => {
  messages.mockClear();
  isBroken = false;
  sent = 0;
});

/**
 * A new client for each call, so no answer or count of errors comes over from another test.
 */
const show = (children: React.ReactNode) =>
  render(<QueryClientProvider client={new QueryClient()}>{children}</QueryClientProvider>);
const polls = (count: number) => waitFor(() => expect(sent).toBeGreaterThan(count));

test('a poll that fails keeps what was there and tells nobody, a silent one too', async () => {
  show(<Currencies />);
  await screen.findByText('currencies');
  isBroken = true;
  await screen.findByText('currencies, failed');
  // The argument is worked out once: with 5 sent so far, this waits until there are 8.
  await polls(sent + 2);
  expect(messages).not.toHaveBeenCalled();
});

test('what never came is told once, however often it is tried again', async () => {
  isBroken = true;
  show(<Currencies />);
  await screen.findByText('nothing, failed');
  // At least four requests by then. Only the first found no data and no earlier error, so the
  // later ones are quiet.
  await polls(3);
  expect(messages).toHaveBeenCalledTimes(1);
});

test('a silent request that fails is no answer', async () => {
  show(<Currencies silent />);
  await screen.findByText('currencies');
  isBroken = true;
  await screen.findByText('currencies, failed');
  expect(messages).not.toHaveBeenCalled();
});

test('a covered screen rests until it shows again', async () => {
  let isFocused = true;
  const listeners: (() => void)[] = [];
  // `next` is the new focus: `false` lays a screen above, `true` takes it away. Listeners for
  // `focus` and `blur` are told alike, as they ask `isFocused` themselves.
  const cover = (next: boolean) =>
    act(async () => {
      isFocused = next;
      for (const tell of listeners) tell();
    });
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_event: string, tell: () => void) => {
      listeners.push(tell);
      return () => {};
    },
  } as unknown as ContextType<typeof NavigationContext>;
  show(
    <NavigationContext value={navigation}>
      <Currencies />
    </NavigationContext>,
  );
  await screen.findByText('currencies');
  await polls(2);
  await cover(false);
  const before = sent;
  // Long enough for about ten polls, had they gone on.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(sent).toBe(before);
  screen.getByText('currencies');
  await cover(true);
  await polls(before);
});
