import { NavigationContainer, type ParamListBase, useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { fetchConfigBuilder, useFetch as useProFetch, useProStore } from 'modules/pro/core/public';
import { routes } from 'modules/security/routes';
import { ThemeProvider } from 'modules/shared/theme/ThemeProvider';
import { AuthActions, useAuthBoundStore } from 'packages/auth';
import { getDeviceIdWithFallback } from 'packages/auth/user';
import i18n from 'packages/i18n';
import { NavigationService, navigationService } from 'packages/navigation';
import { type FetchConfig, useFetch, useIsMFAEnabled } from 'packages/network';
import { clearQueryCache } from 'packages/network/query/queryClient';
import { Text } from 'react-native';
import { authenticatorCode } from '../sandbox/authenticator';
import { ServiceHosts } from './root/ServiceHosts';
import { UtilityComponents } from './root/UtilityComponents';
import { startUp } from './startup/startUp';

const KEY = 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ';
const exchange = process.env.SANDBOX_URL;

// A feature whose requests need codes. Its screen may be gone when they are answered.

const outcomes: string[] = [];
const tell = (request: Promise<{ data: unknown }>) =>
  void request.then(
    ({ data }) => outcomes.push(JSON.stringify(data)),
    (reason) => outcomes.push(`failed: ${reason}`),
  );

const mailLink = (to: string): FetchConfig => ({
  method: 'POST',
  url: '/v3/user/password/reset',
  data: { payload: { email: to } },
});
const withdraw = (amount: string) =>
  fetchConfigBuilder({ method: 'post', url: '/v1/private/create-withdrawal', params: { amount } });
const addAddress = (address: string) =>
  fetchConfigBuilder({ method: 'post', url: '/v1/fe-api/add-withdrawal-address', params: { address } });

function Sensitive() {
  const mail = useFetch(mailLink);
  const send = useProFetch(withdraw);
  const add = useProFetch(addAddress);
  return (
    <>
      <Text>{useIsMFAEnabled() ? 'Ready' : 'Starting'}</Text>
      <Text onPress={() => tell(mail(email))}>Mail a link</Text>
      <Text onPress={() => tell(send('0.5'))}>Withdraw</Text>
      <Text onPress={() => tell(add('bc1q'))}>Add an address</Text>
    </>
  );
}

const codeScreens = [
  'OTPScreen',
  'GOTPScreen',
  'MFAGAuthOTPScreen',
  'MFAOTPScreen',
  'MFAGauthScreen',
  'MFAGauthOTPScreen',
] as const;
const Stack = createNativeStackNavigator<ParamListBase>();

function App() {
  const container = useNavigationContainerRef<ParamListBase>();
  const bind = () => {
    NavigationService.setRoutes(Object.fromEntries(codeScreens.map((name) => [name, { in: 'AppStack' }])));
    void navigationService.setTopLevelNavigator(container);
  };
  return (
    <ThemeProvider>
      <NavigationContainer ref={container} onReady={bind}>
        <UtilityComponents>
          <Stack.Navigator>
            <Stack.Screen name="Sensitive" component={Sensitive} />
            {codeScreens.map((name) => (
              <Stack.Screen key={name} name={name} component={routes[name].screen} />
            ))}
          </Stack.Navigator>
          <ServiceHosts />
        </UtilityComponents>
      </NavigationContainer>
    </ThemeProvider>
  );
}

// The customer, and the exchange on this machine.

let customers = 0;
let email = '';
let phone = '';

type Protection = { authenticator?: boolean; mfa?: boolean };

async function openAppAs({ authenticator = false, mfa = false }: Protection) {
  customers += 1;
  phone = `62812${Date.now()}${customers}`;
  email = `${phone}@example.com`;
  const device_id = getDeviceIdWithFallback();
  const pro = { apiKey: email, secret: 'secret' };
  const account = {
    email,
    phone_number: phone,
    password: 'secret',
    email_verified: true,
    devices: [{ device_id }],
    authenticator: { enabled: authenticator, key: KEY, pendingKey: null },
    mfa,
    pro,
  };
  await axios.post(`${exchange}/sandbox/accounts`, account);
  const { data, headers } = await axios.post(
    `${exchange}/retail/v3/user/login/email`,
    { payload: { email, password: 'secret' } },
    { headers: { 'x-dovra-device-id': device_id } },
  );
  const { auth, jwt } = useAuthBoundStore.getState();
  jwt.setJwt(String(headers.authorization).replace('Bearer ', ''));
  auth.setUser(data.data);
  useProStore.getState().auth.setCredentials(pro);
  render(<App />);
  await screen.findByText('Ready');
}

const plan = (next: object) =>
  axios.post(`${exchange}/sandbox/plan`, { email, url: '/v3/user/password/reset', ...next });
const messages = async () =>
  (await axios.get<{ to: string; code?: string }[]>(`${exchange}/sandbox/outbox`)).data.filter(({ to }) =>
    [phone, email].includes(to),
  );
const lastOTP = async () => (await messages()).findLast(({ code }) => code)!.code!;

const press = async (text: string) => fireEvent.click((await screen.findAllByText(text)).at(-1)!);
const type = async (testID: string, value: string) =>
  fireEvent.change((await screen.findAllByTestId(testID)).at(-1)!, { target: { value } });
async function confirm() {
  const button = (await screen.findAllByTestId('btn-mfa-confirm')).at(-1)!;
  await waitFor(() => expect(button.getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(button);
}
const outcome = () => waitFor(() => expect(outcomes).toHaveLength(1)).then(() => outcomes[0]);

beforeAll(async () => {
  // The screens change on their own, as answers arrive.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  startUp();
  await i18n.changeLanguage('en');
});

afterEach(() => {
  cleanup();
  AuthActions.lock();
  clearQueryCache();
  outcomes.length = 0;
});

test('a blocked request goes out again whole, with both codes, and whoever waits gets its answer', async () => {
  await openAppAs({ authenticator: true, mfa: true });
  await plan({ challenge: 'codes' });
  await press('Mail a link');

  await type('input-mfa-otp', '00 00-00');
  await type('input-mfa-authenticator-code', authenticatorCode(KEY));
  await confirm();
  await screen.findByText("That OTP doesn't match. Check the latest message.");

  await type('input-mfa-otp', await lastOTP());
  await confirm();
  expect(await outcome()).toBe('{"data":{}}');
  // The mail went to the address that the first request named.
  expect((await messages()).at(-1)).toMatchObject({ to: email });
  await waitFor(() => expect(screen.queryByText('Security check')).toBeNull());
});

test('a code that is right comes through, however soon it follows a wrong one', async () => {
  await openAppAs({ authenticator: true });
  await plan({ challenge: 'err_need_gauth_otp' });
  await press('Mail a link');
  await type('pin_input', '000000');
  await press('Try again');
  await waitFor(() => expect(screen.queryByText('Try again')).toBeNull());
  await type('pin_input', authenticatorCode(KEY));
  expect(await outcome()).toBe('{"data":{}}');
});

test('who leaves cancels, unless the right code is already on its way', async () => {
  await openAppAs({});
  await plan({ challenge: 'codes', delay: 500 });
  await press('Mail a link');
  await screen.findByTestId('pin_input');
  await navigationService.back();
  expect(await outcome()).toBe('failed: undefined');

  outcomes.length = 0;
  await press('Mail a link');
  await screen.findByTestId('pin_input');
  await type('pin_input', await lastOTP());
  await navigationService.back();
  await waitFor(() => expect(screen.queryByTestId('pin_input')).toBeNull());
  expect(await outcome()).toBe('{"data":{}}');
});

const enterOTP = async (isRight: boolean) => type('pin_input', isRight ? await lastOTP() : '000000');
const enterCode = (isRight: boolean) => type('pin_input', isRight ? authenticatorCode(KEY) : '000000');
const enterBoth = async (isRight: boolean) => {
  await type('input-mfa-otp', await lastOTP());
  await type('input-mfa-authenticator-code', isRight ? authenticatorCode(KEY) : '000000');
  await confirm();
};

test.each([
  ['a one-time code', {}, enterOTP],
  ["the authenticator's code", { authenticator: true }, enterCode],
  ['both codes', { authenticator: true, mfa: true }, enterBoth],
])('a Pro withdrawal is confirmed by %s, and by nothing less', async (_codes, protection, enter) => {
  await openAppAs(protection);
  await press('Withdraw');
  await screen.findByTestId(/^(pin_input|input-mfa-otp)$/);
  await enter(false);
  await new Promise((resolve) => setTimeout(resolve, 800));
  expect(outcomes).toEqual([]);
  await enter(true);
  expect(await outcome()).toContain('"status":"processing"');
});

test('any other Pro request goes back to its own address with the code', async () => {
  await openAppAs({ authenticator: true });
  await press('Add an address');
  await enterCode(true);
  expect(await outcome()).toContain('{"data":{"id":1}');
});
