import type { Routes } from 'packages/navigation/routes';
import { createElement } from 'react';
import { ProProfileScreenRightHeaderIcon } from './ProProfileScreenRightHeaderIcon';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    ProMainScreen: object | undefined;
    ProChangeUsernameSuccessScreen: object | undefined;
    ProEditUsernameScreen: object | undefined;
    ProEditWatchlistScreen: object | undefined;
    ProMarketSearchScreen: object | undefined;
    ProMyAccountScreen: object | undefined;
    ProProfileScreen: object | undefined;
    ProHomeScreen: object | undefined;
    ProMarketScreen: object | undefined;
  }
}

export const routes = {
  ProMainScreen: { in: 'ProStack', options: { headerShown: false } },
  ProChangeUsernameSuccessScreen: { in: 'ProStack' },
  ProEditUsernameScreen: { in: 'ProStack' },
  ProEditWatchlistScreen: { in: 'ProStack' },
  ProMarketSearchScreen: { in: 'ProStack' },
  ProMyAccountScreen: { in: 'ProStack' },
  ProProfileScreen: {
    in: 'ProStack',
    options: { headerRight: () => createElement(ProProfileScreenRightHeaderIcon) },
  },
  ProHomeScreen: { in: 'ProMainScreen' },
  ProMarketScreen: { in: 'ProMainScreen' },
} satisfies Routes;
