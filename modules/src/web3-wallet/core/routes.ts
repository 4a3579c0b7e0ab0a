/*
 * Adds the wallet's one screen to the app's navigation: declaration merging puts its params into
 * the shared `RouteParams`, and `satisfies` checks the entry without widening its literal types.
 */
import type { Routes, ScreenOf } from 'packages/navigation/routes';

type W3WTab = 'W3WHomeTabScreen' | 'W3WTokensTabScreen' | 'W3WSwapTabScreen' | 'W3WBrowserTabScreen';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    W3WMainScreen: { wc?: string; uri?: string } | ScreenOf<W3WTab> | undefined;
  }
}

export const routes = {
  W3WMainScreen: {
    in: 'W3WStack',
    privacy: 'secret',
    // The pages of the browser's tab go on below others.
    options: { headerShown: false, animation: 'fade', gestureEnabled: false, freezeOnBlur: false },
  },
} satisfies Routes;
