/*
 * Registers the screens of the settings area, twice over: as types, which say what parameters each
 * route takes, and as a table, which says where each one sits and how it is loaded. A route's name
 * has to be the same in both. Some screens appear under two names so that the Pro stack can open
 * them as well.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

/**
 * This adds to the `RouteParams` interface of the navigation package rather than replacing it, so
 * these names stand beside those declared elsewhere. It changes types only and leaves nothing at
 * run time.
 */
declare module 'packages/navigation/routes' {
  // `undefined` marks a route that takes no parameters.
  interface RouteParams {
    UserDeviceScreen: undefined;
    /**
     * With `| undefined` the route may be opened with no parameters at all, so the screen must
     * cope without them.
     */
    NotificationPromptScreen: { onBack?: () => unknown } | undefined;
    /** The registered number is given as digits with the country's code. */
    RequestChangeNumberMainScreen: { currentPhoneNumber?: string; userEmail?: string; userName?: string } | undefined;
    RequestChangeNumberSuccessScreen: undefined;
    SettingsScreen: undefined;
    AccountScreen: undefined;
    AppSettingsScreen: undefined;
    LanguageScreen: undefined;
    DarkModeSwitchScreen: undefined;
    CommunityScreen: undefined;
    RequestDeleteAccountIntroScreen: undefined;
    RequestDeleteAccountMainScreen: undefined;
    RequestDeleteAccountSuccessScreen: undefined;
    /**
     * Opens the same component as `RequestDeleteAccountMainScreen`, but inside the Pro stack. A
     * change to that screen therefore reaches both.
     */
    ProAccountDeletionMainScreen: undefined;
    ProDarkModeSwitchScreen: undefined;
    ProLanguageScreen: undefined;
  }
}

/**
 * Each `import()` sits inside a function, so reading this table loads no screen; a module is
 * fetched when `lazy` calls for it. Keep the paths as plain string literals, because the bundler
 * finds the modules by them. `satisfies` checks every entry against `Routes` and still keeps the
 * exact names and values in the type, which an annotation would widen. An entry's `privacy` and
 * `isForCustomers` are set per name, so a screen listed twice needs them in both places.
 */
export const routes = {
  UserDeviceScreen: { in: 'Main', isForCustomers: true, screen: lazy(() => import('./devices/UserDeviceScreen')) },
  NotificationPromptScreen: {
    in: 'Main',
    screen: lazy(() => import('./notification/NotificationPromptScreen')),
    options: { headerShown: false },
  },
  RequestChangeNumberMainScreen: {
    in: 'Main',
    privacy: 'secret',
    screen: lazy(() => import('./requests/changeNumber/RequestChangeNumberMainScreen')),
  },
  RequestChangeNumberSuccessScreen: {
    in: 'Main',
    screen: lazy(() => import('./requests/changeNumber/RequestChangeNumberSuccessScreen')),
    options: { headerShown: false },
  },
  SettingsScreen: { in: 'MainStack', privacy: 'personal', screen: lazy(() => import('./menu/SettingsScreen')) },
  AccountScreen: {
    in: 'MainStack',
    isForCustomers: true,
    privacy: 'personal',
    screen: lazy(() => import('./account/AccountScreen')),
  },
  AppSettingsScreen: { in: 'MainStack', screen: lazy(() => import('./preferences/AppSettingsScreen')) },
  LanguageScreen: { in: 'MainStack', screen: lazy(() => import('./preferences/LanguageScreen')) },
  DarkModeSwitchScreen: { in: 'MainStack', screen: lazy(() => import('./preferences/DarkModeSwitchScreen')) },
  CommunityScreen: { in: 'MainStack', screen: lazy(() => import('./community/CommunityScreen')) },
  RequestDeleteAccountIntroScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./requests/deleteAccount/RequestDeleteAccountIntroScreen')),
  },
  RequestDeleteAccountMainScreen: {
    in: 'MainStack',
    privacy: 'secret',
    screen: lazy(() => import('./requests/deleteAccount/RequestDeleteAccountMainScreen')),
  },
  RequestDeleteAccountSuccessScreen: {
    in: 'Main',
    screen: lazy(() => import('./requests/deleteAccount/RequestDeleteAccountSuccessScreen')),
    options: { headerShown: false },
  },
  ProAccountDeletionMainScreen: {
    in: 'ProStack',
    privacy: 'secret',
    screen: lazy(() => import('./requests/deleteAccount/RequestDeleteAccountMainScreen')),
  },
  ProDarkModeSwitchScreen: { in: 'ProStack', screen: lazy(() => import('./preferences/DarkModeSwitchScreen')) },
  ProLanguageScreen: { in: 'ProStack', screen: lazy(() => import('./preferences/ProLanguageScreen')) },
} satisfies Routes;
