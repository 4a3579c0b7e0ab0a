/*
 * Runs the Pro log-in, its feature checks and the renewal of its keys against a sandbox exchange
 * over real HTTP. A test plans the sandbox's next answers, acts through the rendered app or the
 * stores, and then reads the sandbox's request log to see what was sent. The stores live outside
 * React and the account is shared by all tests, so each test is followed by a clean-up, and most
 * compare request counts before and after.
 */
import {
  NavigationContainer,
  type ParamListBase,
  StackActions,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { cleanup, render, renderHook, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import {
  FeatureControlProvider,
  fetchConfigBuilder,
  useIsFeatureEntryAllowed,
  useLoginPro,
  usePerpsStore,
  useProStore,
} from 'modules/pro/core/public';
import { sendPro } from 'modules/pro/core/useFetch';
import { ThemeProvider } from 'modules/shared/theme/ThemeProvider';
import { AuthActions, useAuthBoundStore, useKYC } from 'packages/auth';
import { clearPin, storePin } from 'packages/auth/credentials';
import { getDeviceIdWithFallback } from 'packages/auth/user';
import { NavigationService, navigationService, retailAppStore } from 'packages/navigation';
import { featureControlStore } from 'packages/navigation/featureControl';
import { FEATURE_FLAG_CHECK_EVENT, featureControlEvent } from 'packages/network';
import { clearQueryCache, queryClient } from 'packages/network/query/queryClient';
import { Text } from 'react-native';
import type { LoggedRequest } from '../../sandbox/exchange';
import { startUp } from '../startup/startUp';
import { UtilityComponents } from './UtilityComponents';
import { useProKYCApprovedListener } from './verificationListeners';

const exchange = `${process.env.SANDBOX_URL}/sandbox`;
/**
 * Has to be awaited before the request that it is meant for, or that request may get the sandbox's
 * usual answer.
 */
const plan = (next: object) => axios.post(`${exchange}/plan`, next);
/**
 * Matches a part of the address and reads the whole log, including what earlier tests have sent. A
 * test that wants only its own requests has to subtract the count from before.
 */
const requests = async (url: string) =>
  (await axios.get<LoggedRequest[]>(`${exchange}/log`)).data.filter((request) => request.url.includes(url));

const Stack = createNativeStackNavigator<ParamListBase>();
/**
 * Set by each render of Area, so that tests can call the hook's function from outside React. It is
 * undefined until the first screen is drawn, which is why tests wait for a text first.
 */
let loginPro: ReturnType<typeof useLoginPro>['loginPro'];

/**
 * Serves as every screen, as the tests look at which routes are open and not at what they show.
 * The status in the text gives them something to wait for.
 */
function Area() {
  useProKYCApprovedListener();
  ({ loginPro } = useLoginPro());
  return <Text>{`Verification: ${useKYC().status}`}</Text>;
}
const Main = () => (
  <Stack.Navigator>
    <Stack.Screen name="MainStack" component={Area} />
    <Stack.Screen name="ProStack" component={Area} />
    <Stack.Screen name="CameraScreen" component={Area} />
  </Stack.Navigator>
);

function App() {
  const container = useNavigationContainerRef<ParamListBase>();
  // Does what the real root does with its container, here once it is ready.
  const bind = () => {
    NavigationService.setNavigator(container);
    // The table has to match the nesting drawn below: three screens in Main, and Main in the
    // outermost stack.
    const inMain = { in: 'Main' } as const;
    NavigationService.setRoutes({
      Main: { in: 'AppStack' },
      MainStack: inMain,
      ProStack: inMain,
      CameraScreen: inMain,
    });
    void navigationService.setTopLevelNavigator(container);
  };
  return (
    <ThemeProvider>
      <NavigationContainer ref={container} onReady={bind}>
        <UtilityComponents>
          <FeatureControlProvider>
            <Stack.Navigator>
              <Stack.Screen name="Main" component={Main} />
            </Stack.Navigator>
          </FeatureControlProvider>
        </UtilityComponents>
      </NavigationContainer>
    </ThemeProvider>
  );
}

/**
 * New for each run, so an account left in the sandbox by an earlier run does not count.
 */
const email = `pro-${Date.now()}@example.com`;
/**
 * Sent again for the same email, it changes the status of that account.
 */
const verify = (status: string) =>
  axios.post(`${exchange}/accounts`, {
    email,
    password: 'secret',
    kyc: { status, reason: '', data: { id_type: 'ktp' } },
  });

/**
 * Creates the account first, since the log-in needs one to find. The token comes in a response
 * header and is stored without its 'Bearer ' prefix. A PIN is stored as well, because the approval
 * listener does nothing without one.
 */
async function logIn() {
  await verify('pending');
  const { data, headers } = await axios.post(
    `${process.env.SANDBOX_URL}/retail/v3/user/login/email`,
    { payload: { email, password: 'secret' } },
    { headers: { 'x-dovra-device-id': getDeviceIdWithFallback() } },
  );
  const { auth, jwt } = useAuthBoundStore.getState();
  jwt.setJwt(String(headers.authorization).replace('Bearer ', ''));
  auth.setUser(data.data);
  await storePin('280945');
}

const status = () => featureControlStore.getState().status;
const check = () => featureControlEvent.next({ name: FEATURE_FLAG_CHECK_EVENT });
const isLoggedInPro = () => useProStore.getState().auth.isLoggedInPro;

beforeAll(() => {
  // Updates come from the network and not from within act, and React would warn about each of
  // them.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  startUp();
});
// Unmounts first, so that no screen is left to react when the session, the PIN and the cached
// answers go.
afterEach(async () => {
  cleanup();
  AuthActions.lock();
  await clearPin();
  clearQueryCache();
});

test('the app follows what Pro offers, and keeps to the last answer when none comes', async () => {
  const answer = { url: 'exchange-status', status: 200 };
  // Planned before the app is drawn, because the first check goes out without being asked for.
  await plan({ ...answer, body: { data: { status: 'LIVE', tokens: { BTC: { offchain_send: 'LIVE' } } } } });
  render(<App />);
  await waitFor(() => expect(status()).toBe('LIVE'));
  // Renders the hook anew on each call, so the rule that it returns reflects the store at that
  // moment.
  const isAllowed = () => renderHook(useIsFeatureEntryAllowed).result.current;
  // BTC lists nothing but offchain_send as live, so sending is allowed and receiving is not.
  expect(isAllowed()('send', { token: 'BTC' })).toBe(true);
  expect(isAllowed()('receive', { token: 'BTC' })).toBe(false);

  const first = (await requests('exchange-status')).length;
  // A refusal, a broken server and a good status without data: none of the three is an answer to
  // follow. Each round waits for its own request before the next plan, so plans and checks stay
  // paired.
  for (const failure of [{ status: 401 }, { status: 502 }, { status: 200, body: {} }]) {
    const before = (await requests('exchange-status')).length;
    await plan({ url: 'exchange-status', ...failure });
    check();
    await waitFor(async () => expect((await requests('exchange-status')).length).toBe(before + 1));
  }
  expect(status()).toBe('LIVE');
  // A refused check asks for no other one.
  expect((await requests('exchange-status')).length).toBe(first + 3);

  await plan({ ...answer, body: { data: { status: 'MAINTENANCE' } } });
  check();
  await waitFor(() => expect(status()).toBe('MAINTENANCE'));
  // The new answer names no tokens, so BTC can only come from the earlier one.
  expect(featureControlStore.getState().tokens).toHaveProperty('BTC');
  // Maintenance does not close everything: transfer stays open while trade is shut.
  expect(['transfer', 'trade'].map((feature) => isAllowed()(feature))).toEqual([true, false]);
});

test('an approved verification opens Pro, once, and its own status is asked for from then on', async () => {
  await logIn();
  render(<App />);
  // The step from pending to approved logs in. The second approval, after a rejection, is again a
  // change of status, but the listener has already done its work.
  for (const now of ['pending', 'approved', 'rejected', 'approved']) {
    await verify(now);
    // Makes the mounted queries ask again, as the sandbox does not announce a new status by
    // itself.
    void queryClient.invalidateQueries();
    await screen.findByText(`Verification: ${now}`);
    if (now !== 'pending') await waitFor(() => expect(isLoggedInPro()).toBe(true));
  }
  expect(usePerpsStore.getState().auth.isLoggedInPerps).toBe(true);
  await waitFor(async () => expect((await requests('/pro/v1/fe-api/exchange-status')).at(-1)?.status).toBe(200));
  // Counts the whole log and not a difference, so it holds only while no earlier test has logged
  // in to Pro.
  expect(await requests('/pro/v1/fe-api/login')).toHaveLength(1);
});

test('a failed log-in leads out of the Pro area, and disturbs nobody elsewhere', async () => {
  await logIn();
  render(<App />);
  await waitFor(() => expect(status()).toBe('LIVE'));
  await screen.findByText('Verification: pending');
  // Reads the names from the stack inside Main, the first route of the root, from the bottom up.
  const areas = () =>
    NavigationService.getNavigator()
      .getRootState()
      ?.routes[0]?.state?.routes.map(({ name }) => name);
  // Covers both log-ins below, one outside the Pro area and one within it.
  await plan({ url: 'fe-api/login', status: 500, times: 2 });

  // The camera is no part of Pro, so the failure must leave the stack as it is.
  await navigationService.dispatch(StackActions.push('CameraScreen'));
  await loginPro();
  await navigationService.getNavigator();
  expect(areas()).toEqual(['MainStack', 'CameraScreen']);

  retailAppStore.getState().appMode.switchAppMode('PRO');
  await navigationService.push('ProStack');
  await loginPro();
  // Leaving Pro goes back to the start of the main stack, so CameraScreen from the first half is
  // gone too.
  await waitFor(() => expect(areas()).toEqual(['MainStack']));
  expect(retailAppStore.getState().appMode.currAppMode).toBe('RETAIL');
  expect(isLoggedInPro()).toBe(false);
});

test('two log-ins at once are one: each would end the keys of the other', async () => {
  await logIn();
  render(<App />);
  await screen.findByText('Verification: pending');
  const before = (await requests('fe-api/login')).length;
  // Holds the first log-in open long enough for the second call to meet it under way.
  await plan({ url: 'fe-api/login', delay: 300 });
  await Promise.all([loginPro(), loginPro()]);
  expect(isLoggedInPro()).toBe(true);
  expect((await requests('fe-api/login')).length).toBe(before + 1);
});

test('keys that arrive after a log-out are not kept', async () => {
  await logIn();
  render(<App />);
  await screen.findByText('Verification: pending');
  await plan({ url: 'fe-api/login', delay: 500 });
  const login = loginPro();
  // The lock comes after 200 ms and the answer after 500, so the keys arrive when the session has
  // ended. Awaiting the log-in then makes sure that they have been dealt with before the check.
  await new Promise((resolve) => setTimeout(resolve, 200));
  AuthActions.lock();
  await login;
  expect(isLoggedInPro()).toBe(false);
});

test('keys that have ended are renewed once, and nobody is thrown out over them', async () => {
  await logIn();
  render(<App />);
  await screen.findByText('Verification: pending');
  await loginPro();
  const spoilKeys = () => useProStore.getState().auth.setCredentials({ apiKey: 'ended', secret: 'ended' });
  const ask = () => sendPro(fetchConfigBuilder({ method: 'post', url: '/v1/private/get-open-orders', params: {} }));
  const logins = async () => (await requests('fe-api/login')).length;
  const before = await logins();

  spoilKeys();
  // Both requests carry ended keys and both succeed, yet the log shows one more log-in: they share
  // the renewal.
  const answers = await Promise.all([ask(), ask()]);
  expect(answers.map(({ status }) => status)).toEqual([200, 200]);
  expect(await logins()).toBe(before + 1);

  // Renewing them again and again would only end those of another device.
  spoilKeys();
  // The keys are spoilt again straight after a renewal. This time the 401 reaches the caller, no
  // log-in is sent, and the session of the app itself goes on.
  await expect(ask()).rejects.toMatchObject({ response: { status: 401 } });
  expect(await logins()).toBe(before + 1);
  expect(useAuthBoundStore.getState().auth.isLoggedIn).toBe(true);
});
