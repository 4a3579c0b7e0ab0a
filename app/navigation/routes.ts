import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    Main: object | undefined;
    MainStack: object | undefined;
    MainScreen: object | undefined;
    ProStack: object | undefined;
    W3WStack: object | undefined;
    AppForceUpdateScreen: object | undefined;
    Default404Screen: { title?: string; desc?: string; ctaText?: string; ctaAction?: () => void } | undefined;
    MaintenanceScreen: object | undefined;
    SplashScreen: undefined;
    WebViewDeeplinkScreen: { link?: string; title?: string } | undefined;
    WebViewScreen: { link?: string; title?: string; ignoreUrlPattern?: boolean; goBack?: () => void } | undefined;
    YoutubePlayerScreen: { videoId: string };
  }
}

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
    screen: lazy(() => import('../screens/MaintenanceScreen')),
    options: { headerShown: false },
  },
  SplashScreen: {
    in: 'MainStack',
    screen: lazy(() => import('../screens/onboarding/SplashScreenV3')),
    options: { headerShown: false },
  },
  WebViewDeeplinkScreen: { in: 'Main' },
  WebViewScreen: { in: 'Main' },
  YoutubePlayerScreen: { in: 'Main' },
} satisfies Routes;
