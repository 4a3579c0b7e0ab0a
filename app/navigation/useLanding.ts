import { useAuth } from 'packages/auth';
import { useHasPin } from 'packages/auth/useIsAppLocked';
import { stackOfMode } from 'packages/navigation/appSwitcher';
import { useNavigateByLink } from 'packages/navigation/links';
import { type Navigator, navigationService } from 'packages/navigation/navigationService';
import { pendingLink } from 'packages/navigation/pendingLink';
import { retailAppStore } from 'packages/navigation/retailAppStore';
import { useEffect } from 'react';
import { gates, guestOnlyRoutes, holder, isOpenTo } from './guards/places';

const areas: ReadonlySet<string> = new Set(Object.values(stackOfMode));

/** Opened from the gate itself: the terms above a log-in, its codes, a request for help. */
function isAboveGate(navigator: Navigator, gate: string): boolean {
  const open = navigator.getRootState()?.routes.at(-1)?.state?.routes ?? [];
  return open[0]?.name === gate && !open.some(({ name }) => areas.has(name));
}

async function land(navigator: Navigator, openLink: (link: string) => void) {
  const who = holder();
  const route = navigator.getCurrentRoute();
  if (!route || isOpenTo(who, route.name)) return;
  if (who === 'guest') return navigationService.reset('LoginScreen');
  if (who === 'customer') {
    if (route.name === gates.unprotected) return navigationService.resetToFeatureStack();
    if (route.name !== gates.locked) return navigationService.leave(guestOnlyRoutes);
    await navigationService.reset(stackOfMode[retailAppStore.getState().appMode.currAppMode]);
    const link = pendingLink.take();
    if (link) openLink(`dovra://${link.replace(/^\//, '')}`);
    return;
  }
  const gate = gates[who]!;
  if (isAboveGate(navigator, gate)) return;
  // A log-in may turn out to have ended only when the page of a link asks for its data.
  if (who === 'locked' && route.path) pendingLink.set(route.path);
  await navigationService.reset(gate);
}

/**
 * The one place that decides where somebody stands after a log-in, a log-out, a lock or an unlock. It looks whenever one of
 * these happens, and at each move: the browser's buttons and links lead anywhere.
 */
export function useLanding(): void {
  const { isLoggedIn, user } = useAuth();
  const hasPin = useHasPin();
  const isProven = user?.email_verified === true;
  const openLink = useNavigateByLink();

  // biome-ignore lint/correctness/useExhaustiveDependencies: these three say that somebody has come or gone
  useEffect(() => {
    const leaving = new AbortController();
    void navigationService.getNavigator().then((navigator) => {
      if (leaving.signal.aborted) return;
      const look = () => void land(navigator, openLink);
      look();
      leaving.signal.addEventListener('abort', navigator.addListener('state', look));
    });
    return () => leaving.abort();
  }, [isLoggedIn, isProven, hasPin, openLink]);
}
