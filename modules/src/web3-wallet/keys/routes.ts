/*
 * Registers the wallet's key pages with the navigation, in two halves that belong together: the
 * parameters each page takes, as types, and the route that loads it. Each page is imported through
 * lazy and sits in the same stack. A new page needs an entry in both halves.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  // Merges with the interface in the navigation package, so these names and their parameters are
  // known wherever it is used. A page marked undefined takes none.
  interface RouteParams {
    W3WCloudBackupScreen: undefined;
    W3WOnboardingBackupScreen: { walletId: string };
    /**
     * May be opened with nothing; the restore page passes isRestore as true.
     */
    W3WOnboardingCompletedScreen: { isRestore?: boolean } | undefined;
    W3WOnboardingCreateWalletScreen: undefined;
    W3WOnboardingRestoreScreen: undefined;
    /**
     * Required, and the same two words the gate finds, which it passes on unchanged.
     */
    W3WOnboardingScreen: { state: 'create' | 'restore' };
    W3WSettingsScreen: undefined;
  }
}

/** Steps on the way to a wallet: back leads out of none of them. */
const step = { headerShown: false, gestureEnabled: false } as const;

export const routes = {
  W3WCloudBackupScreen: {
    in: 'W3WStack',
    screen: lazy(() => import('./cloud/W3WCloudBackupScreen')),
    isForWallet: true,
    privacy: 'secret',
  },
  W3WOnboardingBackupScreen: {
    in: 'W3WStack',
    screen: lazy(() => import('./W3WOnboardingBackupScreen')),
    isForWallet: true,
    privacy: 'secret',
    options: step,
  },
  W3WOnboardingCompletedScreen: {
    in: 'W3WStack',
    screen: lazy(() => import('./W3WOnboardingCompletedScreen')),
    privacy: 'secret',
    options: step,
  },
  W3WOnboardingCreateWalletScreen: {
    in: 'W3WStack',
    privacy: 'secret',
    screen: lazy(() => import('./creation/W3WOnboardingCreateWalletScreen')),
    options: step,
  },
  W3WOnboardingRestoreScreen: {
    in: 'W3WStack',
    screen: lazy(() => import('./restore/W3WOnboardingRestoreScreen')),
    privacy: 'secret',
    options: step,
  },
  W3WOnboardingScreen: {
    in: 'W3WStack',
    privacy: 'secret',
    screen: lazy(() => import('./W3WOnboardingScreen')),
    options: step,
  },
  W3WSettingsScreen: {
    in: 'W3WStack',
    screen: lazy(() => import('./settings/W3WSettingsScreen')),
    privacy: 'personal',
  },
} satisfies Routes;
