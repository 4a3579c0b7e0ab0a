import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    DCACalculatorScreen: object | undefined;
    DCACreateReminderScreen: object | undefined;
    DCACreateReminderSuccessScreen: object | undefined;
    DCACreateScreen: object | undefined;
    DCADetailScreen: object | undefined;
    DCAHomeScreen: object | undefined;
    DCAOnboardingScreen: object | undefined;
    DCAPlanConfirmationScreen: object | undefined;
    DCAScheduleDetailScreen: object | undefined;
    DCAScheduleDetailV2Screen: object | undefined;
    DCASchedulePickerScreen: object | undefined;
    DCAScheduleScreen: object | undefined;
    DCASelectAssetScreen: object | undefined;
    DCASelectAssetV2Screen: object | undefined;
    DCASuccessScreen: object | undefined;
    DCATokenSelectionScreen: object | undefined;
  }
}

export const routes = {
  DCACalculatorScreen: { in: 'MainStack' },
  DCACreateReminderScreen: { in: 'MainStack' },
  DCACreateReminderSuccessScreen: { in: 'MainStack' },
  DCACreateScreen: { in: 'MainStack' },
  DCADetailScreen: { in: 'MainStack' },
  DCAHomeScreen: { in: 'MainStack' },
  DCAOnboardingScreen: { in: 'MainStack' },
  DCAPlanConfirmationScreen: { in: 'MainStack' },
  DCAScheduleDetailScreen: { in: 'MainStack' },
  DCAScheduleDetailV2Screen: { in: 'MainStack' },
  DCASchedulePickerScreen: { in: 'MainStack' },
  DCAScheduleScreen: { in: 'MainStack' },
  DCASelectAssetScreen: { in: 'MainStack' },
  DCASelectAssetV2Screen: { in: 'MainStack' },
  DCASuccessScreen: { in: 'MainStack' },
  DCATokenSelectionScreen: { in: 'MainStack' },
} satisfies Routes;
