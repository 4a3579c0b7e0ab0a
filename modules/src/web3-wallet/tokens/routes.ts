import type { W3WNetworkChoice } from 'modules/web3-wallet/core/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

type CustomToken = {
  /** None stands for the first one that the wallet knows. */
  initialNetwork?: W3WNetworkChoice;
  /** What was searched for. */
  keyword?: string;
  /** Gets a text by which that search finds the new token. */
  onSuccess?: (text: string) => void;
};

declare module 'packages/navigation/routes' {
  interface RouteParams {
    W3WAddCustomTokenScreen: CustomToken | undefined;
    W3WManageTokenScreen: undefined;
    W3WTokenSearchScreen: { network?: W3WNetworkChoice } | undefined;
  }
}

export const routes = {
  // Somebody may paste the key of another wallet into it.
  W3WAddCustomTokenScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./custom/W3WAddCustomTokenScreen')),
    privacy: 'secret',
  },
  W3WManageTokenScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./manage/W3WManageTokenScreen')),
    privacy: 'personal',
  },
  W3WTokenSearchScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./search/W3WTokenSearchScreen')),
    privacy: 'secret',
    options: { headerShown: false, animation: 'fade' },
  },
} satisfies Routes;
