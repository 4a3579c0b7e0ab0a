import { lazy } from 'packages/navigation/lazy';
import type { Routes, ScreenOf } from 'packages/navigation/routes';
import { createElement } from 'react';
import { ProProfileScreenRightHeaderIcon } from './ProProfileScreenRightHeaderIcon';

type ProTab = 'ProHomeScreen' | 'ProMarketScreen' | 'ProTradeStack' | 'PerpsTradeStack' | 'ProWalletScreen';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    ProMainScreen: ScreenOf<ProTab> | undefined;
    ProChangeUsernameSuccessScreen: { username: string };
    ProEditUsernameScreen: { username?: string } | undefined;
    ProMyAccountScreen: undefined;
    ProProfileScreen: undefined;
    ProHomeScreen: { tab?: string } | undefined;
  }
}

export const routes = {
  ProMainScreen: { in: 'ProStack', options: { headerShown: false } },
  ProChangeUsernameSuccessScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./account/ProChangeUsernameSuccessScreen')),
    options: { headerShown: false },
  },
  ProEditUsernameScreen: { in: 'ProStack', screen: lazy(() => import('./account/ProEditUsernameScreen')) },
  ProMyAccountScreen: {
    in: 'ProStack',
    privacy: 'personal',
    screen: lazy(() => import('./account/ProMyAccountScreen')),
  },
  ProProfileScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./profile/ProProfileScreen')),
    options: { headerRight: () => createElement(ProProfileScreenRightHeaderIcon) },
  },
  ProHomeScreen: { in: 'ProMainScreen', screen: lazy(() => import('./ProHomeScreen')) },
} satisfies Routes;
