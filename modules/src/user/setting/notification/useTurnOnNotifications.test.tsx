/*
 * Runs the hook against a sandbox of the exchange and checks which push token is registered there
 * after each answer of the system. Only the phone's side is faked, through the push context; the
 * account, the login and the registration are real requests.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import axios from 'axios';
import { useAuthBoundStore } from 'packages/auth';
import { ensureDeviceId } from 'packages/auth/user';
import { ConfigInit } from 'packages/config';
import { PushTokenContext } from 'packages/push';
import type { ReactNode } from 'react';
import { useTurnOnNotifications } from './useTurnOnNotifications';

/**
 * Has to name a running sandbox, as nothing here starts one.
 */
const exchange = process.env.SANDBOX_URL;

/** The address for push messages that the exchange knows after the system has answered. */
async function addressAfter(answer: string) {
  // Built from the answer, so each case has an account of its own and sees no device of another.
  const email = `${answer}@notifications.test`;
  await axios.post(`${exchange}/sandbox/accounts`, { email, password: 'secret' });
  const login = await axios.post(`${exchange}/retail/v3/user/login/email`, { payload: { email, password: 'secret' } });
  // The store takes the bare token, without the scheme before it. It must be there before the hook
  // runs, since registering belongs to an account.
  useAuthBoundStore.getState().jwt.setJwt(login.headers.authorization.replace('Bearer ', ''));

  // Three different tokens show which one was sent: fresh can only come from requestToken.
  const phone = {
    token: 'old',
    requestToken: async () => 'fresh',
    createNewToken: async () => 'other',
    requestNotification: async () => ({ status: answer }),
  };
  const client = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>
      <PushTokenContext value={phone}>{children}</PushTokenContext>
    </QueryClientProvider>
  );
  // Waits for the registration, so the exchange is asked afterwards and not during it.
  await renderHook(useTurnOnNotifications, { wrapper }).result.current();

  const { data } = await axios.get(`${exchange}/sandbox/accounts`);
  const account = data.find((known: { email: string }) => known.email === email);
  // Without a registered device the list is empty and the result undefined, which is what a
  // refusal should give.
  return account.devices[0]?.fcm_token;
}

beforeAll(() => {
  // The hook is called outside of act, and React would warn about its updates otherwise.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  ConfigInit();
  ensureDeviceId();
});

test.each([
  ['granted', 'fresh'],
  ['limited', 'fresh'],
  ['denied', undefined],
  ['blocked', undefined],
])('once the permission is %s, messages go to %s', async (answer, address) => {
  expect(await addressAfter(answer)).toBe(address);
});
