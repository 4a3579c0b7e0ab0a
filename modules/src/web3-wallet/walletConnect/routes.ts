import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    WCConnectedSitesScreen: undefined;
    WalletConnectScanScreen: undefined;
  }
}

export const routes = {
  WCConnectedSitesScreen: {
    in: 'W3WStack',
    screen: lazy(() => import('./sites/WCConnectedSitesScreen')),
    privacy: 'personal',
  },
  // A link holds the key of its connection.
  WalletConnectScanScreen: {
    in: 'W3WStack',
    screen: lazy(() => import('./scan/WalletConnectScanScreen')),
    privacy: 'secret',
    options: { headerShown: false },
  },
} satisfies Routes;
