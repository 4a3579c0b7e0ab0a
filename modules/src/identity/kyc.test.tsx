/*
 * Tests the identity guards with real requests to a sandbox exchange. Each test creates an account
 * or stays a guest, may plan special answers for the identity request, then mounts a small
 * component and presses its texts. The outcome is read from a shared mock, the texts on screen and
 * the exchange's request log. The auth store and the sandbox outlive a single render, so the user
 * and the plans are reset after each test.
 */
import { NavigationContext } from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { useAuthBoundStore, useKYC } from 'packages/auth';
import { PopupService } from 'packages/components';
import { PopupServiceComponent } from 'packages/components/popup/PopupServiceComponent';
import { ConfigInit } from 'packages/config';
import i18n from 'packages/i18n';
import { networkInit } from 'packages/network/networkInit';
import { BottomSheetService, BottomSheetServiceComponent, SnackbarService } from 'packages/tessel-ui';
import type { ContextType } from 'react';
import { Text } from 'react-native';
import type { LoggedRequest } from '../../../sandbox/exchange';
import { useAuthKYCW3W } from './guard/useKYCGuard';
import { useKYCGuardCallback } from './guard/useKYCGuardCallback';
import { useProAuthGuardCallback } from './guard/useProAuthGuardCallback';
import { KYCProvider } from './KYCProvider';

const exchange = process.env.SANDBOX_URL;
/**
 * Replaces the snackbar by a silent mock, so tests can count messages without a host to show them.
 */
const messages = jest.spyOn(SnackbarService, 'show').mockImplementation(() => {});
/**
 * Plans an answer for the identity request; fields given by the caller come last and win.
 */
const plan = (next: object) => axios.post(`${exchange}/sandbox/plan`, { url: '/v1/kyc', ...next });

// Answers arrive from real requests at their own time, so React is told not to expect updates
// wrapped in act. English is set because the tests look for English texts.
beforeAll(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  await i18n.changeLanguage('en');
});
// The tree is unmounted before the user is removed, so no mounted guard reacts to that change.
afterEach(async () => {
  cleanup();
  messages.mockClear();
  useAuthBoundStore.getState().auth.setUser(undefined);
  await axios.delete(`${exchange}/sandbox/plan`);
});

type Identity = { status: string | null; reason?: string; data?: object };

/**
 * A random address gives each call its own account, by which its requests can be found in the log.
 * The token is stored before the user, so it is in place once the app sees somebody logged in. The
 * e-mail flag is set only in the local store.
 */
async function logIn(kyc: Identity, isEmailVerified = true) {
  const email = `kyc-${Math.random()}@dovra.test`;
  const payload = { email, password: 'secret' };
  await axios.post(`${exchange}/sandbox/accounts`, { ...payload, kyc });
  const { headers } = await axios.post(`${exchange}/retail/v3/user/login/email`, { payload });
  const { auth, jwt } = useAuthBoundStore.getState();
  jwt.setJwt(headers.authorization.replace('Bearer ', ''));
  auth.setUser({ id: email, user_id: email, email, email_verified: isEmailVerified });
  return email;
}

/**
 * Calls stay recorded between tests, so a test that expects none must clear them first.
 */
const opened = jest.fn();

/**
 * One text to press for each kind of guard, plus the state of the identity query: "Loading" or "No
 * answer" without data, otherwise the status, or "None" if that is empty.
 */
function Money() {
  const kyc = useKYC();
  const { withKYCGuard } = useKYCGuardCallback();
  const { validateAuthKYC } = useAuthKYCW3W();
  const openPro = useProAuthGuardCallback(() => opened('Pro'));
  return (
    <>
      <Text>{kyc.data === undefined ? (kyc.isError ? 'No answer' : 'Loading') : kyc.status || 'None'}</Text>
      <Text onPress={withKYCGuard(() => opened('Retail'))}>Retail</Text>
      <Text onPress={async () => (await validateAuthKYC()) && opened('Web3')}>Web3</Text>
      <Text onPress={openPro}>Pro</Text>
      <Text onPress={() => void kyc.refetch()}>Again</Text>
    </>
  );
}

const inView = { isFocused: () => true, addListener: () => () => {} } as unknown as ContextType<
  typeof NavigationContext
>;

/**
 * A new client for each render means that no answer is cached from an earlier one. The popup and
 * the bottom sheet need their hosts in the tree, which register themselves through the refs.
 */
