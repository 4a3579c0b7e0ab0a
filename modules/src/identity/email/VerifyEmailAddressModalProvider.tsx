import { useMutateFetchMe } from 'packages/account';
import { useAuth } from 'packages/auth';
import { usePoll } from 'packages/network';
import { defaultKVStore } from 'packages/storage';
import { BrazeAnalytics } from 'packages/tracking';
import { EMAIL_VERIFIED_PROPERTY_KEY } from 'packages/tracking/events';
import { createContext, type ReactNode, useContext, useEffect, useMemo, useRef, useState } from 'react';

const RELOAD_MS = 6000;
const SHOW_AFTER_MS = 500;

type VerifyEmail = { isVisible: boolean; show: () => void; hide: () => void };

const VerifyEmailContext = createContext<VerifyEmail>({ isVisible: false, show: () => {}, hide: () => {} });

export const useVerifyEmailAddressPopup = () => useContext(VerifyEmailContext);

/** Watches for a new customer's e-mail to be verified, and asks for it once after each sign-in. */
export function VerifyEmailAddressModalProvider({ children }: { children: ReactNode }) {
  const [isVisible, setIsVisible] = useState(false);
  const { isLoggedIn, user } = useAuth();
  const { mutateAsync: reload } = useMutateFetchMe();
  const isWaiting = isLoggedIn && user?.email_verified !== true;

  const soon = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (!isWaiting) return setIsVisible(false);
    soon.current = setTimeout(() => setIsVisible(true), SHOW_AFTER_MS);
    return () => clearTimeout(soon.current);
  }, [isWaiting]);
  usePoll(() => reload(), isWaiting && RELOAD_MS);

  useEffect(() => {
    if (!user?.email_verified || defaultKVStore.getString(EMAIL_VERIFIED_PROPERTY_KEY) === 'true') return;
    BrazeAnalytics.setBrazeCustomAttribute(EMAIL_VERIFIED_PROPERTY_KEY, true);
    defaultKVStore.set(EMAIL_VERIFIED_PROPERTY_KEY, 'true');
  }, [user?.email_verified]);

  const value = useMemo(() => {
    const hide = () => {
      clearTimeout(soon.current);
      setIsVisible(false);
    };
    return { isVisible, show: () => setIsVisible(true), hide };
  }, [isVisible]);
  return <VerifyEmailContext value={value}>{children}</VerifyEmailContext>;
}
