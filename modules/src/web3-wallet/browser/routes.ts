import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    W3WBrowserTabScreen: { link?: string } | undefined;
    W3WBrowserAllTabScreen: undefined;
    WCConnectedSitesScreen: undefined;
    WalletConnectScanScreen: undefined;
  }
}

export const routes = {
  W3WBrowserTabScreen: { in: 'W3WMainScreen' },
  W3WBrowserAllTabScreen: {
    in: 'W3WStack',
    options: { headerShown: false, gestureEnabled: false, presentation: 'containedTransparentModal' },
  },
  WCConnectedSitesScreen: { in: 'W3WStack' },
  WalletConnectScanScreen: { in: 'W3WStack', privacy: 'secret', options: { headerShown: false } },
} satisfies Routes;
