/*
 * Logs in by signing the device id and the current time with the stored key and posting the
 * signature. The answer passes through a reader before the screen gets the user from the mutation.
 */
import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import type { UserDetail } from 'packages/auth';
import { sign } from 'packages/auth/credentials';
import { getDeviceIdWithFallback } from 'packages/auth/user';
import { request, useFetch } from 'packages/network';
import { newcomer } from 'packages/network/customer';
import type { Reader } from 'packages/network/form';

export type PinLoginAnswer = UserDetail & { invalid_fcm_token?: boolean };
const record: Reader<PinLoginAnswer> = (value) => {
  // A falsy result of newcomer is passed on as it is. The flag is true only for a literal true, so
  // a missing one becomes false.
  const user = newcomer(value);
  return user && { ...user, invalid_fcm_token: (value as PinLoginAnswer).invalid_fcm_token === true };
};

/** Neither PIN nor password travels: the device proves itself with the key that was registered with the PIN. */
async function loginByPin() {
  // One timestamp serves both the signed text and the payload; a second reading of the clock would
  // make them differ.
  const timestamp = new Date().toISOString();
  // The server verifies exactly this text.
  const signature = await sign(JSON.stringify({ device_id: getDeviceIdWithFallback(), timestamp }));
  return request({
    method: 'POST',
    url: '/v3/user/login/pin',
    data: { payload: { signature, timestamp } },
    answer: { data: record },
  });
}

export function useMutateLoginPin(options: Omit<UseMutationOptions<PinLoginAnswer>, 'mutationFn'> = {}) {
  const login = useFetch(loginByPin);
  return useMutation({ ...options, mutationFn: async () => (await login()).data.data });
}
