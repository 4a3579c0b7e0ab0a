import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    W3WCloudBackupScreen: undefined;
    W3WOnboardingBackupScreen: { walletId: string };
    W3WOnboardingCompletedScreen: { isRestore?: boolean } | undefined;
    W3WOnboardingCreateWalletScreen: undefined;
    W3WOnboardingRestoreScreen: undefined;
    W3WOnboardingScreen: { state: 'create' | 'restore' };
  }
}

export const routes = {
  W3WCloudBackupScreen: { in: 'W3WStack', privacy: 'secret' },
  W3WOnboardingBackupScreen: { in: 'W3WStack', privacy: 'secret' },
  W3WOnboardingCompletedScreen: { in: 'W3WStack', privacy: 'secret' },
  W3WOnboardingCreateWalletScreen: {
    in: 'W3WStack',
    privacy: 'secret',
    screen: lazy(() => import('./creation/W3WOnboardingCreateWalletScreen')),
    options: { headerShown: false },
  },
  W3WOnboardingRestoreScreen: { in: 'W3WStack', privacy: 'secret' },
  W3WOnboardingScreen: {
    in: 'W3WStack',
    privacy: 'secret',
    screen: lazy(() => import('./W3WOnboardingScreen')),
    options: { headerShown: false },
  },
} satisfies Routes;
