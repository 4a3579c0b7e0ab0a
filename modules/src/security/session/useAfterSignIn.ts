import { useAuth } from 'packages/auth';
import { hasCreatePinSync } from 'packages/auth/credentials';
import { NavigationService, navigationService } from 'packages/navigation';
import { guestOnlyRoutes } from 'packages/navigation/guestOnlyRoutes';
import { useEffect, useRef } from 'react';

/**
 * The one place that decides where a customer goes after signing in: to choose a PIN, or else off the log-in pages. The
 * lock screen goes on by itself, to the link that waits for it.
 */
export function useAfterSignIn(): void {
  const { isLoggedIn, user } = useAuth();
  const hasAskedForPin = useRef(false);
  const needsPin = isLoggedIn && user?.email_verified === true && !hasCreatePinSync();

  useEffect(() => {
    if (!isLoggedIn) hasAskedForPin.current = false;
    else if (needsPin && !hasAskedForPin.current) {
      hasAskedForPin.current = true;
      void navigationService.reset('CreatePinScreen');
    }
  }, [isLoggedIn, needsPin]);

  useEffect(() => {
    if (!isLoggedIn || hasAskedForPin.current) return;
    void navigationService.getNavigator().then(() => {
      const route = NavigationService.getCurrentRoute()?.name ?? '';
      if (guestOnlyRoutes.has(route) && route !== 'LockPinScreen') void navigationService.leave(guestOnlyRoutes);
    });
  }, [isLoggedIn]);
}
