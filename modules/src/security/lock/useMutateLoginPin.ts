import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import type { UserDetail } from 'packages/auth';
import { sign } from 'packages/auth/credentials';
import { getDeviceIdWithFallback } from 'packages/auth/user';
import { type FetchConfig, useFetch } from 'packages/network';

export type PinLoginAnswer = UserDetail & { invalid_fcm_token?: boolean };

/** Neither PIN nor password travels: the device proves itself with the key that was registered with the PIN. */
async function loginByPin(): Promise<FetchConfig<{ data?: PinLoginAnswer }>> {
  const timestamp = new Date().toISOString();
  // The server verifies exactly this text.
  const signature = await sign(JSON.stringify({ device_id: getDeviceIdWithFallback(), timestamp }));
  return { method: 'POST', url: '/v3/user/login/pin', data: { payload: { signature, timestamp } } };
}

export function useMutateLoginPin(options: Omit<UseMutationOptions<PinLoginAnswer | undefined>, 'mutationFn'> = {}) {
  const login = useFetch(loginByPin);
  return useMutation({ ...options, mutationFn: async () => (await login()).data?.data });
}
