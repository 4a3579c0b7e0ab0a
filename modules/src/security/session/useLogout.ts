import { useMutation } from '@tanstack/react-query';
import { unlinkChatbotDeviceToken } from 'modules/user/support/public';
import { useAuthBoundStore } from 'packages/auth';
import { hasCreatePin } from 'packages/auth/credentials';
import { PopupLoadingService } from 'packages/components';
import { activeEnvironmentConfig } from 'packages/config';
import { type SilentFetchConfig, useFetch } from 'packages/network';
import { whileLeaving } from 'packages/network/call/signIn';
import { forgetCustomer } from 'packages/storage';
import { useCallback } from 'react';
import { useLogoutPro } from './useLogoutPro';

/** Nobody can leave while the loading popup is up, so nothing that runs under it may take long. */
const REMOVE_DEVICE_MS = 10_000;
const UNLINK_CHAT_MS = 3000;

const removeDevice = (): SilentFetchConfig => ({
  method: 'DELETE',
  url: '/v3/user/device',
  silent: true,
  timeout: REMOVE_DEVICE_MS,
});

const ignore = () => {};
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Takes this device off the customer's account. A device without a PIN was never put there. */
export function useMutateLogout() {
  const request = useFetch(removeDevice);
  return useMutation({
    mutationFn: async () => {
      if (await hasCreatePin()) await request().catch(ignore);
    },
    // Without a connection the cache would hold the request back, and the customer with it.
    networkMode: 'always',
  });
}

function unlinkChat() {
  const { YELLOW_AI_BOTID, YELLOW_AI_API_KEY } = activeEnvironmentConfig;
  return Promise.race([unlinkChatbotDeviceToken(YELLOW_AI_BOTID, YELLOW_AI_API_KEY), wait(UNLINK_CHAT_MS)]);
}

let running: Promise<void> | undefined;

/** Ends the sign-in at the exchange and in everything that this device keeps. It never rejects and goes nowhere. */
export function useLogout(): () => Promise<void> {
  const { mutateAsync: removeThisDevice } = useMutateLogout();
  const logoutPro = useLogoutPro();

  return useCallback(() => {
    const logout = async () => {
      await PopupLoadingService.show().catch(ignore);
      // Before all else: the exchange wants the token with it.
      await removeThisDevice().catch(ignore);
      // It signs a last request with the keys that the next step forgets.
      logoutPro();
      // Before the customer goes: signed out with a PIN, the app would count as locked.
      const forgotten = forgetCustomer();
      const { auth, jwt } = useAuthBoundStore.getState();
      auth.setUser(undefined);
      jwt.setJwt('');
      await Promise.all([forgotten, unlinkChat()]);
      await PopupLoadingService.hide().catch(ignore);
    };
    // A second one would end late, and take the next customer's sign-in with it.
    running ??= whileLeaving(logout).finally(() => {
      running = undefined;
    });
    return running;
  }, [removeThisDevice, logoutPro]);
}
