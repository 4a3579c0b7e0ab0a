import { useAuthBoundStore } from 'packages/auth';
import { hasCreatePinSync } from 'packages/auth/credentials';
import { HAS_SEEN_ONBOARDING_KEY } from 'packages/config/constants';
import { defaultKVStore } from 'packages/storage';
import { routeTable } from './routeTable';

/** Where a start without a link begins: behind the PIN, with the welcome pages, or at home. */
export function firstScreen(): { isLocked: boolean; retail: 'SplashScreen' | 'MainScreen' } {
  const { isLoggedIn } = useAuthBoundStore.getState().auth;
  const isLocked = !isLoggedIn && hasCreatePinSync();
  const isNew = !isLoggedIn && !isLocked && defaultKVStore.getString(HAS_SEEN_ONBOARDING_KEY) !== 'true';
  return { isLocked, retail: isNew ? 'SplashScreen' : 'MainScreen' };
}

/** Fetched beside the texts, so that the first thing a customer sees is the screen and no loader. */
export async function loadFirstScreen(): Promise<void> {
  const { isLocked, retail } = firstScreen();
  // A screen that does not load now is asked for again, and fails visibly, when it opens.
  await routeTable[isLocked ? 'LockPinScreen' : retail]?.screen?.preload?.().catch(() => {});
}
