/*
 * Opens addresses in a real navigator to see what withW3WOnboarding does to the screens it wraps.
 * Requests go to the sandbox, while navigationService.reset is mocked, so being sent to onboarding
 * shows in its calls. One test follows a customer from having no wallet to having one; the other
 * changes the KYC status under an open page.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { custodySession, sendWeb3, useW3WStore, web3Request } from 'modules/web3-wallet/core/public';
import { KYCContext, type KYCStatus, unknownKYC } from 'packages/auth';
import { ConfigInit } from 'packages/config';
import { navigationService } from 'packages/navigation';
import { text } from 'packages/network/form';
import { networkInit } from 'packages/network/networkInit';
import { queryClient } from 'packages/network/query/queryClient';
import { forgetCustomer } from 'packages/storage';
import { Text } from 'react-native';
import { signIn } from '../../../../../tools/jest/signIn';
import { withW3WOnboarding } from './withW3WOnboarding';

const Stack = createNativeStackNavigator();
/**
 * The wrapped pages are bare texts, so finding "Home" or "Swap" proves that the wrapper has let
 * that page through.
 */
const Home = withW3WOnboarding(() => <Text>Home</Text>);
const Swap = withW3WOnboarding(() => <Text>Swap</Text>);
const linking = {
  prefixes: ['dovra://'],
  config: { screens: { W3WHomeTabScreen: 'web3wallet', W3WSwapTabScreen: 'web3wallet/swap' } },
};

/**
 * A function, so that rerender can give the same tree another status and React keeps the mounted
 * screens.
 */
const app = (status: string) => (
  <QueryClientProvider client={queryClient}>
    <KYCContext value={{ ...unknownKYC, data: {}, isLoading: false, status } as KYCStatus}>
      <NavigationContainer linking={linking}>
        <Stack.Navigator>
          <Stack.Screen name="W3WHomeTabScreen" component={Home} />
          <Stack.Screen name="W3WSwapTabScreen" component={Swap} />
        </Stack.Navigator>
      </NavigationContainer>
    </KYCContext>
  </QueryClientProvider>
);

/** Opens the app at an address, as a link does. */
function open(address: string, status = 'approved') {
  // The navigator takes its first screen from the window's address, so this must come before the
  // render.
  window.history.replaceState(null, '', address);
  return render(app(status));
}

let reset: jest.SpyInstance;

beforeEach(async () => {
  await forgetCustomer();
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  reset = jest.spyOn(navigationService, 'reset').mockResolvedValue(undefined as never);
});

/**
 * Compares the whole list of calls, so a second reset, or one to another state, fails as well.
 */
const hasLedTo = (state: string) =>
  waitFor(() => expect(reset.mock.calls).toEqual([['W3WOnboardingScreen', { state }]]));

const postWallet = () =>
  web3Request({ url: '/v3/web3wallet/wallets', method: 'post', data: { name: 'Ana' }, answer: { data: { id: text } } });
const refresh = () => web3Request({ url: '/v3/web3wallet/wallets/refresh', answer: { data: {} } });

test('a link into the wallet waits until there is one, and is followed once', async () => {
  await signIn('ana@dovra.test', { kyc: { status: 'approved' } });
  const first = open('/web3wallet/swap');
  await hasLedTo('create');
  // Since reset does nothing here, the app is still on the swap screen; it is the wrapper that
  // holds the page back.
  expect(screen.queryByText('Swap')).toBeNull();
  first.unmount();

  // Takes the steps of a real creation in their order: the wallet, its keys, their backup, then
  // the refresh, after which the wallet is listed.
  await sendWeb3(postWallet);
  await custodySession.generateKeys();
  await custodySession.backupKeyset(btoa('a'.repeat(32)));
  await sendWeb3(refresh);
  // Drops the answers from the first visit, which date from before there was a wallet.
  queryClient.clear();
  // The address is now the home, yet Swap appears: the link from the first visit was kept in the
  // store and is followed here.
  const second = open('/web3wallet');
  await screen.findByText('Swap');
  expect(useW3WStore.getState().W3WDeeplink.deeplink).toBeNull();
  second.unmount();

  // With the link used up, the same address stays on Home.
  open('/web3wallet');
  await screen.findByText('Home');
  expect(screen.queryByText('Swap')).toBeNull();
});

test('who is approved while they read a page keeps it until it is known what they need', async () => {
  await signIn('beno@dovra.test', { kyc: { status: 'pending' } });
  await axios.post(`${process.env.SANDBOX_URL}/sandbox/plan`, { url: '/web3wallet/auth', status: 403 });
  const { rerender } = open('/web3wallet', 'pending');
  const page = await screen.findByText('Home');
  rerender(app('approved'));
  // toBe compares the element itself, so a page taken down and drawn anew would fail. There is no
  // await since the rerender, so this sees the page before any new answer has come.
  expect(screen.getByText('Home')).toBe(page);
  await hasLedTo('create');
});
