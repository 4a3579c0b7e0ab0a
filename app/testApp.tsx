/*
 * Sets up a logged-in customer for a test. `openAppAs` creates an account in the sandbox, logs in
 * through the exchange's own endpoint, and fills the auth and pro stores before it renders `App`,
 * so the first render already has a customer. `App` puts the given screens and the screens for
 * codes into one stack and binds the navigation service to it. The helpers at the end then work
 * the topmost screen. `SANDBOX_URL` is read when the module loads, so it must be set before the
 * import.
 */
import { NavigationContainer, type ParamListBase, useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { useProStore } from 'modules/pro/core/public';
import { routes } from 'modules/security/routes';
import { ThemeProvider } from 'modules/shared/theme/ThemeProvider';
import { useAuthBoundStore } from 'packages/auth';
import { getDeviceIdWithFallback } from 'packages/auth/user';
import { NavigationService, navigationService } from 'packages/navigation';
import { useIsMFAEnabled } from 'packages/network';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { ServiceHosts } from './root/ServiceHosts';
import { UtilityComponents } from './root/UtilityComponents';

// For tests: screens of a feature in the running app, among the screens for codes, with the exchange on this machine.

export const exchange = process.env.SANDBOX_URL;
/**
 * Each account gets this key, whether or not its authenticator is enabled, unless `fields`
 * replaces it.
 */
export const KEY = 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ';

/**
 * A feature's screens may not reuse these names: React Navigation throws when one navigator holds
 * two screens of the same name.
 */
const codeScreens = [
  'OTPScreen',
  'GOTPScreen',
  'MFAGAuthOTPScreen',
  'MFAOTPScreen',
  'MFAGauthScreen',
  'MFAGauthOTPScreen',
] as const;
const Stack = createNativeStackNavigator<ParamListBase>();

const Readiness = () => <Text>{useIsMFAEnabled() ? 'Ready' : 'Starting'}</Text>;

function App({ screens }: { screens: Record<string, ComponentType> }) {
  const container = useNavigationContainerRef<ParamListBase>();
  // Runs once the container is ready. With `screens` of `{ Bank }` the routes become `{ Bank: {
  // in: 'AppStack' }, OTPScreen: { in: 'AppStack' }, ... }`, so the service can reach both kinds.
  const bind = () => {
    const names = [...Object.keys(screens), ...codeScreens];
    NavigationService.setRoutes(Object.fromEntries(names.map((name) => [name, { in: 'AppStack' }])));
    void navigationService.setTopLevelNavigator(container);
  };
  return (
    <ThemeProvider>
      <NavigationContainer ref={container} onReady={bind}>
        <UtilityComponents>
          <Stack.Navigator>
            {Object.entries(screens).map(([name, component]) => (
              <Stack.Screen key={name} name={name} component={component} />
            ))}
            {codeScreens.map((name) => (
              <Stack.Screen key={name} name={name} component={routes[name].screen} />
            ))}
          </Stack.Navigator>
          <Readiness />
          <ServiceHosts />
        </UtilityComponents>
      </NavigationContainer>
    </ThemeProvider>
  );
}

export type Protection = { authenticator?: boolean; mfa?: boolean };

let customers = 0;

/** Logs a new customer in, and shows them the first of the screens. */
export async function openAppAs(
  { authenticator = false, mfa = false }: Protection,
  screens: Record<string, ComponentType>,
  /** What else the exchange knows of them. */
  fields: object = {},
) {
  customers += 1;
  // The time parts customers of different runs, the counter those of one millisecond: the third
  // customer at 1700000000000 gets 6281217000000000003.
  const phone = `62812${Date.now()}${customers}`;
  const email = `${phone}@example.com`;
  const device_id = getDeviceIdWithFallback();
  const pro = { apiKey: email, secret: 'secret' };
  // `fields` comes last and replaces whole entries: `{ balances: { BTC: '1' } }` leaves no IDR.
  // Another email or password there would not reach the log-in below, which uses the values set
  // here.
  const account = {
    email,
    phone_number: phone,
    password: 'secret',
    email_verified: true,
    devices: [{ device_id }],
    authenticator: { enabled: authenticator, key: KEY, pendingKey: null },
    mfa,
    pro: [pro],
    balances: { IDR: '1000000' },
    ...fields,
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
  const opens = async (shown: Record<string, ComponentType>) => {
    render(<App screens={shown} />);
    // `findByText` rejects when several elements match, so an earlier app must be unmounted before
    // the next one opens.
    await screen.findByText('Ready');
  };
  await opens(screens);

  const messages = async () =>
    (await axios.get<{ to: string; code?: string }[]>(`${exchange}/sandbox/outbox`)).data.filter(({ to }) =>
      [phone, email].includes(to),
    );
  return {
    email,
    /** Opens the app once more. */
    opens,
    messages,
    // Doesn't wait for a message: without any code so far it throws.
    lastOTP: async () => (await messages()).findLast(({ code }) => code)!.code!,
    /** What the next request of this customer meets. */
    plan: (next: { url: string } & Record<string, unknown>) =>
      axios.post(`${exchange}/sandbox/plan`, { email, ...next }),
  };
}

/**
 * Screens below the top one stay mounted, so the last match is taken.
 */
export const press = async (text: string) => fireEvent.click((await screen.findAllByText(text)).at(-1)!);
export const type = async (testID: string, value: string) =>
  fireEvent.change((await screen.findAllByTestId(testID)).at(-1)!, { target: { value } });
export async function confirm() {
  const button = (await screen.findAllByTestId('btn-mfa-confirm')).at(-1)!;
  // `fireEvent` wouldn't wait for the button to be enabled. A missing attribute counts as enabled.
  await waitFor(() => expect(button.getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(button);
}
