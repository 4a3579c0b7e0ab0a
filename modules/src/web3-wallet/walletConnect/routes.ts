/*
 * Registers two screens of the W3W stack, both brought in through lazy imports, and adds their
 * names to the shared route parameters with undefined, so that one navigates to them without
 * passing anything.
 */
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
  WalletConnectScanScreen: {
    in: 'W3WStack',
    screen: lazy(() => import('./scan/WalletConnectScanScreen')),
    // Not secret, as the dapp's question is to appear here.
    privacy: 'personal',
    options: { headerShown: false },
  },
} satisfies Routes;
