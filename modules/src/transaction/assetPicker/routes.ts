/*
 * Registers the two coin-choosing screens with the main stack. Neither takes parameters, and only
 * the withdrawal one is reserved for customers, since it lists their own balances.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    TopUpAssetListScreen: undefined;
    WithdrawAssetListScreen: undefined;
  }
}

export const routes = {
  TopUpAssetListScreen: { in: 'MainStack', screen: lazy(() => import('./TopUpAssetListScreen')) },
  WithdrawAssetListScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./WithdrawAssetListScreen')),
  },
} satisfies Routes;
