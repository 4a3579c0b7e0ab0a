/*
 * Tests the username queries and the form against a running sandbox of the exchange instead of
 * mocked answers. Each test creates an account, signs in through the same store that the app uses,
 * and renders hooks or the form in a Wrapper with a query client of its own. What was really sent
 * is read back from the sandbox's log. The tests share that store, so each one ends by signing
 * out.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { useAuthBoundStore } from 'packages/auth/useAuthBoundStore';
import { ConfigInit } from 'packages/config';
import i18n from 'packages/i18n';
import { networkInit } from 'packages/network/networkInit';
import { BottomSheetService, BottomSheetServiceComponent } from 'packages/tessel-ui';
import { type ReactNode, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import {
  useMutateUpdateDovraUsername,
  useQueryDovraUsernameMe,
  useQueryUsername,
  useQueryUsernameByBlockchainAddress,
} from '.';
import { CreateDovraUsernameForm } from './create/CreateDovraUsernameForm';

const exchange = process.env.SANDBOX_URL;
/**
 * The last six base-36 digits of the clock keep the accounts of different runs apart. They are
 * small letters and digits, so a name like "eka" with them appended has 9 characters and passes
 * the form's pattern.
 */
const run = Date.now().toString(36).slice(-6);

/**
 * Creates the account and signs it in. A second call replaces the signed-in customer, while the
 * first account stays in the sandbox to be found.
 */
async function logIn(name: string) {
  const email = `${name}@${run}.test`;
  await axios.post(`${exchange}/sandbox/accounts`, {
    email,
    password: 'secret',
    username: { username: `@${name}${run}`, version: 1 },
    kyc: { status: 'approved', reason: '', data: { full_name: name } },
  });
  const answer = await axios.post(`${exchange}/retail/v3/user/login/email`, { payload: { email, password: 'secret' } });
  const { auth, jwt } = useAuthBoundStore.getState();
  jwt.setJwt(answer.headers.authorization.replace('Bearer ', ''));
  auth.setUser({ id: email, user_id: email, email, email_verified: true });
}

/**
 * The reverse of the order in logIn: the user goes first, so there is never a user without a
 * token.
 */
const logOut = () => {
  useAuthBoundStore.getState().auth.setUser(undefined);
  useAuthBoundStore.getState().jwt.setJwt('');
};

const requestsOf = async (name: string) => {
  const { data } = await axios.get<{ method: string; url: string; email?: string }[]>(`${exchange}/sandbox/log`);
  // The log holds the requests of all accounts; the address picks out those of one test in this
  // run.
  return data.filter(({ url, email }) => url.includes('/v2/tag') && email === `${name}@${run}.test`);
};

function Wrapper({ children }: { children: ReactNode }) {
  // The initializer keeps one client through all renders of a Wrapper, and a new Wrapper starts
  // with an empty cache. Without retries a refused name becomes an error at the first answer.
  const [client] = useState(() => new QueryClient({ defaultOptions: { queries: { retry: false } } }));
  const insets = { top: 0, right: 0, bottom: 0, left: 0 };
  return (
    <QueryClientProvider client={client}>
      <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 390, height: 844 }, insets }}>
        {children}
        <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
      </SafeAreaProvider>
    </QueryClientProvider>
  );
}

beforeAll(async () => {
  // Updates arrive here from real requests, outside act, and the tests wait for them with waitFor;
  // this keeps React from warning about it.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  await i18n.changeLanguage('en');
});
afterEach(logOut);

test('a name finds its holder; an address that nobody owns is no failure', async () => {
  await logIn('ani');
  // Budi is now the one signed in, so the name looked up below belongs to somebody else.
  await logIn('budi');
  const { result } = renderHook(
    () => {
      const { data: found } = useQueryUsername({ username: `@ani${run}` });
      const { isError: isUnknown } = useQueryUsername({ username: '@nobody' });
      const { data: owner, isSuccess } = useQueryUsernameByBlockchainAddress({ address: '0x1', currency: 'ETH' });
      // The owner is false until the query succeeds and undefined after a success without a
      // record, so expecting undefined also proves that the query didn't fail.
      return { found: found?.data.payload?.fullname, isUnknown, owner: isSuccess && owner.data.payload };
    },
    { wrapper: Wrapper },
  );
  await waitFor(() => expect(result.current).toEqual({ found: 'ani', isUnknown: true, owner: undefined }));
});

