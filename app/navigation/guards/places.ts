import { wasOldPinShown } from 'modules/security/pin/newPin';
import { useAuthBoundStore } from 'packages/auth';
import { hasCreatePinSync } from 'packages/auth/credentials';
import type { RouteName } from 'packages/navigation/routes';

/**
 * Who holds the device, as far as the app knows. "locked": signed out, and the PIN is still there. "unprotected": signed
 * in with a proven e-mail, and no PIN yet.
 */
type Holder = 'guest' | 'locked' | 'unprotected' | 'customer';

export function holder(): Holder {
  const { isLoggedIn, user } = useAuthBoundStore.getState().auth;
  const hasPin = hasCreatePinSync();
  if (!isLoggedIn) return hasPin ? 'locked' : 'guest';
  return user?.email_verified && !hasPin ? 'unprotected' : 'customer';
}

/** The one page that leads on for whoever may not use the app yet. */
export const gates: Partial<Record<Holder, RouteName>> = { locked: 'LockPinScreen', unprotected: 'CreatePinScreen' };

const notices = ['MaintenanceScreen', 'AppForceUpdateScreen', 'VerifyEmailAddressScreen'];

/** What they still have to reach by other ways than through that page. */
const besideGate: Partial<Record<Holder, ReadonlySet<string>>> = {
  // Pages for whoever has forgotten the PIN or the password.
  locked: new Set([
    ...notices,
    'LoginScreen',
    'LoginEmailScreen',
    'ForgetPasswordScreen',
    'ForgetChangePasswordScreen',
    'AuthHandlerScreen',
  ]),
  unprotected: new Set([...notices, 'ConfirmPinScreen']),
};

export const guestOnlyRoutes: ReadonlySet<string> = new Set([
  'SplashScreen',
  'RegisterScreen',
  'RegisterEmailScreen',
  'LoginScreen',
  'LoginEmailScreen',
  'ForgetPasswordScreen',
  'LockPinScreen',
]);

/** Whether a link, or the way back, may bring them to a page. */
export function isOpenTo(who: Holder, route: string): boolean {
  if (who === 'guest') return route !== gates.locked;
  if (who === 'customer') {
    // The browser's back button still leads to the choice of a PIN when one has long been chosen.
    return route === gates.unprotected ? !hasCreatePinSync() || wasOldPinShown() : !guestOnlyRoutes.has(route);
  }
  return route === gates[who] || besideGate[who]?.has(route) === true;
}