const show = () =>
  render(
    <QueryClientProvider client={new QueryClient({ defaultOptions: { queries: { retry: false } } })}>
      <KYCProvider>
        <NavigationContext value={inView}>
          <Money />
        </NavigationContext>
        <PopupServiceComponent ref={(host) => void PopupService.setPopup(host)} />
        <BottomSheetServiceComponent ref={(host) => void BottomSheetService.setBottomSheet(host)} />
      </KYCProvider>
    </QueryClientProvider>,
  );
const press = (name: string) => fireEvent.click(screen.getByText(name));

const none = { status: null };
const pending = { status: 'pending', data: { full_name: 'Sari' } };
const rejected = { status: 'rejected', reason: 'Blurred', data: { full_name: 'Sari' } };
const approved = { status: 'approved', data: { full_name: 'Sari' } };
const askForIdentity = 'Verify your identity first';
const isChecked = "We're checking your identity";

// Each row gives the expected outcome per gate: a text must appear, an empty string only demands
// that the action does not run, and undefined demands that it does.
test.each<[string, () => Promise<unknown>, Record<'Retail' | 'Web3' | 'Pro', string | undefined>]>([
  [
    'a guest',
    async () => {},
    { Retail: 'Your crypto starts here', Web3: 'Your crypto starts here', Pro: 'This needs an account' },
  ],
  ['an unverified e-mail', () => logIn(approved, false), { Retail: '', Web3: '', Pro: 'Verify your email first' }],
  ['no identity', () => logIn(none), { Retail: askForIdentity, Web3: askForIdentity, Pro: askForIdentity }],
  [
    'a record without fields',
    async () => {
      await logIn(none);
      // One planned answer would not do, since each of the three gates is mounted anew with an
      // empty cache.
      await plan({ times: 9, status: 200, body: { payload: { kyc_data: {}, status: '' } } });
    },
    { Retail: askForIdentity, Web3: askForIdentity, Pro: askForIdentity },
  ],
  ['one under review', () => logIn(pending), { Retail: isChecked, Web3: isChecked, Pro: isChecked }],
  ['a rejected one', () => logIn(rejected), { Retail: 'Blurred', Web3: 'Blurred', Pro: 'Blurred' }],
  ['a verified one', () => logIn(approved), { Retail: undefined, Web3: undefined, Pro: undefined }],
])('what stands between a customer and money: %s', async (_state, start, steps) => {
  await start();
  for (const [gate, next] of Object.entries(steps)) {
    opened.mockClear();
    show();
    // Pressed right after mounting, without waiting for the identity to load.
    press(gate);
    if (next === undefined) await waitFor(() => expect(opened).toHaveBeenCalledWith(gate));
    else if (next) await screen.findByText(next);
    if (next !== undefined) expect(opened).not.toHaveBeenCalled();
    // Without this the next round would find every text twice, and getByText would throw.
    cleanup();
  }
});

test('a gate waits for the one request that is on its way', async () => {
  const email = await logIn(approved);
  // The delay keeps the answer out while both gates are pressed, so both have to share one
  // request.
  await plan({ delay: 300 });
  show();
  press('Retail');
  press('Web3');
  // The two may open in either order.
  await waitFor(() => expect(opened.mock.calls.flat()).toEqual(expect.arrayContaining(['Retail', 'Web3'])));
  const { data: log } = await axios.get<LoggedRequest[]>(`${exchange}/sandbox/log`);
  expect(log.filter((request) => request.email === email && request.url.includes('/v1/kyc'))).toHaveLength(1);
});

test('a guest has no identity to ask for', async () => {
  show();
  press('Again');
  cleanup();
  // By the time that this customer has an answer, an earlier question has one, too.
  await logIn(approved);
  show();
  await screen.findByText('approved');
  const { data: log } = await axios.get<LoggedRequest[]>(`${exchange}/sandbox/log`);
  // Entries without an e-mail are those of a guest.
  expect(log.filter((request) => !request.email && request.url.includes('/v1/kyc'))).toEqual([]);
});

test('a failure is no verdict: the app goes on asking, and whoever waits is told', async () => {
  await logIn(approved);
  // Two bad answers are planned, an empty body with status 200 and a status 500; the account's own
  // approved record lies behind them. Nobody has pressed a gate at first, so the first failure
  // must stay silent.
  await plan({ status: 200, body: {} });
  await plan({ status: 500 });
  opened.mockClear();
  show();
  await screen.findByText('No answer');
  expect(messages).not.toHaveBeenCalled();
  press('Retail');
  await waitFor(() => expect(messages).toHaveBeenCalledTimes(1));
  // getByText throws when nothing matches, so this line is a check in itself.
  screen.getByText('No answer');
  expect(opened).not.toHaveBeenCalled();
  // Appears without another press, which shows that the app kept asking.
  await screen.findByText('approved');
});
