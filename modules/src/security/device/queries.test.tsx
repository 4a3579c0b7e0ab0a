import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import axios from 'axios';
import { getDeviceIdWithFallback } from 'packages/auth/user';
import { ConfigInit } from 'packages/config';
import i18n from 'packages/i18n';
import { networkInit } from 'packages/network/networkInit';
import { AggregatorTrackingAdapter, TrackingContext } from 'packages/tracking';
import type { ReactNode } from 'react';
import { signIn } from '../../../../tools/jest/signIn';
import { useMutateRegisterDevice } from './queries';

test('a device that the exchange refuses is reported with what it sent, and the customer hears why', async () => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  await i18n.changeLanguage('en');
  await signIn('device@dovra.test');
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
