import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    W3WMainScreen: object | undefined;
    W3WCloudBackupScreen: object | undefined;
    W3WOnboardingBackupScreen: object | undefined;
    W3WOnboardingCompletedScreen: object | undefined;
    W3WOnboardingCreateWalletScreen: object | undefined;
    W3WOnboardingRestoreScreen: object | undefined;
    W3WOnboardingScreen: object | undefined;
    W3WQRCodeScannerScreen: object | undefined;
    W3WSettingsScreen: object | undefined;
    ForceBackupScreen: object | undefined;
  }
}

export const routes = {
  W3WMainScreen: { in: 'W3WStack', options: { headerShown: false } },
  W3WCloudBackupScreen: { in: 'W3WStack' },
  W3WOnboardingBackupScreen: { in: 'W3WStack' },
  W3WOnboardingCompletedScreen: { in: 'W3WStack' },
  W3WOnboardingCreateWalletScreen: { in: 'W3WStack' },
  W3WOnboardingRestoreScreen: { in: 'W3WStack' },
  W3WOnboardingScreen: { in: 'W3WStack' },
  W3WQRCodeScannerScreen: { in: 'W3WStack' },
  W3WSettingsScreen: { in: 'W3WStack' },
  ForceBackupScreen: { in: 'W3WStack' },
} satisfies Routes;
