import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    W3WBrowserTabScreen: { link?: string } | undefined;
    W3WBrowserAllTabScreen: undefined;
  }
}

export const routes = {
  // Where customers go is their own business, and links of theirs may let others in.
  W3WBrowserTabScreen: {
    in: 'W3WMainScreen',
    screen: lazy(() => import('./W3WBrowserScreen')),
    privacy: 'personal',
  },
  W3WBrowserAllTabScreen: {
    in: 'W3WStack',
    screen: lazy(() => import('./tabs/W3WBrowserAllTabScreen')),
    privacy: 'personal',
    options: { headerShown: false, gestureEnabled: false, presentation: 'containedTransparentModal' },
  },
} satisfies Routes;
