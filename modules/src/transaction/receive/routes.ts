/*
 * Registers the two receiving screens in the main stack and adds their params to the shared
 * RouteParams type. Both load lazily, through a dynamic import.
 */
import type { SupportedCurrency, WalletChild } from 'modules/coins/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    ReceiveAddressScreen: { wallet: SupportedCurrency; walletChild: WalletChild };
    /**
     * May be opened without params; the screen falls back to an empty group.
     */
    ReceiveByUsernameScreen: { currencyGroup?: string } | undefined;
  }
}

export const routes = {
  ReceiveAddressScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./ReceiveAddressScreen')),
    privacy: 'personal',
  },
  ReceiveByUsernameScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./ReceiveByUsernameScreen')),
    privacy: 'personal',
  },
} satisfies Routes;
