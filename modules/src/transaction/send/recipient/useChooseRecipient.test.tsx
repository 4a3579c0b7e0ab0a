/*
 * Runs `useChooseRecipient` against a sandbox exchange and checks which page it leads to and what
 * that page is told. `beforeAll` signs in a friend, collects that account's addresses and then
 * signs in the sender, under whose session the cases run. Each case renders the hook through
 * `choosing`, calls one of its actions and reads the result from the spies on navigation and
 * popups. Because these spies answer in place of the real services, the hook's decision is tested
 * without the pages behind it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { type SupportedCurrency, useQueryWallets } from 'modules/coins/public';
import { useAuthBoundStore } from 'packages/auth/useAuthBoundStore';
import { PopupService } from 'packages/components';
import { ConfigInit } from 'packages/config';
import i18n from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { networkInit } from 'packages/network/networkInit';
import { SnackbarService } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { signIn } from '../../../../../tools/jest/signIn';
import type { AddressBookContact } from './contacts/api';
import { useChooseRecipient } from './useChooseRecipient';

const exchange = process.env.SANDBOX_URL;
/**
 * The last six base-36 digits of the clock keep names and emails of different runs apart, since
 * accounts made by an earlier run may still exist. They repeat after 36^6 = 2,176,782,336
 * milliseconds, about 25 days.
 */
const run = Date.now().toString(36).slice(-6);
const friend = `@friend${run}`;
const kyc = { status: 'approved', reason: '', data: { full_name: 'Somebody' } };

/**
 * Resolves without calling through, so the names of pages that `Page` doesn't register cause no
 * error.
 */
const navigate = jest.spyOn(navigationService, 'navigate').mockResolvedValue(undefined);
const popup = jest.spyOn(PopupService, 'show').mockResolvedValue(undefined);
const { Navigator, Screen } = createNativeStackNavigator();

/**
 * Takes the token from the store on each call and so speaks for whoever is signed in at that
 * moment. `beforeAll` depends on this when it asks for addresses between its two sign-ins.
 */
const ask = async (path: string) => {
  const headers = { authorization: `Bearer ${useAuthBoundStore.getState().jwt.jwt}` };
  return (await axios.get(`${exchange}/retail${path}`, { headers })).data;
};
const addressOf = async (symbol: string) => (await ask(`/v3/wallet/address/${symbol}`)).data.address as string;

let currencies: SupportedCurrency[];
let friends: Record<'ethereum' | 'bitcoin', string>;
let shared: string;

/**
 * Gives a rendered hook its own query cache, so that no case is answered from what an earlier one
 * fetched, and a mounted screen for hooks that need a navigation context.
 */
const Page = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={new QueryClient()}>
    <NavigationContainer>
      <Navigator>
        <Screen name="Page">{() => children}</Screen>
      </Navigator>
    </NavigationContainer>
  </QueryClientProvider>
);

/** The page of a currency's send, for a moment in which everything is open. */
async function choosing(code: string) {
  const wallet = currencies.find(({ currencyGroup }) => currencyGroup === code)!;
  const networks = wallet.wallets!;
  // Opens usernames and all the currency's networks without asking the settings, so that a case
  // depends on its recipient and not on what the sandbox has closed.
  const ways = { isInternalOpen: true, networks, openTokens: networks.map(({ tokenSymbol }) => tokenSymbol) };
  const { result } = renderHook(() => ({ ...useChooseRecipient(wallet, ways), isReady: useQueryWallets().isSuccess }), {
    wrapper: Page,
  });
  // The wallet query runs under the same provider as the hook, so after this wait the wallets are
  // in the cache before an action is called.
  await waitFor(() => expect(result.current.isReady).toBe(true));
  return result;
}

/** The page that comes next, and what it is told of the recipient. */
const next = () => {
  // If nothing was navigated to, `lastCall` is undefined and the result is `[undefined, {}]`, just
  // what the cases without a page expect.
  const [page, params] = (navigate.mock.lastCall ?? []) as [string?, object?];
  const { wallet: _, walletChild, ...recipient } = (params ?? {}) as { wallet: object; walletChild?: object };
  // The round trip through JSON drops keys whose value is undefined: `{ address, memo: undefined
  // }` comes out as `{ address }`.
  return [page, JSON.parse(JSON.stringify(recipient))];
};

