/*
 * Shares one visibility flag with show and hide through a context, and watches the account beside
 * it. While a user is signed in but email_verified is not true, the user is fetched again every
 * 6000 ms and the prompt is due until it has been shown once. When that wait ends, by verification
 * or by sign-out, an effect hides the popup and resets the flag, so the next sign-in can ask
 * again.
 */
import { useMutateFetchMe } from 'packages/account';
import { useAuth } from 'packages/auth';
import { usePoll } from 'packages/network';
import { usePrompt } from 'packages/prompts';
import { defaultKVStore } from 'packages/storage';
import { BrazeAnalytics } from 'packages/tracking';
import { EMAIL_VERIFIED_PROPERTY_KEY } from 'packages/tracking/startEvents';
import { createContext, type ReactNode, useContext, useEffect, useMemo, useRef, useState } from 'react';

const RELOAD_MS = 6000;

type VerifyEmail = { isVisible: boolean; show: () => void; hide: () => void };

const VerifyEmailContext = createContext<VerifyEmail>({ isVisible: false, show: () => {}, hide: () => {} });

export const useVerifyEmailAddressPopup = () => useContext(VerifyEmailContext);

/** Watches for a new customer's e-mail to be verified, and asks for it once after each sign-in. */
export function VerifyEmailAddressModalProvider({ children }: { children: ReactNode }) {
  const [isVisible, setIsVisible] = useState(false);
  const { isLoggedIn, user } = useAuth();
  const { mutateAsync: reload } = useMutateFetchMe();
  const isWaiting = isLoggedIn && user?.email_verified !== true;

  const [hasAsked, setHasAsked] = useState(false);
  // Holds the resolver of the promise handed to usePrompt, which stays pending until hide runs. As
  // a ref it lets show and hide keep the same identity, so the effect below reruns only when
  // isWaiting changes.
  const onHide = useRef<() => void>(undefined);
  const { show, hide } = useMemo(
    () => ({
      show: () => {
        // A call from a guard counts as asking too, so the prompt is no longer due afterwards.
        setHasAsked(true);
        setIsVisible(true);
      },
      hide: () => {
        setIsVisible(false);
        onHide.current?.();
      },
    }),
    [],
  );
  usePrompt({
    kind: 'security',
    isDue: isWaiting && !hasAsked,
    open: () => {
      show();
      return new Promise<void>((resolve) => {
        onHide.current = resolve;
      });
    },
  });
  useEffect(() => {
    if (isWaiting) return;
    hide();
    setHasAsked(false);
  }, [isWaiting, hide]);
  usePoll(() => reload(), isWaiting && RELOAD_MS);

  useEffect(() => {
    // The stored 'true' keeps the attribute from being sent again.
    if (!user?.email_verified || defaultKVStore.getString(EMAIL_VERIFIED_PROPERTY_KEY) === 'true') return;
    BrazeAnalytics.setBrazeCustomAttribute(EMAIL_VERIFIED_PROPERTY_KEY, true);
    defaultKVStore.set(EMAIL_VERIFIED_PROPERTY_KEY, 'true');
  }, [user?.email_verified]);

  const value = useMemo(() => ({ isVisible, show, hide }), [isVisible, show, hide]);
  return <VerifyEmailContext value={value}>{children}</VerifyEmailContext>;
}
