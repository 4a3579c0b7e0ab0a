/*
 * Runs the app's providers and services around a small screen of buttons, against a sandbox
 * exchange, and checks that one customer's data does not reach the next. A typical test logs in,
 * plants recognisable strings in the stores and on the device, ends the session, and then searches
 * everything readable for those strings. The tests share the stores, the storage, the query client
 * and two accounts made once at the start. They therefore depend on their order: the fourth leaves
 * budi logged in, and the fifth begins by logging him out.
 */
import { NavigationContainer } from '@react-navigation/native';
import { configure, fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { usePerpsStore, useProStore } from 'modules/pro/core/public';
import { setNewPin } from 'modules/security/pin/newPin';
import { useMutateLoginEmail } from 'modules/security/signIn/queries';
import { ThemeProvider } from 'modules/shared/theme/ThemeProvider';
import { useW3WStore } from 'modules/web3-wallet/core/public';
import { type Auth as AuthType, lock, useAuth, useAuthActions, useAuthBoundStore } from 'packages/auth';
import { enableBiometric, getPin, getPublicKey, storeEmailCredential, storePin } from 'packages/auth/credentials';
import {
  K_STORAGE_KYC_IDENTITY_FORM_DATA,
  K_STORAGE_REQUEST_CHANGE_NUMBER_IMAGE_DATA,
  requestChangeNumberTimestampKey,
} from 'packages/auth/user';
import { queryClient } from 'packages/network/query/queryClient';
import { secureStorage } from 'packages/platform/secureStorage';
import { defaultKVStore, encryptedKVStore } from 'packages/storage';
import { useTracking } from 'packages/tracking';
import { Text } from 'react-native';
import { installBrowserDatabase } from '../tools/jest/browserDatabase';
import { ServiceHosts } from './root/ServiceHosts';
import { UtilityComponents } from './root/UtilityComponents';
import { startUp } from './startup/startUp';

/** Every store that the app makes, whatever its name, also those that later features bring. */
jest.mock('zustand', () => {
  // Jest lifts this mock above the imports, so stores that are created while the app's modules
  // load are recorded too.
  const zustand = jest.requireActual('zustand');
  const stores: unknown[] = [];
  const create = (start: unknown) => {
    stores.push(zustand.create(start));
    return stores.at(-1);
  };
  // Zustand can be called as create(start) or, for typed stores, as create()(start). Without a
  // start the recording function itself is returned, so both forms end up in the list.
  return { ...zustand, stores, create: (start?: unknown) => (start ? create(start) : create) };
});
const { stores } = jest.requireMock<{ stores: { getState(): unknown }[] }>('zustand');

// Log-ins take their time on a busy machine.
configure({ asyncUtilTimeout: 15_000 });
// It has to exceed the 15 seconds of a single wait; otherwise the test would be cut off before the
// wait could say what it missed.
jest.setTimeout(60_000);

const exchange = process.env.SANDBOX_URL;
const authorization = 'Bearer token-of-ani';
const badKey = { message: 'invalid API key' };
const plan = (next: object) => axios.post(`${exchange}/sandbox/plan`, next);
const device = () => defaultKVStore.getString('user_device_id');

/** Product analytics sends with `fetch`, which the browser of these tests lacks. */
const fetchForKits = async (url: string, { body }: { body: string }) => {
  const { data, status } = await axios.post(url, body, { headers: { 'Content-Type': 'application/json' } });
  return { status, text: async () => JSON.stringify(data) };
};

type Visit = { event_type: string; user_id?: string; event_properties?: { run?: number } };

/** Under whose name analytics has the visits of this run. */
async function visitors() {
  const { data } = await axios.get<Visit[]>(`${process.env.EXPO_PUBLIC_OUTSIDE_BASE_URL}/analytics`);
  // The run number keeps out visits of earlier runs. A missing and an empty user_id both count as
  // nobody, and the order of the answer is kept because the test compares it.
  return data.filter(({ event_properties }) => event_properties?.run === run).map(({ user_id }) => user_id || 'nobody');
}

/**
 * Stands in for the app's screens, with each action as a text to press. It uses run and emailOf,
 * which are declared further down; that works because they are read only once the component
 * renders.
 */
function Door() {
  const { isLoggedIn, user } = useAuth();
  const { logout, refetch } = useAuthActions();
  const { mutate } = useMutateLoginEmail();
  const tracking = useTracking();
  return (
    <>
      <Text>{isLoggedIn ? `Hello, ${user?.fullname}` : 'Nobody is here'}</Text>
      <Text onPress={() => logout()}>Log out</Text>
      <Text onPress={() => refetch()}>Reload</Text>
      <Text onPress={() => tracking.logEvent('Visit', { run })}>Look around</Text>
      {['ani', 'budi'].map((name) => (
        <Text key={name} onPress={() => mutate({ email: emailOf(name), password: 'secret' })}>
          {`Log in as ${name}`}
        </Text>
      ))}
    </>
  );
}

/**
 * Makes e-mail addresses, usernames and visits distinct from those of earlier runs against the
 * same sandbox.
 */
const run = Date.now();
const emailOf = (name: string) => `${name}-${run}@example.com`;
const press = (text: string) => fireEvent.click(screen.getByText(text));

async function logIn(name: string) {
  press(`Log in as ${name}`);
  // The greeting shows the full name, which is why beforeAll registers each account with its short
  // name as full_name.
  await screen.findByText(`Hello, ${name}`);
}

/** Everything that the app can still read, on the device and in memory. */
function whatTheAppKnows(): string {
  // Keys are read along with the values, since some keys contain an e-mail address themselves.
  const read = (store: typeof defaultKVStore) => store.getAllKeys().map((key) => [key, store.getString(key)]);
  const queries = queryClient.getQueryCache().getAll();
  const mutations = queryClient.getMutationCache().getAll();
  // JSON would write a Map as an empty object and hide what it holds, such as the Pro assets. The
  // replacer spreads each Map into its entries, so they can be searched.
  return JSON.stringify(
    [
      read(defaultKVStore),
      read(encryptedKVStore),
      queries.map(({ queryKey, state }) => [queryKey, state.data]),
      // The log-in that is still under way is the next customer's own.
      mutations.map(({ state }) => [state.variables, state.data]),
      stores.map((store) => store.getState()),
      Object.entries(sessionStorage),
    ],
    (_name, value) => (value instanceof Map ? [...value] : value),
  );
}

/** What an hour with the app leaves behind. Returns by what each trace of it is known. */
async function leaveTraces(name: string): Promise<string[]> {
  await Promise.all([storePin('012345'), enableBiometric()]);
  storeEmailCredential(emailOf(name));
  setNewPin(`new-pin-of-${name}`);
  // The token has to be read now, while the session lasts, to be searched for after it has ended.
  const { jwt } = useAuthBoundStore.getState().jwt;
  defaultKVStore.set(K_STORAGE_REQUEST_CHANGE_NUMBER_IMAGE_DATA, `selfie-of-${name}`);
  defaultKVStore.set(requestChangeNumberTimestampKey(emailOf(name)), new Date().toISOString());
  encryptedKVStore.set(K_STORAGE_KYC_IDENTITY_FORM_DATA, `identity-of-${name}`);
  // The planted values share one ending, so the single trace of-ani finds key-of-ani,
  // futures-key-of-ani and wallet-of-ani alike.
  useProStore.getState().auth.setCredentials({ apiKey: `key-of-${name}`, secret: `secret-of-${name}` });
  useProStore.getState().assets.setAssets(new Map([[`assets-of-${name}`, {} as never]]));
  usePerpsStore.getState().auth.setPerpsAuth({ keyId: `futures-of-${name}`, privateKey: `futures-key-of-${name}` });
  usePerpsStore.getState().wallet.setPerpsWallet([{ asset: `margin-of-${name}` }]);
  useW3WStore.getState().W3WID.setWalletID(`wallet-of-${name}`);
  const username = `@${name}-${run}`;
  // The query cache is saved with a delay. Without this wait a log-out could come before the first
  // save, and the test would not notice a saved cache that outlives the customer.
  await waitFor(() => expect(defaultKVStore.getString('query_cache')).toContain(username));

  const traces = [emailOf(name), username, jwt, '012345', await getPublicKey(), `of-${name}`];
  // Every trace must be found once before its absence can prove anything; a misspelt one would
  // otherwise pass each later check.
  for (const trace of traces) expect(whatTheAppKnows()).toContain(trace);
  return traces;
}

/**
 * Escaping keeps the dots of an address or a token literal. A trace that is absent adds nothing to
 * the list; one that is found adds up to 80 characters before it, which helps to tell where it was
 * kept.
 */
function expectNothingOf(traces: string[]): void {
  const known = whatTheAppKnows();
  // A short list of what was found says more than all that the app knows.
  expect(traces.flatMap((trace) => known.match(new RegExp(`.{0,80}${RegExp.escape(trace)}`))?.[0] ?? [])).toEqual([]);
}

beforeAll(async () => {
  // The stores and queries change on their own, outside of act, and React would warn about each
  // such update if the flag stayed on.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false, fetch: fetchForKits });
  process.env.EXPO_PUBLIC_AMPLITUDE_KEY = 'any';
  // The database is in place before the secure storage opens, and the app starts only after that
  // has finished.
  installBrowserDatabase();
  await secureStorage.open();
  startUp();
  for (const name of ['ani', 'budi']) {
    await axios.post(`${exchange}/sandbox/accounts`, {
      email: emailOf(name),
      password: 'secret',
      kyc: { status: 'approved', reason: '', data: { full_name: name } },
      username: { username: `@${name}-${run}`, version: 2 },
      pro: [{ apiKey: `key-of-${name}`, secret: `secret-of-${name}` }],
    });
  }
});

// Only the screen is new for each test. Stores, storage and caches live on, and with them a
// customer who was not logged out.
beforeEach(() => {
  render(
    <ThemeProvider>
      <NavigationContainer>
        <UtilityComponents>
          <Door />
          <ServiceHosts />
        </UtilityComponents>
      </NavigationContainer>
    </ThemeProvider>,
  );
});

test('who logs out leaves nothing behind, with or without a connection', async () => {
  for (const isOnline of [true, false]) {
    await logIn('ani');
    const traces = await leaveTraces('ani');
    if (!isOnline) {
      // The connection itself stays up; the app is merely told otherwise, by the property and by
      // the event. The test can therefore still send its plans to the sandbox.
      jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
      window.dispatchEvent(new Event('offline'));
      await plan({ url: 'user/device', email: emailOf('ani'), drop: true });
    }
    // With this answer half a second late, the app can be searched while the request is still
    // under way.
    await plan({ url: 'fe-api/logout', delay: 500, headers: { authorization } });
    press('Log out');
    await screen.findByText('Nobody is here');
    await waitFor(() => expectNothingOf(traces));
    // What the cache still had to save comes a moment later.
    await new Promise((resolve) => setTimeout(resolve, 1500));
    // The wait above is content with the first clean moment. Only a second look after the pause
    // catches data that was written back late.
    expectNothingOf(traces);
    // The real property has to be back before the event, or a listener that reads it would still
    // find the app offline.
    jest.restoreAllMocks();
    window.dispatchEvent(new Event('online'));
  }
  const { data: log } = await axios.get<{ url: string; status: number }[]>(`${exchange}/sandbox/log`);
  // The request has to succeed although the app forgets the Pro keys at log-out, so it must still
  // have carried them.
  expect(log.find(({ url }) => url === '/pro/v1/fe-api/logout')?.status).toBe(200);
});

test('who was locked out is forgotten before anybody knows the next customer', async () => {
  await logIn('ani');
  const traces = await leaveTraces('ani');
  lock();
  await screen.findByText('Nobody is here');
  // Locking clears the secrets from memory but keeps the PIN, unlike a log-out. The rest has to go
  // when the next customer logs in, which the following steps check.
  expect([useProStore.getState().auth.credentials, usePerpsStore.getState().auth.privateKey]).toEqual([null, null]);
  expect(getPin()).toBe('012345');

  // The store calls its listeners at once, so the search runs at the very change that makes the
  // next user known. A check after the greeting would miss data that was cleared a moment too
  // late. The listener is in place before the log-in starts.
  const seen = new Promise<void>((resolve, reject) => {
    const stop = useAuthBoundStore.subscribe(({ auth }) => {
      if (!auth.user) return;
      // One look is enough, and later changes should not repeat it. A failed expectation is passed
      // on as a rejection, so that it fails the test and is not thrown into the app's own store
      // update.
      stop();
      try {
        resolve(expectNothingOf(traces));
      } catch (found) {
        reject(found);
      }
    });
  });
  await logIn('budi');
  await seen;
  await new Promise((resolve) => setTimeout(resolve, 1500));
  expectNothingOf(traces);
  press('Log out');
  await screen.findByText('Nobody is here');
});

test('analytics knows each visit by its own customer, and the time between by nobody', async () => {
  for (const name of ['ani', 'budi']) {
    await logIn(name);
    // The log-out follows without a pause: the visit must already be bound to the customer when it
    // is logged, not when it is sent.
    press('Look around');
    press('Log out');
    await screen.findByText('Nobody is here');
    press('Look around');
  }
  // The list must match in order and in length, so a visit sent twice fails as well. Each try is a
  // request, hence the longer interval.
  await waitFor(async () => expect(await visitors()).toEqual([emailOf('ani'), 'nobody', emailOf('budi'), 'nobody']), {
    timeout: 10_000,
    interval: 200,
  });
});

test('an answer that was meant for the last customer changes nothing for the next one', async () => {
  await logIn('ani');
  // This test plants no other traces, so the Pro keys that the log-out request needs are set by
  // hand.
  useProStore.getState().auth.setCredentials({ apiKey: 'key-of-ani', secret: 'secret-of-ani' });
  // Both answers are held back for 700 ms: one brings ani a new token, the other says that the Pro
  // key is invalid. Taken for budi's, the first would replace his token and the second could end
  // his session.
  await plan({ url: '/v3/user/me', email: emailOf('ani'), delay: 700, renewToken: true });
  await plan({ url: 'fe-api/logout', delay: 700, status: 401, body: badKey, headers: { authorization } });
  press('Reload');
  press('Log out');
  await screen.findByText('Nobody is here');
  await logIn('budi');
  const token = useAuthBoundStore.getState().jwt.jwt;
  // Longer than either delay, so both late answers have arrived before anything is compared.
  await new Promise((resolve) => setTimeout(resolve, 900));
  screen.getByText('Hello, budi');
  expect(useAuthBoundStore.getState().jwt.jwt).toBe(token);
  expect(device()).toMatch(/^random-[0-9a-f]{16}$/);
});

test('a page whose customer left in another tab saves nothing of them any more', async () => {
  // The test before this one ends with budi still logged in.
  press('Log out');
  await screen.findByText('Nobody is here');
  await logIn('ani');
  const traces = await leaveTraces('ani');
  jest.spyOn(console, 'error').mockImplementation(() => {}); // the page of these tests cannot load anew
  // Modules loaded in here are second copies with a memory of their own, but they use the same
  // browser storage. They play the other tab, while the imports at the top remain the first one.
  await jest.isolateModulesAsync(async () => {
    await require('packages/platform/secureStorage').secureStorage.open();
    const storage: typeof import('packages/storage') = require('packages/storage');
    const { Auth }: { Auth: typeof AuthType } = require('packages/auth/Auth');
    Auth.setKVStore(storage.encryptedKVStore);
    await storage.forgetCustomer();
    require('packages/auth/useAuthBoundStore').useAuthBoundStore.getState().auth.setUser(undefined);
    require('packages/auth/useAuthBoundStore').useAuthBoundStore.getState().jwt.setJwt('');
  });
  // A result that arrives late changes the query cache, which would normally be saved again. The
  // first tab has to hold that back.
  queryClient.setQueryData(['tag_me'], 'still on its way');
  // A browser reports storage changes only to other pages. Both tabs share one window here, so the
  // events are sent by hand.
  for (const key of Object.keys(localStorage)) window.dispatchEvent(new StorageEvent('storage', { key }));
  await new Promise((resolve) => setTimeout(resolve, 1500));
  // Only the storage is searched: this page cannot reload, so its memory may still hold ani's
  // data.
  const saved = [defaultKVStore, encryptedKVStore].map((store) =>
    store.getAllKeys().map((key) => store.getString(key)),
  );
  for (const trace of traces) expect(JSON.stringify(saved)).not.toContain(trace);
});
