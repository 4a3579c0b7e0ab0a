/*
 * Runs the contact code against a sandbox exchange over HTTP: the offer to save an address, the
 * name shown for an address, and the search through contacts. The setup has to come first, as it
 * prepares config, network and language and signs in two customers. The second of them, the
 * sender, stays signed in, and the tests work on that account.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { cleanup, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { useAuthBoundStore } from 'packages/auth/useAuthBoundStore';
import { PopupLoadingService } from 'packages/components';
import { ConfigInit } from 'packages/config';
import i18n from 'packages/i18n';
import { networkInit } from 'packages/network/networkInit';
import { BottomSheetService, BottomSheetServiceComponent } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { signIn } from '../../../../../../tools/jest/signIn';
import { RecipientCard } from '../cards/RecipientCard';
import { useContactSearch } from '../useContactSearch';
import { offerToSaveContact } from './SaveAddressContactBottomSheet';

const exchange = process.env.SANDBOX_URL;
/**
 * Keeps the accounts of one run apart from those of another. Six base-36 digits of the
 * milliseconds come round again only after 36^6 ms, about 25 days.
 */
const run = Date.now().toString(36).slice(-6);
const email = `sender@${run}.test`;
const kyc = { status: 'approved', reason: '', data: { full_name: 'Budi Santoso' } };
/**
 * One "T" and 33 times "R" make 34 characters, the length of a TRON address.
 */
const address = `T${'R'.repeat(33)}`;
const recipient = { address, currency: 'USDT_TRX' };

/**
 * A function, because the token in the store changes with each sign-in.
 */
const headers = () => ({ authorization: `Bearer ${useAuthBoundStore.getState().jwt.jwt}` });
/**
 * Asks the exchange directly, past the app's own requests. The first `data` is the body of the
 * axios response, the second the field inside it.
 */
const ask = async (path: string) => (await axios.get(`${exchange}/retail${path}`, { headers: headers() })).data.data;
const plan = (answer: object) => axios.post(`${exchange}/sandbox/plan`, { email, url: '/v3/contact', ...answer });

const insets = { top: 0, right: 0, bottom: 0, left: 0 };
/**
 * The sheet component has to be mounted here, since the offer opens through `BottomSheetService`
 * and not inside the tree of a test. Without retries a failed query settles at once.
 */
const App = ({ children }: { children?: ReactNode }) => (
  <QueryClientProvider client={new QueryClient({ defaultOptions: { queries: { retry: false } } })}>
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 390, height: 844 }, insets }}>
      {children}
      <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
    </SafeAreaProvider>
  </QueryClientProvider>
);

let budi: { address: string; memo: string };

beforeAll(async () => {
  // Answers and sheets update the state outside of `act`, which React would otherwise warn about.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  void PopupLoadingService.setPopup({ show: async () => {}, hide: async () => {} });
  await i18n.changeLanguage('en');
  // Budi goes first: his XRP address can only be read while his token is the one in the store.
  await signIn(`budi@${run}.test`, { username: { username: `@budi${run}`, version: 2 }, kyc });
  budi = await ask('/v3/wallet/address/XRP');
  await signIn(email, { kyc });
});
afterEach(cleanup);

test('a send goes on once its recipient is saved, or when that can wait, and not when the offer is put away', async () => {
  render(<App />);
  const offer = () => offerToSaveContact(recipient, {});
  const save = async (name: string) => {
    fireEvent.change(await screen.findByTestId('input-contact-name'), { target: { value: name } });
    fireEvent.click(screen.getByTestId('btn-save-contact'));
  };
  // A known username settles the offer without a sheet.
  expect(await offerToSaveContact(recipient, { username: '@budi' })).toBe(true);

  // Waits for the old sheet to go, so that the next step can't find its text or press its buttons.
  const isGone = () => waitFor(() => expect(screen.queryByText('Save this address?')).toBeNull());
  let outcome = offer();
  await screen.findByText('Save this address?');
  // Hiding the sheet gives no answer, which the offer turns into false.
  void BottomSheetService.hide();
  expect(await outcome).toBe(false);
  await isGone();

  outcome = offer();
  fireEvent.click(await screen.findByText('Not now'));
  expect(await outcome).toBe(true);
  await isGone();

  // The exchange has saved it, and only the answer is lost: a second try would be told that the name is taken.
  await plan({ method: 'POST', loseAnswer: true });
  outcome = offer();
  await save('Ibu');
  expect(await outcome).toBe(true);
  await isGone();

  // Called as soon as the offer is fulfilled, whatever the outcome. The name is taken by now, so
  // the sheet has to stay open with what was typed.
  const refused = jest.fn();
  void offer().then(refused);
  await save('Ibu');
  await waitFor(async () => expect((await ask('/v3/contact/list')).contact).toHaveLength(1));
  expect(refused).not.toHaveBeenCalled();
  expect(screen.getByTestId<HTMLInputElement>('input-contact-name').value).toBe('Ibu');
});

test('an address that customers share is nobody without its memo', async () => {
  const card = (memo?: string) => (
    <RecipientCard blockchainContact={{ address: budi.address, currency: 'XRP', memo }} />
  );
  render(<App>{card(budi.memo)}</App>);
  await screen.findByText('Budi Santoso');
  cleanup();

  render(<App>{card()}</App>);
  await screen.findByText(`${budi.address.slice(0, 6)}...${budi.address.slice(-4)}`);
  // An absence can't be waited for, so a late answer gets 300 ms to show itself before the check.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(screen.queryByText('Budi Santoso')).toBeNull();
});

test('a search with few hits does not end the list of all contacts', async () => {
  const contacts = Array.from({ length: 20 }, (_, place) => ({
    id: String(place),
    contact_name: `Contact ${place}`,
    type: 'dovra_contact',
    dovra_contact: { username: `@contact${place}` },
  }));
  await axios.post(`${exchange}/sandbox/accounts`, { email, contacts });
  const { result, rerender } = renderHook(({ typed }) => useContactSearch(typed, ''), {
    wrapper: App,
    initialProps: { typed: '' },
  });
  const shows = (count: number) => waitFor(() => expect(result.current.contacts.data).toHaveLength(count));
  await shows(15);
  // Only one of the twenty matches: "Contact 17" doesn't contain "Contact 7".
  rerender({ typed: 'Contact 7' });
  await shows(1);
  // Asks for more while a single hit is shown. Afterwards the full list must still start at 15 and
  // grow to 20.
  result.current.showMore();
  rerender({ typed: '' });
  await shows(15);
  result.current.showMore();
  await shows(20);
});
