/*
 * Declares the shell's own routes twice over: their parameters for the type checker, by extending
 * RouteParams, and their place, screen and options for the navigators. Screens are imported
 * lazily, so reading this table doesn't load them.
 */
import { lazy } from 'packages/navigation/lazy';
import type { RouteName, Routes, ScreenOf } from 'packages/navigation/routes';

type Tab = 'HomeScreen' | 'ExploreScreen' | 'MarketScreen' | 'FuturesScreen' | 'WalletScreen';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    Main: ScreenOf<RouteName> | undefined;
    MainStack: ScreenOf<RouteName> | undefined;
    MainScreen: ScreenOf<Tab> | undefined;
    ProStack: ScreenOf<RouteName> | undefined;
    W3WStack: ScreenOf<RouteName> | undefined;
    AppForceUpdateScreen: undefined;
    /**
     * ctaAction is a function, which no link can carry; takenFromLinks lets links fill none of
     * these fields.
     */
    Default404Screen: { title?: string; desc?: string; ctaText?: string; ctaAction?: () => void } | undefined;
    MaintenanceScreen: undefined;
    SplashScreen: undefined;
  }
}

/**
 * Entries without a screen hold navigators, which stacks.tsx supplies as components. SplashScreen
 * thus lies at AppStack, Main, MainStack, SplashScreen.
 */
export const routes = {
  Main: { in: 'AppStack' },
  MainStack: { in: 'Main' },
  MainScreen: { in: 'MainStack' },
  ProStack: { in: 'Main' },
  W3WStack: { in: 'Main' },
  AppForceUpdateScreen: {
    in: 'Main',
    screen: lazy(() => import('../screens/AppForceUpdateScreen')),
    options: { headerShown: false },
  },
  Default404Screen: { in: 'Main', screen: lazy(() => import('../screens/Default404Screen')) },
  MaintenanceScreen: {
    in: 'Main',
    isOpenInMaintenance: true,
    screen: lazy(() => import('../screens/MaintenanceScreen')),
    options: { headerShown: false },
  },
  SplashScreen: {
    in: 'MainStack',
    screen: lazy(() => import('../screens/onboarding/SplashScreenV3'), { isNewcomers: true }),
    options: { headerShown: false },
  },
} satisfies Routes;
