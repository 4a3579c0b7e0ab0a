import { pushMessaging } from 'packages/platform/messaging/push';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react';
import { getAddress, onAddressLeft } from './address';

type PushToken = {
  /** Absent until the customer allows notifications. */
  token: string | undefined;
  requestToken: () => Promise<string | undefined>;
  createNewToken: () => Promise<string | undefined>;
  /** Asks for the permission only; who obtains it then asks for the token. */
  requestNotification: () => Promise<{ status: string }>;
};

const none = async () => undefined;

export const PushTokenContext = createContext<PushToken>({
  token: undefined,
  requestToken: none,
  createNewToken: none,
  requestNotification: async () => ({ status: 'unavailable' }),
});

export const useToken = () => useContext(PushTokenContext);

/** Keeps the device's address for push messages while the app runs. */
export function TokenProvider({ children }: { children: ReactNode }) {
  const [token, setToken] = useState<string>();

  const requestToken = useCallback(async () => {
    const fresh = await getAddress().catch(() => undefined);
    if (fresh) setToken(fresh);
    return fresh;
  }, []);

  const createNewToken = useCallback(async () => {
    await pushMessaging.deleteToken();
    return requestToken();
  }, [requestToken]);

  useEffect(() => {
    const askIfAllowed = ({ status }: { status: string }) => {
      if (status === 'granted' || status === 'limited') void requestToken();
    };
    // A service that does not start leaves the app without push messages, and nothing more.
    const askAgain = () => void pushMessaging.checkPermission().then(askIfAllowed, () => {});
    askAgain();
    const ends = [
      pushMessaging.onTokenRefresh(setToken),
      onAddressLeft(() => {
        setToken(undefined);
        askAgain();
      }),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [requestToken]);

  const value = useMemo(
    () => ({ token, requestToken, createNewToken, requestNotification: pushMessaging.requestPermission }),
    [token, requestToken, createNewToken],
  );
  return <PushTokenContext value={value}>{children}</PushTokenContext>;
}
