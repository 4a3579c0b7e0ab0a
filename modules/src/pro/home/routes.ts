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
  ProChangeUsernameSuccessScreen: { in: 'ProStack' },
  ProEditUsernameScreen: { in: 'ProStack' },
  ProMyAccountScreen: { in: 'ProStack' },
  ProProfileScreen: {
    in: 'ProStack',
    options: { headerRight: () => createElement(ProProfileScreenRightHeaderIcon) },
  },
  ProHomeScreen: { in: 'ProMainScreen' },
} satisfies Routes;
