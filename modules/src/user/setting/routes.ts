import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    UserDeviceScreen: undefined;
    NotificationPromptScreen: { onBack?: () => unknown } | undefined;
    RequestChangeNumberMainScreen: object | undefined;
    RequestChangeNumberSuccessScreen: object | undefined;
    SettingsScreen: undefined;
    AccountScreen: undefined;
    AppSettingsScreen: undefined;
    LanguageScreen: undefined;
    DarkModeSwitchScreen: undefined;
    CommunityScreen: undefined;
    ChatSupportScreen: object | undefined;
    RequestDeleteAccountIntroScreen: object | undefined;
    RequestDeleteAccountMainScreen: object | undefined;
    RequestDeleteAccountSuccessScreen: object | undefined;
    ProAccountDeletionMainScreen: object | undefined;
    ProDarkModeSwitchScreen: undefined;
    ProLanguageScreen: undefined;
  }
}

export const routes = {
  UserDeviceScreen: { in: 'Main', screen: lazy(() => import('./devices/UserDeviceScreen')) },
  NotificationPromptScreen: {
    in: 'Main',
    screen: lazy(() => import('./notification/NotificationPromptScreen')),
    options: { headerShown: false },
  },
  RequestChangeNumberMainScreen: { in: 'Main' },
  RequestChangeNumberSuccessScreen: { in: 'Main' },
  SettingsScreen: { in: 'MainStack', screen: lazy(() => import('./menu/SettingsScreen')) },
  AccountScreen: { in: 'MainStack', screen: lazy(() => import('./account/AccountScreen')) },
  AppSettingsScreen: { in: 'MainStack', screen: lazy(() => import('./preferences/AppSettingsScreen')) },
  LanguageScreen: { in: 'MainStack', screen: lazy(() => import('./preferences/LanguageScreen')) },
  DarkModeSwitchScreen: { in: 'MainStack', screen: lazy(() => import('./preferences/DarkModeSwitchScreen')) },
  CommunityScreen: { in: 'MainStack', screen: lazy(() => import('./community/CommunityScreen')) },
  ChatSupportScreen: { in: 'MainStack' },
  RequestDeleteAccountIntroScreen: { in: 'MainStack' },
  RequestDeleteAccountMainScreen: { in: 'MainStack' },
  RequestDeleteAccountSuccessScreen: { in: 'MainStack' },
  ProAccountDeletionMainScreen: { in: 'ProStack' },
  ProDarkModeSwitchScreen: { in: 'ProStack', screen: lazy(() => import('./preferences/DarkModeSwitchScreen')) },
  ProLanguageScreen: { in: 'ProStack', screen: lazy(() => import('./preferences/ProLanguageScreen')) },
} satisfies Routes;
