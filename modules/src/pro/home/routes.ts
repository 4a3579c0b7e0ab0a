/*
 * Registers the screens of the Pro home area and the params they take. The table names the
 * navigator each screen belongs to and loads most screens by a dynamic import, while the module
 * declaration adds the params to the shared `RouteParams`, so that calls elsewhere are checked
 * against them.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes, ScreenOf } from 'packages/navigation/routes';
import { createElement } from 'react';
import { ProProfileScreenRightHeaderIcon } from './ProProfileScreenRightHeaderIcon';

type ProTab = 'ProHomeScreen' | 'ProMarketScreen' | 'ProTradeStack' | 'PerpsTradeStack' | 'ProWalletScreen';

/** The parts of a link into the Pro area, and what it may carry. */
export type ProLink = {
  /**
   * The three path parts are joined with slashes to find the destination, as in
   * `wallet/futures/margin-details`.
   */
  feature?: string;
  subFeature?: string;
  subFeatureDetail?: string;
  /**
   * Values of a link are text, so this is compared with the word `true` and not with a boolean.
   */
  skipSplash?: string;
  symbol?: string;
  side?: string;
  type?: string;
  /**
   * The spot trade page gets this as it is, while a transfer looks it up among the wallet names,
   * such as `PRO-SPOT`.
   */
  source?: string;
  dest?: string;
  fromWidget?: string;
};

/**
 * Interfaces of the same name merge, so this adds to the params declared by others and replaces
 * none.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    ProSplashScreen: ProLink | undefined;
    ProMainScreen: ScreenOf<ProTab> | undefined;
    ProChangeUsernameSuccessScreen: { username: string };
    ProEditUsernameScreen: { username?: string } | undefined;
    ProMyAccountScreen: undefined;
    ProProfileScreen: undefined;
    ProHomeScreen: { tab?: string } | undefined;
  }
}

/**
 * `satisfies` checks the table but keeps its exact keys and values in the type, which an
 * annotation would widen to `Routes`.
 */
export const routes = {
  ProSplashScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./entry/ProSplashScreen')),
    options: { headerShown: false },
  },
  ProMainScreen: { in: 'ProStack', options: { headerShown: false } },
  ProChangeUsernameSuccessScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./account/ProChangeUsernameSuccessScreen')),
    options: { headerShown: false },
  },
  ProEditUsernameScreen: {
    in: 'ProStack',
    isForCustomers: true,
    screen: lazy(() => import('./account/ProEditUsernameScreen')),
  },
  ProMyAccountScreen: {
    in: 'ProStack',
    isForCustomers: true,
    privacy: 'personal',
    screen: lazy(() => import('./account/ProMyAccountScreen')),
  },
  ProProfileScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./profile/ProProfileScreen')),
    privacy: 'personal',
    options: { headerRight: () => createElement(ProProfileScreenRightHeaderIcon) },
  },
  ProHomeScreen: { in: 'ProMainScreen', screen: lazy(() => import('./ProHomeScreen')) },
} satisfies Routes;
