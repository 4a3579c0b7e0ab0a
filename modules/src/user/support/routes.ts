/*
 * Registers the support chat screen in the main stack, loaded on demand, and adds its optional
 * `flow` parameter to the shared route types.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    ChatSupportScreen: { flow?: string } | undefined;
  }
}

export const routes = {
  ChatSupportScreen: {
    in: 'MainStack',
    isOpenInMaintenance: true,
    screen: lazy(() => import('./ChatSupportScreen')),
    options: { headerShown: false },
  },
} satisfies Routes;
