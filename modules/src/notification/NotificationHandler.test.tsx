/*
 * Mounts the notification handler inside the real banner provider, with the push services replaced
 * by mocks that keep the listeners they are given. A test then delivers a message through the kept
 * listener and looks at three results: which queries became stale, whether a banner is visible,
 * and which addresses were opened. Cold starts are played by letting the mocks for the initial
 * notification or campaign address resolve to something before mounting.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import { initializeFeatureFlags, setEnabled } from 'packages/flags';
import { RetailQueryKeys } from 'packages/network';
import { subscribeToAddresses } from 'packages/platform/addresses';
import { firstScreenIsUp } from 'packages/platform/firstScreen';
import * as braze from 'packages/platform/messaging';
import { pushMessaging } from 'packages/platform/messaging/push';
import { defaultKVStore } from 'packages/storage';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { NotificationHandler } from './handlers';
import { InAppNotifier } from './InAppNotifier';

// Fixes the base address of attribution links, which the last test relies on; the other constants
// stay real.
jest.mock('packages/config/constants', () => ({
  ...jest.requireActual('packages/config/constants'),
  K_APPSFLYER_ONELINK_BRANDED_BASE_URL: 'https://go.dovra.test/x1',
}));

const { WALLET_BALANCE_QUERY_KEY, WALLET_BALANCE_VALUES_QUERY_KEY, TRANSACTIONS_QUERY_KEY, KYC_QUERY_KEY } =
  RetailQueryKeys;
/**
 * These queries must go stale with each message. The start adds 'news' beside them as the one that
 * must not.
 */
const money = [WALLET_BALANCE_QUERY_KEY, WALLET_BALANCE_VALUES_QUERY_KEY, TRANSACTIONS_QUERY_KEY, KYC_QUERY_KEY];

const insets = { top: 47, right: 0, bottom: 0, left: 0 };
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets };

type Source = 'firebase' | 'braze' | 'tap';
/** Browsers get no messages: in place of their silence stands a phone, which hands each message to the app. */
let arrive: Record<Source, (message: object) => void>;
/**
 * Gathers addresses from two ways out: those handed to subscribers within the app and those passed
 * to window.open.
 */
let opened: string[];

beforeAll(() => {
  initializeFeatureFlags(defaultKVStore);
  subscribeToAddresses((address) => opened.push(address));
});

beforeEach(() => {
  setEnabled('show-app-notification', true);
  opened = [];
  // Keeps the listener, wrapped in act so that state changes are rendered before the test goes on.
  // A later mount replaces the earlier listener.
  const hear = (source: Source) => (listener: (message: never) => void) => {
    arrive = { ...arrive, [source]: (message: object) => act(() => listener(message as never)) };
    return () => {};
  };
  jest.spyOn(pushMessaging, 'onMessage').mockImplementation(hear('firebase'));
  jest.spyOn(braze.messaging, 'onPushEvent').mockImplementation(hear('braze'));
  jest.spyOn(pushMessaging, 'onNotificationOpened').mockImplementation(hear('tap'));
  // By default neither a notification nor a campaign started the app; tests that need one override
  // these two.
  jest.spyOn(pushMessaging, 'getInitialNotification').mockResolvedValue(undefined);
  jest.spyOn(braze, 'getBrazeInitialUrl').mockResolvedValue(undefined);
  jest.spyOn(window, 'open').mockImplementation((address) => {
    opened.push(String(address));
    return null;
  });
});

afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

async function start() {
  const client = new QueryClient();
  // Each query is stored under a longer key than the handler invalidates, which shows that
  // matching by the first part reaches it.
  for (const key of [...money, 'news']) client.setQueryData([key, 'sari'], 'known');
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <QueryClientProvider client={client}>
        <InAppNotifier>
          <NotificationHandler />
        </InAppNotifier>
      </QueryClientProvider>
    </SafeAreaProvider>,
  );
  firstScreenIsUp();
  const asked = jest.mocked(braze.getBrazeInitialUrl).mock.results;
  // Earlier starts in the same test have already been counted by this mock, so one call more than
  // before is awaited, not just any call.
  const before = asked.length;
  await waitFor(() => expect(asked.length).toBe(before + 1));
  // The handler attached its own continuation to this promise first, so it has seen the address by
  // the time the wait ends.
  await asked.at(-1)!.value;
  const isStale = (key: string) => client.getQueryState([key, 'sari'])?.isInvalidated;
  return { refreshed: () => [...money, 'news'].filter(isStale) };
}

const deposit = { title: 'Rupiah arrived', body: 'Rp 500.000 is in your wallet.' };

// The last column tells whether a banner is expected. The refresh is expected in every row, even
// for a message with no content.
test.each<[string, Source, object, boolean]>([
  ['a message', 'firebase', { notification: deposit }, true],
  ['a message that carries its text as data', 'firebase', { data: { notification: deposit } }, true],
  ['a campaign that has just arrived', 'braze', { ...deposit, payload_type: 'push_received' }, true],
  ['a campaign that was opened', 'braze', { ...deposit, payload_type: 'push_opened' }, false],
  ['a message without a text', 'firebase', {}, false],
])(
  'while the app is open, %s refreshes the money and shows only what is new',
  async (_what, source, message, isShown) => {
    const { refreshed } = await start();
    arrive[source](message);
    expect(refreshed()).toEqual(money);
    expect(screen.queryByText(deposit.body) !== null).toBe(isShown);
    // Arrival alone must not take the customer anywhere; only a tap may.
    expect(opened).toEqual([]);
  },
);

test('a customer who wants no banners still gets the new balance', async () => {
  setEnabled('show-app-notification', false);
  const { refreshed } = await start();
  arrive.firebase({ notification: deposit });
  expect(refreshed()).toEqual(money);
  expect(screen.queryByText(deposit.title)).toBeNull();
});

// The first row carries both a link and a bot id, and the link wins. The chat opens only when the
// id stands alone.
test.each([
  ['its link', { deeplink: 'dovra://wallet/BTC', botId: 'x1' }, ['dovra://wallet/BTC']],
  ['a page elsewhere', { deeplink: 'https://news.example/btc' }, ['https://news.example/btc']],
  ['the support chat', { botId: 'x1' }, ['dovra://chat-support/retail']],
  ['nothing', {}, []],
])('a tap on a notification opens %s, from the background and at a cold start', async (_where, data, addresses) => {
  await start();
  arrive.tap({ data });
  expect(opened).toEqual(addresses);

  // The first mount must be gone before the second half, where the same data comes from the
  // initial notification instead of the tap listener.
  cleanup();
  opened = [];
  jest.mocked(pushMessaging.getInitialNotification).mockResolvedValue({ data } as never);
  await start();
  expect(opened).toEqual(addresses);
});

test('the page of a campaign that started the app opens once', async () => {
  const launchedBy = async (address: string) => {
    jest.mocked(braze.getBrazeInitialUrl).mockResolvedValue(address);
    await start();
    cleanup();
  };
  await launchedBy('dovra://market/BTC'); // the first screen already
  await launchedBy('https://blog.example/halving');
  await launchedBy('https://go.dovra.test/x1/summer'); // where it leads, only the attribution service knows
  // The market address is missing because the app had already opened on it. The attribution link
  // is passed on although its host is the app's own, since its target is still to be resolved.
  expect(opened).toEqual(['https://blog.example/halving', 'https://go.dovra.test/x1/summer']);
});
