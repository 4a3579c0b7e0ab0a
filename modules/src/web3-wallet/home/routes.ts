/*
 * Registers the wallet's home and the story page with the navigation, both loaded only when they
 * are first shown.
 */
import type { W3WStory } from 'modules/web3-wallet/core/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

/**
 * Merged into the app's own `RouteParams`, so that `navigate` calls are checked against these
 * shapes.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    /** The tab to open: 0 for the tokens, 1 for the NFTs. */
    W3WHomeTabScreen: { index?: number } | undefined;
    /**
     * `isOpened` tells whether the story had been seen before it was opened.
     */
    W3WOnboardingStories: { stories: W3WStory; isOpened: boolean };
  }
}

export const routes = {
  W3WHomeTabScreen: { in: 'W3WMainScreen', screen: lazy(() => import('./W3WHomeScreen')) },
  W3WOnboardingStories: {
    in: 'W3WStack',
    screen: lazy(() => import('./stories/W3WOnboardingStories')),
    options: { headerShown: false, animation: 'slide_from_right' },
  },
} satisfies Routes;
