/*
 * Checks how the spot and futures streams behave when they end, are refused, are shared by two
 * screens or pass from one customer to the next. The sandbox ends streams, refuses log-ins and
 * changes prices and balances, while the tests watch the two stores that the mounted feeds fill.
 * The last test looks at the page instead, to tell a failed request for the futures markets from
 * real maintenance.
 */
import { NavigationContainer } from '@react-navigation/native';
import { cleanup, configure, fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { PerpsFeatureControl, ProFeeds } from 'modules/pro/core/live/public';
import { usePerpsStore, useProStore } from 'modules/pro/core/public';
import { ThemeProvider } from 'modules/shared/theme/ThemeProvider';
import i18n from 'packages/i18n';
import { clearQueryCache, queryClient } from 'packages/network/query/queryClient';
import { forgetCustomer } from 'packages/storage';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { signIn } from '../tools/jest/signIn';
import { UtilityComponents } from './root/UtilityComponents';
import { startUp } from './startup/startUp';

// A stream waits before it opens again.
configure({ asyncUtilTimeout: 15_000 });

const control = async (name: string, body: object) =>
  (await axios.post(`${process.env.SANDBOX_URL}/sandbox/${name}`, body)).data;
/**
 * An empty body changes no setting and just brings back the number of open connections for each
 * stream.
 */
const connections = () => control('streams', {});

const sari = 'sari@dovra.test';
const spot = () => useProStore.getState();
const futures = () => usePerpsStore.getState();
const priceOf = (symbol: string) => spot().market.market.get(symbol)?.price;
const rupiah = () => spot().assets.assets?.get('IDR')?.available.toFixed();
/**
 * True only while both streams are logged in, so losing either one turns it false.
 */
const isLoggedIn = () => spot().auth.isWsAuthorized && futures().auth.isWsAuthorized;

function Pro({ children }: { children?: ReactNode }) {
  return (
    <ThemeProvider>
      <NavigationContainer>
        <UtilityComponents>
          <ProFeeds />
          {children}
        </UtilityComponents>
      </NavigationContainer>
    </ThemeProvider>
  );
}

beforeAll(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  startUp();
  await control('sari', {});
});
beforeEach(() => signIn(sari));
afterEach(cleanup);

test('prices and money go on after each end of a stream', async () => {
  render(<Pro />);
  await waitFor(() => expect(isLoggedIn()).toBe(true));
  let amount = 2_000_000;
  for (const way of ['end', 'cut']) {
    for (const stream of ['pro', 'perps']) {
      await control('streams', { [way]: stream });
      await waitFor(() => expect(isLoggedIn()).toBe(false));
    }
    // Each round uses new figures, so values left from before the break can't pass. The first
    // round sets 2,001,000 rupiah and a BTC price of 2,001,000,000, the second 2,002,000 and
    // 2,002,000,000.
    amount += 1000;
    await control('pro-money', { email: sari, balances: { IDR: String(amount) } });
    await control('prices', { BTC: amount * 1000 });
    await waitFor(() => expect([priceOf('BTC-IDR'), rupiah()]).toEqual([amount * 1000, String(amount)]));
    await waitFor(() => expect(isLoggedIn()).toBe(true));
  }
  // After four breaks there is still one connection for each stream, so opening again leaves no
  // spare ones behind.
  expect(await connections()).toEqual({ pro: 1, perps: 1 });
});

test('a log-in that is refused is tried again, and prices and margins move all the while', async () => {
  // Set before the feeds are mounted, so that their very first log-in is refused.
  await control('streams', { refuse: ['pro', 'perps'] });
  render(<Pro />);
  await control('prices', { ETH: 50_000_000 });
  await waitFor(() => expect(priceOf('ETH-IDR')).toBe(50_000_000));
  const margin = () => futures().wallet.total.marginBalance.toFixed();
  await waitFor(() => expect(margin()).toBe('2000'));
  await control('pro-money', { email: sari, wallet: 'futures', balances: { USDT: '1234.5' } });
  await waitFor(() => expect(margin()).toBe('1234.5'));
  // The price and both margins above have arrived without a log-in, since the refusal is still in
  // force here.
  expect(isLoggedIn()).toBe(false);
  await control('streams', { refuse: [] });
  await waitFor(() => expect(isLoggedIn()).toBe(true));
});

test('two screens share the streams, and the last to leave closes them', async () => {
  const first = render(<Pro />);
  const second = render(<Pro />);
  // Two mounted feeds, yet one connection for each stream.
  await waitFor(async () => expect(await connections()).toEqual({ pro: 1, perps: 1 }));
  await waitFor(() => expect(isLoggedIn()).toBe(true));
  first.unmount();
  // A price that changes after the first screen has gone can only arrive if the shared stream was
  // left open for the second.
  await control('prices', { SOL: 3_000_000 });
  await waitFor(() => expect(priceOf('SOL-IDR')).toBe(3_000_000));
  second.unmount();
  await waitFor(async () => expect(await connections()).toEqual({ pro: 0, perps: 0 }));
});

test('nothing that a stream says of one customer reaches the next', async () => {
  await control('pro-money', { email: sari, balances: { IDR: '7654321' } });
  render(<Pro />);
  await waitFor(() => expect(rupiah()).toBe('7654321'));
  await waitFor(() => expect(isLoggedIn()).toBe(true));
  // The feeds stay mounted while the customer changes, so anything of the first that is still on
  // its way could land in the stores.
  await forgetCustomer();
  await signIn('budi@dovra.test');
  await waitFor(() => expect(isLoggedIn()).toBe(true));
  await waitFor(() => expect(rupiah()).toBe('0'));
  // A balance of 0 could still be overwritten by a late message, so there is time for one to come
  // before the final look.
  await new Promise((resolve) => setTimeout(resolve, 1500));
  expect([rupiah(), futures().openPositions.openPositions]).toEqual(['0', []]);
});

test('futures are in maintenance only when the exchange says so', async () => {
  await i18n.changeLanguage('en');
  // Markets kept from an earlier test would be shown at once and hide the loading and failure
  // steps.
  clearQueryCache();
  const closed = () => screen.queryByText('Futures are under maintenance');
  const instruments = { url: 'get-instruments' };
  // The delay keeps the loading content up long enough to be found, and the 500 then has to lead
  // to "Try again", not to the maintenance notice.
  await control('plan', { ...instruments, delay: 300, status: 500 });
  render(
    <Pro>
      <PerpsFeatureControl loading={<Text>Shapes</Text>}>
        <Text>Markets</Text>
      </PerpsFeatureControl>
    </Pro>,
  );
  await screen.findByText('Shapes');
  fireEvent.click(await screen.findByText('Try again'));
  expect(closed()).toBeNull();
  await screen.findByText('Markets');

  // One market is off and all others are in maintenance, which still counts as futures being
  // closed.
  const states = { 'LTCUSDT-PERP': 'OFF', '*': 'MAINTENANCE' };
  await control('instruments', states);
  void queryClient.invalidateQueries();
  await waitFor(() => expect(closed()).not.toBeNull());
  expect(screen.queryByText('Markets')).toBeNull();
  // The setting lives in the sandbox, where unmounting the page doesn't undo it.
  await control('instruments', { '*': 'LIVE' });
});
