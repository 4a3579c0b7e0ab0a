/*
 * Puts a small feature, a log-in screen and a code screen on the real request, log-in and
 * navigation code, and runs them against the sandbox exchange. Each test opens its own account,
 * plans how the exchange will answer a given address, and then presses texts on the page. The
 * screens print their state as plain text, so the tests wait for words instead of looking inside.
 * Planned answers and codes belong to the current account, so an account has to be opened before
 * anything is planned or pressed.
 */
import { NavigationContainer, type ParamListBase, useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { useMutation } from '@tanstack/react-query';
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ThemeProvider } from 'modules/shared/theme/ThemeProvider';
import { AuthActions, useAuthBoundStore } from 'packages/auth';
import { hasCreatePinSync, storePin } from 'packages/auth/credentials';
import { getDeviceIdWithFallback } from 'packages/auth/user';
import i18n from 'packages/i18n';
import { NavigationService, navigationService } from 'packages/navigation';
import {
  deepMerge,
  type FetchConfig,
  type LoginFetchConfig,
  type OTPChallengeParams,
  request,
  useFetch,
  useQuery,
} from 'packages/network';
import { text } from 'packages/network/form';
import { clearQueryCache, queryClient } from 'packages/network/query/queryClient';
import { messaging } from 'packages/platform/messaging';
import { forgetCustomer } from 'packages/storage';
import { useEffect, useState } from 'react';
import { Text, TextInput } from 'react-native';
import { ServiceHosts } from './root/ServiceHosts';
import { UtilityComponents } from './root/UtilityComponents';
import { startUp } from './startup/startUp';

// A feature, written as features are.

const ADDRESS = '/v3/user/me?screen=language';
/**
 * The shape an answer must have. One that lacks any part of this path, such as a user without a
 * setting, counts as failed even with status 200.
 */
const me = { data: { user: { setting: { language: { value: text } } } } };
/**
 * The 3 seconds matter to the test of a slow answer, which delays this address by 4.
 */
const fetchMe = () => request({ url: ADDRESS, timeout: 3000, answer: me });
const changeLanguage = (preference_language: string): FetchConfig => ({
  method: 'PUT',
  url: '/v1/users/update',
  data: { payload: { preference_language } },
  resendOTP: () => ({ method: 'POST', url: '/v3/user/mfa/otp/send' }),
});

function LanguageScreen() {
  const askMe = useFetch(fetchMe);
  const { data, isError, refetch } = useQuery({
    queryKey: ['language'],
    queryFn: askMe,
    // Picks out the language for the screen only; the query cache keeps the whole answer that
    // queryFn returned.
    select: (answer) => answer.data.data.user.setting.language.value,
  });
  // The refetch is returned, so the change stays pending until the language has been read again.
  // "change: success" therefore comes after that read.
  const { mutate, status } = useMutation({ mutationFn: useFetch(changeLanguage), onSuccess: () => refetch() });
  return (
    <>
      <Text>{`language: ${isError ? 'unknown' : data}`}</Text>
      <Text>{`change: ${status}`}</Text>
      <Text onPress={() => refetch()}>Refresh</Text>
      <Text onPress={() => mutate('en')}>Speak English</Text>
    </>
  );
}

// The screens that the road leads to.

type Screens = ParamListBase & { OTPScreen: OTPChallengeParams };

const logIn = (email: string): LoginFetchConfig<{ data: { email: string } }> => ({
  method: 'POST',
  url: '/v3/user/login/email',
  data: { payload: { email, password: 'secret' } },
  otpStrategy: 'use_login_api',
});

function LoginScreen() {
  // The address is taken from the module's variable at the press, so it is that of the account
  // opened last.
  const { mutate, data } = useMutation({ mutationFn: useFetch(logIn) });
  return (
    <>
      <Text onPress={() => mutate(email)}>Log in now</Text>
      <Text>{data && 'email' in data ? `welcome: ${data.email}` : 'nobody'}</Text>
    </>
  );
}

