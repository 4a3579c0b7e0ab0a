/*
 * Runs the registration hook against a sandbox exchange, once for a push token that arrives late
 * and once for a refusal. Both tests sign in first, render the hook inside a fresh query client,
 * and then check an effect outside the hook: the sandbox's list of accounts in one, the tracked
 * events in the other. Each signs in with an email of its own, so that neither finds the other's
 * devices or planned answers.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { getDeviceIdWithFallback } from 'packages/auth/user';
import { ConfigInit } from 'packages/config';
import i18n from 'packages/i18n';
import { networkInit } from 'packages/network/networkInit';
import { PushTokenContext } from 'packages/push';
import { AggregatorTrackingAdapter, TrackingContext } from 'packages/tracking';
import type { ReactNode } from 'react';
import type { Account } from '../../../../sandbox/exchange';
import { signIn } from '../../../../tools/jest/signIn';
import { useMutateRegisterDevice } from './queries';

test('a push token that comes late is given to the exchange, too', async () => {
  ConfigInit();
  const email = 'late@dovra.test';
  await signIn(email);
  const none = async () => undefined;
  // With `token` undefined the first registration goes out without a token, and this is what makes
  // the hook ask `requestToken` and register again.
  const push = {
    token: undefined,
    requestToken: async () => 'late-token',
    createNewToken: none,
    requestNotification: async () => ({ status: 'granted' }),
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={new QueryClient()}>
      <PushTokenContext value={push}>{children}</PushTokenContext>
    </QueryClientProvider>
  );
  const { result } = renderHook(() => useMutateRegisterDevice({ showSnackbarOnError: false }), { wrapper });
  await act(() => result.current.mutateAsync(undefined));
  // The mutation resolves after the first registration and does not wait for the second, so the
  // sandbox is polled until the token shows up.
  await waitFor(async () => {
    const { data } = await axios.get<Account[]>(`${process.env.SANDBOX_URL}/sandbox/accounts`);
    // The array has exactly one entry: the second registration has to complete the same device,
    // not add another.
    expect(data.find((account) => account.email === email)?.devices).toEqual([
      expect.objectContaining({ fcm_token: 'late-token' }),
    ]);
  });
});

test('a device that the exchange refuses is reported with what it sent, and the customer hears why', async () => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  await i18n.changeLanguage('en');
  await signIn('device@dovra.test');
  // Two refusals are planned, one for each pass of the loop below.
  await axios.post(`${process.env.SANDBOX_URL}/sandbox/plan`, {
    url: '/v3/user/device',
    method: 'POST',
    email: 'device@dovra.test',
    times: 2,
    status: 422,
    body: { error: { code: 'err_device', message: { en: 'Too many devices.', id: 'Perangkat terlalu banyak.' } } },
  });

  const events: unknown[][] = [];
  const tracking = new AggregatorTrackingAdapter([]);
  // Events are kept as lists of arguments, name first. The hook logs before it rejects, so nothing
  // has to be awaited before they are compared.
  tracking.logEvent = (...event) => void events.push(event);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={new QueryClient()}>
      <TrackingContext value={tracking}>{children}</TrackingContext>
    </QueryClientProvider>
  );
  const { result } = renderHook(() => useMutateRegisterDevice({ showSnackbarOnError: false }), { wrapper });
  for (const fcmToken of ['push-token', undefined]) {
    await act(() => expect(result.current.mutateAsync({ fcmToken })).rejects.toBe('Too many devices.'));
  }

  const report = {
    cellularCarrier: false,
    deviceId: getDeviceIdWithFallback(),
    error: '{"code":"err_device","message":"Too many devices."}',
    isPublicKeyEmpty: true,
  };
  expect(events).toEqual([
    ['Register Device: Error', expect.objectContaining({ ...report, fcmToken: 'push-token' })],
    ['Register Device: Error', expect.objectContaining({ ...report, fcmToken: undefined })],
  ]);
});
