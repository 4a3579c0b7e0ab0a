import { useAuthBoundStore } from 'packages/auth';
import { hasCreatePinSync } from 'packages/auth/credentials';
import { HAS_SEEN_ONBOARDING_KEY } from 'packages/config/constants';
import { defaultKVStore } from 'packages/storage';

/** Where a start without a link begins: behind the PIN, with the welcome pages, or at home. */
export function firstScreen(): { isLocked: boolean; retail: 'SplashScreen' | 'MainScreen' } {
  const { isLoggedIn } = useAuthBoundStore.getState().auth;
  const isLocked = !isLoggedIn && hasCreatePinSync();
  const isNew = !isLoggedIn && !isLocked && defaultKVStore.getString(HAS_SEEN_ONBOARDING_KEY) !== 'true';
  return { isLocked, retail: isNew ? 'SplashScreen' : 'MainScreen' };
}