/** Sends the blocked request again with the code, as every code screen does. */
function OTPScreen({ route, navigation }: NativeStackScreenProps<Screens, 'OTPScreen'>) {
  // The effect below returns onCancel as its clean-up, so it runs whenever the screen unmounts, be
  // it by going back or after a success.
  const { fetchParams, maskedIdentifier, disableBackOnSuccess, resendFn, onSuccess, onCancel } = route.params;
  const [otp, setOtp] = useState('');
  const [sent, setSent] = useState('not asked for');
  // Merging keeps the blocked request as it was and adds the code to its payload: {
  // preference_language: 'en' } becomes { preference_language: 'en', otp: '…' }.
  const sendCode = useFetch((code: string) => deepMerge(fetchParams, { data: { payload: { otp: code } } }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the screen closes
  useEffect(() => onCancel, []);
  // If sending fails, neither goBack nor onSuccess is reached, so the screen stays open and the
  // blocked request stays unsettled.
  const send = async () => {
    const answer = await sendCode(otp);
    if (!disableBackOnSuccess) navigation.goBack();
    onSuccess(answer);
  };
  return (
    <>
      <Text>{`code sent to ${maskedIdentifier}`}</Text>
      <TextInput aria-label="Code" value={otp} onChangeText={setOtp} />
      <Text onPress={() => send().catch(() => {})}>Confirm</Text>
      <Text onPress={() => resendFn?.({}).then(() => setSent('on its way'))}>Send again</Text>
      <Text>{`new code: ${sent}`}</Text>
    </>
  );
}

const Stack = createNativeStackNavigator<Screens>();

function App({ first }: { first: string }) {
  const container = useNavigationContainerRef<ParamListBase>();
  // Runs when the container is ready. Only the log-in and code screens are registered, as the
  // language screen is opened just as the first one.
  const bind = () => {
    NavigationService.setRoutes({
      LoginScreen: { in: 'AppStack' },
      OTPScreen: { in: 'AppStack' },
    });
    void navigationService.setTopLevelNavigator(container);
  };
  return (
    <ThemeProvider>
      <NavigationContainer ref={container} onReady={bind}>
        <UtilityComponents>
          <Stack.Navigator initialRouteName={first}>
            <Stack.Screen name="LanguageScreen" component={LanguageScreen} />
            <Stack.Screen name="LoginScreen" component={LoginScreen} />
            <Stack.Screen name="OTPScreen" component={OTPScreen} />
          </Stack.Navigator>
          <ServiceHosts />
        </UtilityComponents>
      </NavigationContainer>
    </ThemeProvider>
  );
}

// The exchange on this machine.

const exchange = process.env.SANDBOX_URL;
/**
 * What the caller passes is spread last: without a url the plan is for the language address, and
 * it holds for the current account's email.
 */
const plan = (next: object) => axios.post(`${exchange}/sandbox/plan`, { email, url: ADDRESS, ...next });

/**
 * These three are replaced by each openAccount. Screens and helpers read them when they are
 * called, so they follow the newest account.
 */
let customers = 0;
let email = '';
let phone = '';

/**
 * The time and a running number together keep phone and email unique, within this run and against
 * earlier ones. Devices listed here are known to the exchange; without any, a log-in asks for a
 * code.
 */
async function openAccount(devices: object[] = []) {
  customers += 1;
  phone = `62811${Date.now()}${customers}`;
  email = `${phone}@example.com`;
  const account = { email, phone_number: phone, password: 'secret', email_verified: true, devices };
  await axios.post(`${exchange}/sandbox/accounts`, account);
}

/**
 * Logs in with a plain request, past the app's own log-in, for tests that begin with a customer
 * already there. The device is registered first, so no code is asked for, and the same id has to
 * go into the header.
 */
async function logInBeforehand() {
  const device_id = getDeviceIdWithFallback();
  await openAccount([{ device_id }]);
  const { data, headers } = await axios.post(
    `${exchange}/retail/v3/user/login/email`,
    { payload: { email, password: 'secret' } },
    { headers: { 'x-dovra-device-id': device_id } },
  );
  const { auth, jwt } = useAuthBoundStore.getState();
  // The store holds the bare token, so the "Bearer " in front of it is cut off.
  jwt.setJwt(String(headers.authorization).replace('Bearer ', ''));
  auth.setUser(data.data);
}

const token = () => useAuthBoundStore.getState().jwt.jwt;
/**
 * Screens below the top one can stay mounted with the same texts, so the last match is pressed.
 */
const press = async (text: string) => fireEvent.click((await screen.findAllByText(text)).at(-1)!);

/**
 * Looks from the end of the outbox, so after "Send again" it finds the newer code. It throws if
 * nothing was sent to this phone.
 */
async function lastCode(): Promise<string> {
  const { data } = await axios.get<{ to: string; code: string }[]>(`${exchange}/sandbox/outbox`);
  return data.findLast(({ to }) => to === phone)!.code;
}

/** Types into the code screen on top. */
async function enterCode(code?: string) {
  // A refused code can leave two code screens open; the last field belongs to the upper one.
  const field = (await screen.findAllByLabelText('Code')).at(-1)!;
  fireEvent.change(field, { target: { value: code ?? (await lastCode()) } });
  await press('Confirm');
}

/** What a browser does when the network goes and comes back. */
function setOnline(isOnline: boolean) {
  // The value is replaced before the event goes out, so a listener that looks at navigator.onLine
  // finds the new state. restoreAllMocks puts the real one back after the test.
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  window.dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
}

beforeAll(async () => {
  // The screens change on their own, as answers arrive.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  startUp();
  await i18n.changeLanguage('en');
});

afterEach(() => {
  jest.restoreAllMocks();
  // Screens are unmounted before the app is locked and the cache emptied, so none is left to react
  // to either or to load anything again.
  cleanup();
  AuthActions.lock();
  clearQueryCache();
});

test('a change that the server wants confirmed goes through with the right code, and under a renewed token', async () => {
  await logInBeforehand();
  render(<App first="LanguageScreen" />);
  await screen.findByText('language: id');

  const before = token();
  // The first try at the change is held back until a code is given, and its answer carries a new
  // token as well.
  await plan({ url: '/v1/users/update', challenge: 'err_need_otp', renewToken: true });
  await press('Speak English');
  await enterCode('wrong');
  await screen.findByText("That code doesn't match. Check the latest message.");
  // The wrong code was challenged in turn, which opened a second code screen over the first. The
  // change itself is still waiting, neither failed nor done.
  await waitFor(() => expect(screen.getAllByLabelText('Code')).toHaveLength(2));
  screen.getByText('change: pending');

  // While the customer waits for the message, another request brings a new token.
  await plan({ renewToken: true });
  // This read takes the renewed token into the store while the code screens are open, so the
  // blocked request has to go out under a token it didn't start with.
  await queryClient.refetchQueries({ queryKey: ['language'] });
  await press('Send again');
  await screen.findByText('new code: on its way');

  // Without an argument, the latest code from the outbox is used.
  await enterCode();
  await screen.findByText('change: success');
  // The old token is worth nothing any more, so the new one has read this.
  await screen.findByText('language: en');
  expect(token()).not.toBe(before);
  // The answer is cached without its token, which would otherwise lie next to the customer's data.
  expect(JSON.stringify(queryClient.getQueryData(['language']))).not.toContain('Bearer');
});

test('leaving the code screen ends the change', async () => {
  await logInBeforehand();
  render(<App first="LanguageScreen" />);
  await plan({ url: '/v1/users/update', challenge: 'err_need_otp' });
  await press('Speak English');
  await screen.findByLabelText('Code');
  // Closing the screen unmounts it, which calls onCancel and so ends the waiting change with an
  // error.
  await navigationService.back();
  await screen.findByText('change: error');
});

test('a log-in from a new device is completed with a code, and finds nothing of the last customer', async () => {
  // Who was locked out and never logged out leaves a PIN and all that was loaded.
  await storePin('012345');
  queryClient.setQueryData(['balance'], 'of the last customer');
  // No devices are given, so this device is new to the exchange and the log-in needs a code.
  await openAccount();
  render(<App first="LoginScreen" />);
  await press('Log in now');
  // Subscribed before the code goes in, to catch the very moment a user appears in the store. PIN
  // and cache are read right then: they must have been cleared before the user was set, not soon
  // after.
  const found = new Promise((resolve) => {
    const stop = useAuthBoundStore.subscribe(({ auth }) => {
      if (!auth.user) return;
      stop();
      resolve([hasCreatePinSync(), queryClient.getQueryData(['balance'])]);
    });
  });
  await enterCode();
  expect(await found).toEqual([false, undefined]);
  await screen.findByText(`welcome: ${email}`);
  // Waited for on its own, since the full profile may arrive later than the log-in's answer.
  await waitFor(() => expect(useAuthBoundStore.getState().auth.user?.setting?.language?.value).toBe('id'));
});

test('campaigns hear of a newcomer once they have forgotten the last customer, and keep what a guest has done', async () => {
  // Called before the spies are in place, so this clean start isn't recorded.
  await forgetCustomer();
  const known: string[] = [];
  // The same name twice in a row is noted once, so only changes of customer make up the list.
  const know = async (id: string) => void (known.at(-1) !== id && known.push(id));
  jest.spyOn(messaging, 'changeUser').mockImplementation(know);
  jest.spyOn(messaging, 'forgetCustomer').mockImplementation(() => know('nobody'));
  const logInAnew = async () => {
    // The device is known for each new account, so these log-ins go through without a code.
    await openAccount([{ device_id: getDeviceIdWithFallback() }]);
    render(<App first="LoginScreen" />);
    await press('Log in now');
    await waitFor(() => expect(useAuthBoundStore.getState().auth.user?.email).toBe(email));
    // The user is taken while the log-in still stands, before the lock below.
    const { user } = useAuthBoundStore.getState().auth;
    // Locked out, which is no log-out.
    cleanup();
    AuthActions.lock();
    return user!.user_id;
  };
  const first = await logInAnew();
  const second = await logInAnew();
  // No 'nobody' comes before the first customer, so what a guest has done is kept. It does come
  // before the second, because locking alone forgot no one and the next log-in had to.
  expect(known).toEqual([first, 'nobody', second]);
});

test('a slow answer and a lost connection are told in words, and the screen recovers', async () => {
  await logInBeforehand();
  // 4 seconds is longer than the 3 that fetchMe allows, so the request gives up before its answer
  // comes.
  await plan({ delay: 4000 });
  render(<App first="LanguageScreen" />);
  await screen.findByText("We couldn't reach Dovra. Check your connection, then try again.");
  await screen.findByText('language: unknown');

  setOnline(false);
  await screen.findByText('No internet connection');
  // With the connection reported as lost, the change has to end in an error and not wait for the
  // network.
  await plan({ url: '/v1/users/update', drop: true });
  await press('Speak English');
  await screen.findByText('change: error');
  setOnline(true);
  await screen.findByText('Connected');
  // Nothing was pressed for this: the failed read is made again once the connection is back.
  await screen.findByText('language: id');
  await waitFor(() => expect(screen.queryByText('No internet connection')).toBeNull());
});

test("what isn't the exchange's answer has failed, whatever its status", async () => {
  await logInBeforehand();
  // Valid JSON with status 200, but the user has no setting, so it doesn't fit the shape that
  // fetchMe asks for.
  await plan({ status: 200, body: { data: { user: {} } } });
  render(<App first="LanguageScreen" />);
  await screen.findByText("Our service isn't answering right now. Try again in a moment.");
  await screen.findByText('language: unknown');
  // The plan was used up by the first read, so this one gets the exchange's real answer.
  await press('Refresh');
  await screen.findByText('language: id');

  // A page put in by a public network also comes with status 200, and must not pass for a
  // completed change.
  await plan({ url: '/v1/users/update', status: 200, body: '<html>Log in to our free Wi-Fi</html>' });
  await press('Speak English');
  await screen.findByText('change: error');
});

test('a log-in that has ended is said so once, and starts over', async () => {
  await logInBeforehand();
  await storePin('012345');
  render(<App first="LanguageScreen" />);
  await screen.findByText('language: id');

  const ended = { status: 401, body: { error: { type: 'login_again' } } };
  await plan(ended);
  // The request to the device address is refused too, and only after a second, which leaves time
  // for the page to be refused once more in between.
  await plan({ url: '/v3/user/device', delay: 1000, ...ended });
  await press('Refresh');
  await screen.findByText('Log in again');
  await press('Log in');
  // The message has to close on the press; the wait near the end then shows that later refusals
  // don't open it again.
  await waitFor(() => expect(screen.queryByText('Log in again')).toBeNull());
  // What the page asks for meanwhile is refused as well.
  await plan(ended);
  await press('Refresh');
  await screen.findByText('nobody');
  expect(token()).toBe('');
  // The log-out is refused as well, which is no news to the customer.
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(screen.queryByText('Log in again')).toBeNull();
});

test('a device whose clock is off stays logged in', async () => {
  await logInBeforehand();
  render(<App first="LanguageScreen" />);
  await screen.findByText('language: id');

  const before = token();
  // The real function is kept before it is replaced; calling Date.now inside the mock would call
  // the mock itself without end.
  const now = Date.now;
  // Sets the device 12 minutes behind.
  jest.spyOn(Date, 'now').mockImplementation(() => now() - 12 * 60_000);
  // The same refusal that ends a log-in in the test before. Here the clock explains it, so the
  // customer is told about the time and the token stays.
  await plan({ status: 401, body: { error: { type: 'login_again' } } });
  await press('Refresh');
  await screen.findByText("Check your device's clock");
  await press('Set the time');
  await waitFor(() => expect(screen.queryByText("Check your device's clock")).toBeNull());
  expect(token()).toBe(before);
});

test('a token that the server refuses locks the app, and an answer that comes late brings none back', async () => {
  await logInBeforehand();
  // The first read is slow and brings a new token, so it is still under way when the change below
  // is refused.
  await plan({ delay: 800, renewToken: true });
  render(<App first="LanguageScreen" />);
  // Begun here and awaited further down: the wait covers the late answer while the test goes on to
  // lose the token.
  const slow = screen.findByText('language: id', {}, { timeout: 20_000 });

  await plan({ url: '/v1/users/update', status: 400, body: { message: 'Bad token request' } });
  await press('Speak English');
  // The empty token has to be there before the slow answer is awaited, or the last check would
  // prove nothing about late tokens.
  await waitFor(() => expect(token()).toBe(''));
  await slow;
  // The late answer was shown, but the token it carried must not have logged anyone in again.
  expect(useAuthBoundStore.getState()).toMatchObject({ auth: { isLoggedIn: false }, jwt: { jwt: '' } });
});
