import { useMutation } from '@tanstack/react-query';
import { getDeviceIdWithFallback } from 'packages/auth/user';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { type ApiError, explain, useFetch } from 'packages/network';
import { currentSignIn } from 'packages/network/call/signIn';
import { getConnectionDetails } from 'packages/platform/connection/details';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { useToken } from 'packages/push';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_REGISTER_DEVICE_ERROR } from 'packages/tracking/events';
import { registerDevice, updateDevice } from './api';

/** What developers need to know of a registration that failed, be it before anything was sent. */
async function describe(error: unknown) {
  const { config, response } = error as Partial<ApiError>;
  const sent = JSON.parse(config?.data ?? '{}').payload;
  return {
    ...(await getConnectionDetails()),
    deviceId: getDeviceIdWithFallback(),
    error: JSON.stringify({ code: response?.data?.error?.code, message: explain(error) }),
    fcmToken: sent?.fcm_token,
    // True when a key was sent: reports have always counted it this way round.
    isPublicKeyEmpty: Boolean(sent?.pin_public_key),
  };
}

/**
 * Binds this device to the account. It rejects with a text for the customer. The push token is the one that the caller
 * has just fetched, or else the one known so far.
 */
export function useMutateRegisterDevice({ showSnackbarOnError = true } = {}) {
  const { token, requestToken } = useToken();
  const tracking = useTracking();
  const register = useFetch(registerDevice);
  /** The last customer's push token was given up, and on a bad line the next one comes late. */
  const addToken = async () => {
    const signIn = currentSignIn();
    const fcmToken = await requestToken();
    if (fcmToken && !signIn.isOver()) await register({ fcmToken, showSnackbarOnError: false });
  };
  return useMutation<unknown, string, { fcmToken?: string } | undefined>({
    mutationFn: (fresh) => {
      const fcmToken = fresh?.fcmToken ?? token;
      const bind = async () => {
        try {
          const answer = await register({ fcmToken, showSnackbarOnError });
          if (!fcmToken) void addToken().catch(() => {});
          return answer.data.data;
        } catch (error) {
          errorMonitor.captureException(error);
          tracking.logEvent(K_TRACKING_REGISTER_DEVICE_ERROR, await describe(error));
          throw explain(error);
        }
      };
      return showSnackbarOnError ? coverWhile(bind) : bind();
    },
  });
}

/** Gives the server a fresh address for push messages. A failure changes nothing for the customer. */
export function useMutateUpdateDevice() {
  const { createNewToken } = useToken();
  const update = useFetch(updateDevice);
  return useMutation({
    mutationFn: () =>
      coverWhile(async () => {
        try {
          await update(await createNewToken());
        } catch (error) {
          errorMonitor.captureException(error);
        }
      }),
  });
}
