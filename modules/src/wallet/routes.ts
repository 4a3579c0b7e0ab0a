/*
 * Registers the wallet's screens with the navigation: their parameters as types, and where each
 * one lives together with how it is loaded. Both parts are keyed by route name, so a new screen
 * needs an entry in each.
 */
import type { OnboardingPage } from 'modules/shared/stories/WalletOnboarding';
import { lazy } from 'packages/navigation/lazy';
import type { RouteName, Routes } from 'packages/navigation/routes';

/**
 * Merges into the interface of the navigation package, so these names and parameters are known
 * wherever its types are used.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    WalletScreen: undefined;
    EditFavoriteWalletScreen: undefined;
    OpenOrderDetailScreen: { currencyGroup: string };
    WalletBalanceAllocationScreen: undefined;
    WalletDetailScreen: { currencyGroup: string; destination?: RouteName };
    /**
     * Carries a function, so these parameters can't be turned into JSON and back.
     */
    WalletOnboardingScreen: { data: OnboardingPage[]; title: string; onComplete: () => void };
    WalletOrderScreen: { type?: string } | undefined;
    WalletSearchScreen: undefined;
  }
}

/**
 * The dynamic imports keep a screen's code from being evaluated together with this table.
 */
export const routes = {
  WalletScreen: { in: 'MainScreen', screen: lazy(() => import('./tab/WalletScreen')) },
  EditFavoriteWalletScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./favorites/EditFavoriteWalletScreen')),
  },
  OpenOrderDetailScreen: { in: 'MainStack', screen: lazy(() => import('./orders/OpenOrderDetailScreen')) },
  WalletBalanceAllocationScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./allocation/WalletBalanceAllocationScreen')),
  },
  WalletDetailScreen: { in: 'MainStack', screen: lazy(() => import('./detail/WalletDetailScreen')) },
  WalletOnboardingScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./onboarding/WalletOnboardingScreen')),
  },
  WalletOrderScreen: { in: 'MainStack', screen: lazy(() => import('./orders/WalletOrderScreen')) },
  WalletSearchScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./list/WalletSearchScreen')),
    options: { headerShown: false },
  },
} satisfies Routes;
