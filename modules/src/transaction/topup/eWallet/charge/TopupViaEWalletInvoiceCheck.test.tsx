/*
 * Renders the waiting layer inside a navigator, for a charge posted to the sandbox exchange, and
 * checks what it reports back. The callbacks handed to the layer write words into one shared list,
 * `heard`, so a test can tell both which outcome came and that it came once. Pushes, opened links
 * and popups are stood in for by mocks. A test that needs a special answer posts its plan to the
 * sandbox before it starts the wait.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { useAuthBoundStore } from 'packages/auth/useAuthBoundStore';
import { PopupService } from 'packages/components';
import { ConfigInit } from 'packages/config';
import i18n from 'packages/i18n';
import { networkInit } from 'packages/network/networkInit';
import { Linking } from 'react-native';
import { signIn } from '../../../../../../tools/jest/signIn';
import { TopupViaEWalletInvoiceCheck } from './TopupViaEWalletInvoiceCheck';

// Phones can tell whether an app has opened, and get messages.
jest.mock('packages/platform/otherApps', () => jest.requireActual('packages/platform/otherApps/index.ts'));
/**
 * The name has to begin with `mock`: Jest lifts `jest.mock` above the other code, and lets its
 * factory use outside variables only if they are named so.
 */
const mockListeners = new Set<(message: object) => void>();
jest.mock('packages/platform/messaging/push', () => ({
  pushMessaging: {
    onMessage: (listener: (message: object) => void) => {
      mockListeners.add(listener);
      return () => mockListeners.delete(listener);
    },
  },
}));
const openURL = jest.spyOn(Linking, 'openURL');
const popup = jest.spyOn(PopupService, 'show').mockResolvedValue(undefined);

const exchange = process.env.SANDBOX_URL;
const { Navigator, Screen } = createNativeStackNavigator();
/**
 * What the layer reported, in order: the kind of a step, `closed` or `home`.
 */
const heard: string[] = [];

/** Asks an e-wallet for money, and waits for what becomes of it. */
async function waitForPayment(type: string) {
  const headers = { authorization: `Bearer ${useAuthBoundStore.getState().jwt.jwt}` };
  const payload = { amount: '50000', type };
  const { data } = await axios.post(`${exchange}/retail/v3/ewallets/deposit/charge`, { payload }, { headers });
  // Makes a callback that ignores its arguments and notes one word.
  const hear = (what: string) => () => void heard.push(what);
  render(
    <QueryClientProvider client={new QueryClient()}>
      <NavigationContainer>
        <Navigator>
          <Screen name="Page">
            {() => (
              <TopupViaEWalletInvoiceCheck
                invoiceId={data.data.invoice_id}
                type={type}
                onStep={({ is }) => heard.push(is)}
                onFailed={hear('closed')}
                onPaid={hear('home')}
              />
            )}
          </Screen>
        </Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
}

const tell = (message: object) => {
  for (const listener of mockListeners) listener(message);
};
const turn = (state: DocumentVisibilityState) =>
  act(async () => {
    // `visibilityState` can't be assigned, so its getter is replaced. That comes before the event,
    // as listeners read the state when the event reaches them.
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  });

beforeAll(async () => {
  // With this flag on, React warns about updates outside `act`, such as those that follow a poll
  // or a push here.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  await i18n.changeLanguage('en');
  await signIn(`payer${Date.now()}@dovra.test`, { kyc: { status: 'approved', reason: '', data: {} } });
});
afterEach(() => {
  cleanup();
  // Emptied in place, as the callbacks hold on to this very array.
  heard.length = 0;
});

test('whoever pays in the e-wallet’s own app comes back to the home, once', async () => {
  openURL.mockResolvedValue(undefined);
  await waitForPayment('gopay');
  await screen.findByText('Pay in GoPay, then come back here.');
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/^gopay:/));
  expect(heard).toEqual([]);
  // Leaving for the other app, coming back and the push that follows must together add a single
  // `home`.
  await turn('hidden');
  await turn('visible');
  tell({ notification: { title: 'Deposit received' } });
  expect(heard).toEqual(['home']);
});

test('an app that the phone doesn’t have leads back, with a word on what is missing', async () => {
  openURL.mockRejectedValue(new Error('No app'));
  await waitForPayment('shopeepay');
  await waitFor(() => expect(heard).toEqual(['closed']));
  // Needs no wait of its own: the layer calls `onFailed` and shows the popup in one go, so the
  // popup has been asked for once `closed` is heard.
  expect(popup).toHaveBeenCalledWith(expect.objectContaining({ title: "ShopeePay isn't on this phone" }));
});

test('a refusal leads back, whatever e-wallet it comes from', async () => {
  // Planned before the charge, so that the first poll already finds the refusal. `status_info`
  // decides before the type does, hence `refused` for `dana` too.
  await axios.post(`${exchange}/sandbox/plan`, {
    url: '/ewallets/deposit/charge',
    method: 'GET',
    status: 200,
    body: { data: { type: 'dana', status_info: 'balance_error', metadata: {} } },
  });
  await waitForPayment('dana');
  await waitFor(() => expect(heard).toEqual(['refused']));
});

test('answers that take longer than the pause between two questions arrive', async () => {
  // Each answer takes 1500 ms while the layer asks every 1000 ms. If a new question cancelled the
  // one under way, no answer would come in and `page` would never be heard.
  await axios.post(`${exchange}/sandbox/plan`, {
    url: '/ewallets/deposit/charge',
    method: 'GET',
    delay: 1500,
    times: 9,
  });
  await waitForPayment('dana');
  await waitFor(() => expect(heard).toEqual(['page']));
  // Takes back what is left of the plan, so that later tests aren't slowed by it.
  await axios.delete(`${exchange}/sandbox/plan`);
});

test('only a message about a deposit ends the wait', async () => {
  await waitForPayment('ovo');
  // Told right after rendering, before an answer about the invoice can add `approval`, which is
  // where `ovo` leads.
  tell({ notification: { title: 'Bitcoin is up' } });
  expect(heard).toEqual([]);
  // Here the title sits one level deeper, under `data`, and has the word in capitals: both must be
  // recognised.
  tell({ data: { notification: { title: 'Your DEPOSIT is here' } } });
  expect(heard).toEqual(['home']);
});
