import { getPublicKey } from 'packages/auth/credentials';
import { getDeviceBrand, getDeviceName, getDeviceType, getOS } from 'packages/auth/user';
import { type FetchConfig, request } from 'packages/network';
import { anything, maybe } from 'packages/network/form';

/** How the server knows this device, and the key that it will accept log-ins by PIN with. */
async function deviceRegistration(fcm_token: string | undefined) {
  const [pin_public_key, device_os, device_name, device_type, device_model] = await Promise.all([
    getPublicKey(),
    getOS(),
    getDeviceName(),
    getDeviceType(),
    getDeviceBrand(),
  ]);
  return { payload: { device_model, device_name, device_os, device_type, fcm_token, pin_public_key } };
}

type Registration = { fcmToken?: string; showSnackbarOnError?: boolean };

/** It is tried three times while the customer cannot leave. */
const REGISTER_MS = 15_000;

export const registerDevice = async ({ fcmToken, showSnackbarOnError = true }: Registration) =>
  request({
    method: 'POST',
    url: '/v3/user/device',
    data: await deviceRegistration(fcmToken),
    timeout: REGISTER_MS,
    showSnackbarOnError,
    isTrackErrorEnabled: true,
    answer: { data: maybe(anything) },
  });

export const updateDevice = async (fcmToken: string | undefined): Promise<FetchConfig> => ({
  method: 'PUT',
  url: '/v3/user/device',
  data: await deviceRegistration(fcmToken),
});
