import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    W3WBrowserTabScreen: object | undefined;
    W3WBrowserAllTabScreen: object | undefined;
    W3WBrowserScreen: object | undefined;
    WCConnectedSitesScreen: object | undefined;
    WalletConnectScanScreen: object | undefined;
  }
}

export const routes = {
  W3WBrowserTabScreen: { in: 'W3WMainScreen' },
  W3WBrowserAllTabScreen: { in: 'W3WStack' },
  W3WBrowserScreen: { in: 'W3WStack' },
  WCConnectedSitesScreen: { in: 'W3WStack' },
  WalletConnectScanScreen: { in: 'W3WStack' },
} satisfies Routes;
