/*
 * Keeps the exchange's status fresh while the app is active, unlocked and in the Pro experiment.
 * Besides the poll, a return to the app and an event on `featureControlEvent` ask at once. The
 * answers go to `featureControlStore` inside `useCheckFeatureControl`; the context hands down only
 * the lock that a running check holds.
 */
import { useIsAppLocked } from 'packages/auth/useIsAppLocked';
import { useProAccessExperiment } from 'packages/navigation/appSwitcher';
import { featureControlEvent } from 'packages/network/events';
import { useIsActive } from 'packages/platform/application/useIsActive';
import type { Mutex } from 'packages/utils/Mutex';
import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useMemo } from 'react';
import { useProStore } from '../stores/useProStore';
import { useCheckFeatureControl } from './useCheckFeatureControl';

const FeatureControlContext = createContext<{ mutex: Mutex | null }>({ mutex: null });

export const useFeatureControlContext = () => useContext(FeatureControlContext);

/** Asks the Pro exchange what it offers, again and again while the customer can use the app. */
export function FeatureControlProvider({ children }: { children: ReactNode }) {
  const isActive = useIsActive();
  const { isExperimentEnabled } = useProAccessExperiment();
  // The hook has to stay on the left of `&&`: on the right it would be skipped while the
  // experiment is off, and React needs the same hooks in each render.
  const canUsePro = !useIsAppLocked() && isExperimentEnabled;
  const isLoggedInPro = useProStore((state) => state.auth.isLoggedInPro);
  const { check, mutex } = useCheckFeatureControl(canUsePro && isActive);

  // Whoever comes back to a trade must not wait for the next poll.
  const onReturn = useEffectEvent(() => {
    if (canUsePro && isLoggedInPro) check();
  });
  useEffect(() => {
    // An effect event reads the latest values without being a dependency, so logging in or
    // unlocking alone doesn't start a check here.
    if (isActive) onReturn();
  }, [isActive]);

  useEffect(() => {
    const subscription = featureControlEvent.subscribe(check);
    return subscription.unsubscribe;
  }, [check]);

  return <FeatureControlContext value={useMemo(() => ({ mutex }), [mutex])}>{children}</FeatureControlContext>;
}
