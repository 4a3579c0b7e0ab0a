import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    ProSplashScreen: object | undefined;
    WebsocketLoggerDetailScreen: object | undefined;
    WebsocketLoggerScreen: object | undefined;
  }
}

export const routes = {
  ProSplashScreen: { in: 'ProStack', options: { headerShown: false } },
  WebsocketLoggerDetailScreen: { in: 'ProStack' },
  WebsocketLoggerScreen: { in: 'ProStack' },
} satisfies Routes;