beforeAll(async () => {
  // Keeps React from warning about state updates outside `act`, which answers arriving over the
  // network bring about.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  await i18n.changeLanguage('en');
  await signIn(`friend@${run}.test`, { username: { username: friend, version: 2 }, kyc });
  currencies = (await ask('/v2/wallet/supportedCurrencies')).payload;
  friends = { ethereum: await addressOf('USDT'), bitcoin: await addressOf('BTC') };
  shared = await addressOf('XRP');
  // Has to come after the addresses are read: the cases send from this account, and the friend
  // must be somebody else.
  await signIn(`sender@${run}.test`, { kyc });
});
// Forgets recorded calls, so `lastCall` can't stem from the case before, but keeps the resolved
// values set on the spies.
beforeEach(() => void jest.clearAllMocks());

/**
 * Filled up to the usual length of such addresses: 4 + 38 = 42 characters for the first, 1 + 33 =
 * 34 for the second.
 */
const stranger = {
  bitcoin: `bc1q${'q'.repeat(38)}`,
  tron: `T${'R'.repeat(33)}`,
};

// Inputs and expectations are functions because the table is built before `beforeAll` has run:
// read directly, `friends.ethereum` would fail on an undefined `friends`.
test.each<[string, string, () => string, string | undefined, () => object]>([
  ['a username', 'USDT', () => friend, 'SendAmountScreen', () => ({ username: friend })],
  ['an address of a customer', 'USDT', () => friends.ethereum, 'SendAmountScreen', () => ({ username: friend })],
  [
    'the only network of a stranger',
    'BTC',
    () => stranger.bitcoin,
    'SendAddressDetailScreen',
    () => ({ blockchainAddress: { address: stranger.bitcoin, currency: 'BTC' } }),
  ],
  [
    'a currency with several networks',
    'USDT',
    () => stranger.tron,
    'SendBlockchainSelectScreen',
    () => ({ recipientAddress: stranger.tron }),
  ],
  // Everybody on Dovra has this address: whoever the exchange names is not the one who is meant.
  [
    'an address that customers share',
    'XRP',
    () => shared,
    'SendMemoScreen',
    () => ({ address: shared, currency: 'XRP' }),
  ],
  ['a username that nobody has', 'USDT', () => '@nobody', undefined, () => ({})],
  ['an address that does not exist', 'BTC', () => friends.ethereum, undefined, () => ({})],
])('%s leads on', async (_, code, input, page, recipient) => {
  const { current } = await choosing(code);
  await current.chooseTyped(input());
  expect(next()).toEqual([page, recipient()]);
  // A case ends either on a page or in exactly one popup, never in both.
  expect(popup).toHaveBeenCalledTimes(page ? 0 : 1);
});

test('a contact whose details are known leads straight to the amount; without an answer nothing is guessed', async () => {
  const { current } = await choosing('BTC');
  const details = { full_name: 'Wayan Putra', residential_address: 'Jl. Kenanga 3, Denpasar' };
  const blockchain_contact = { address: stranger.bitcoin, currency: 'BTC', memo: '', ...details };
  const contact: AddressBookContact = {
    id: '1',
    type: 'blockchain_contact',
    contact_name: 'Wayan',
    blockchain_contact,
  };
  await current.chooseContact(contact);
  const { full_name: fullName, residential_address: residentialAddress } = details;
  // No `memo` is expected although the contact has an empty one: the hook turns it into undefined,
  // and `next` drops it.
  expect(next()).toEqual(['SendAmountScreen', { address: stranger.bitcoin, fullName, residentialAddress }]);

  // Forgets the contact's navigation, as the last expectation wants no call at all.
  navigate.mockClear();
  const snackbar = jest.spyOn(SnackbarService, 'show').mockResolvedValue(undefined as never);
  const email = `sender@${run}.test`;
  // The 502 is planned for this sender's email and this URL alone. It plays the part of a lost
  // answer, which the hook must keep apart from the answer that a name is unknown.
  await axios.post(`${exchange}/sandbox/plan`, { url: '/v2/tag?', email, status: 502 });
  await current.chooseTyped(friend);
  expect(snackbar).toHaveBeenCalled();
  // The name exists: it must not be called unknown.
  expect([navigate.mock.calls, popup.mock.calls]).toEqual([[], []]);
});
