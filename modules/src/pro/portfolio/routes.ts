/*
 * Registers the Pro wallet under ProMainScreen with its optional parameters; the dynamic import
 * keeps the screen's module unloaded until it is asked for.
 */
import type { ProWalletMode } from 'modules/pro/shared/wallet/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    ProWalletScreen: { mode?: ProWalletMode; showMarginDetail?: boolean } | undefined;
  }
}

export const routes = {
  ProWalletScreen: { in: 'ProMainScreen', screen: lazy(() => import('./ProWalletScreen')) },
} satisfies Routes;