test('nothing is asked for a guest, nor for rupiah tokens', async () => {
  const ask = () => {
    // "IDRTB" contains "IDRT", which keeps this query switched off even after the sign-in.
    useQueryUsernameByBlockchainAddress({ address: '0x1', currency: 'IDRTB' });
    useQueryDovraUsernameMe();
    useQueryUsername({ username: '@ani' });
    useQueryUsernameByBlockchainAddress({ address: '0x1', currency: 'ETH' });
  };
  renderHook(ask, { wrapper: Wrapper });
  await logIn('citra');
  // The other three are still there, and go on once somebody is signed in.
  await waitFor(async () => expect(await requestsOf('citra')).toHaveLength(3));
  expect(JSON.stringify(await requestsOf('citra'))).not.toContain('IDRTB');
});

test('whoever waits for a new name sees it at once', async () => {
  await logIn('dewi');
  const seen: (string | undefined)[] = [];
  const { result } = renderHook(
    () => {
      const username = useQueryDovraUsernameMe().data?.data.payload?.username;
      const save = useMutateUpdateDovraUsername({ onSuccess: () => void seen.push('saved') });
      return { username, save };
    },
    { wrapper: Wrapper },
  );
  await waitFor(() => expect(result.current.username).toBe(`@dewi${run}`));
  // Planned only after the first load. The reload that follows the save now takes 1000 ms, so a
  // new name seen within 500 ms must come from what the mutation wrote into the cache.
  await axios.post(`${exchange}/sandbox/plan`, { url: '/v2/tag/me', email: `dewi@${run}.test`, delay: 1000 });
  await result.current.save.mutateAsync({ username: `@new${run}` });
  await waitFor(() => expect(result.current.username).toBe(`@new${run}`), { timeout: 500 });
  // The caller's onSuccess runs in addition to the hook's own, which filled the cache.
  expect(seen).toEqual(['saved']);
});

test('the form takes 3 to 15 small letters and digits', async () => {
  await logIn('eka');
  render(<CreateDovraUsernameForm onSubmit={() => {}} />, { wrapper: Wrapper });
  const field = screen.getByTestId<HTMLInputElement>('input-username');
  const isReady = () => screen.getByTestId('btn-continue').getAttribute('aria-disabled') !== 'true';
  await waitFor(() => expect(field.value).toBe(`eka${run}`));

  for (const [typed, kept, isAllowed] of [
    ['ab', 'ab', false],
    ['ABC', 'abc', true],
    ['123456789012345', '123456789012345', true],
    ['1234567890123456', '1234567890123456', false],
    ['a_b', 'a_b', false],
    ['a b', 'a b', false],
    ['', '', false],
  ] as const) {
    fireEvent.change(field, { target: { value: typed } });
    // Typing lowers capitals but removes nothing: "a_b" stays in the field and only blocks the
    // button. The empty text shows that clearing the field doesn't bring the saved name back.
    expect([typed, field.value, isReady()]).toEqual([typed, kept, isAllowed]);
  }
});

test('a name is saved once, however often the button is pressed', async () => {
  await logIn('fajar');
  const onSubmit = jest.fn();
  render(<CreateDovraUsernameForm onSubmit={onSubmit} />, { wrapper: Wrapper });
  fireEvent.change(screen.getByTestId('input-username'), { target: { value: `f${run}` } });
  fireEvent.click(screen.getByTestId('btn-continue'));
  const confirm = await screen.findByTestId('btn-confirm-username');
  fireEvent.click(confirm);
  // The second press comes while the sheet is on its way out, or after it; neither may lead to
  // another request.
  fireEvent.click(confirm);
  await waitFor(() => expect(onSubmit).toHaveBeenCalled());
  // Reading the customer's own name is in the log too, so only the PATCH requests count as saves.
  const saves = (await requestsOf('fajar')).filter(({ method }) => method === 'PATCH');
  expect(saves).toHaveLength(1);
});
