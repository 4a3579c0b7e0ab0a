import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    UserDeviceScreen: object | undefined;
    NotificationPromptScreen: object | undefined;
    RequestChangeNumberMainScreen: object | undefined;
    RequestChangeNumberSuccessScreen: object | undefined;
    SettingsScreen: object | undefined;
    AccountScreen: object | undefined;
    AppSettingsScreen: object | undefined;
    LanguageScreen: object | undefined;
    DarkModeSwitchScreen: object | undefined;
    CommunityScreen: object | undefined;
    ChatSupportScreen: object | undefined;
    RequestDeleteAccountIntroScreen: object | undefined;
    RequestDeleteAccountMainScreen: object | undefined;
    RequestDeleteAccountSuccessScreen: object | undefined;
    ProAccountDeletionMainScreen: object | undefined;
    ProDarkModeSwitchScreen: object | undefined;
    ProLanguageScreen: object | undefined;
  }
}

export const routes = {
  UserDeviceScreen: { in: 'Main' },
  NotificationPromptScreen: { in: 'Main' },
  RequestChangeNumberMainScreen: { in: 'Main' },
  RequestChangeNumberSuccessScreen: { in: 'Main' },
  SettingsScreen: { in: 'MainStack' },
  AccountScreen: { in: 'MainStack' },
  AppSettingsScreen: { in: 'MainStack' },
  LanguageScreen: { in: 'MainStack' },
  DarkModeSwitchScreen: { in: 'MainStack' },
  CommunityScreen: { in: 'MainStack' },
  ChatSupportScreen: { in: 'MainStack' },
  RequestDeleteAccountIntroScreen: { in: 'MainStack' },
  RequestDeleteAccountMainScreen: { in: 'MainStack' },
  RequestDeleteAccountSuccessScreen: { in: 'MainStack' },
  ProAccountDeletionMainScreen: { in: 'ProStack' },
  ProDarkModeSwitchScreen: { in: 'ProStack' },
  ProLanguageScreen: { in: 'ProStack' },
} satisfies Routes;
