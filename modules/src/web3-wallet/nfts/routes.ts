/*
 * Registers three NFT screens of the wallet's stack: the first part types the params that each
 * takes, the second says how each is loaded and shown.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

/**
 * Merges into the interface of the navigation package and replaces nothing there. A screen's name
 * must be the same here and in the table below.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    /** Without `isShown` nobody knows yet whether the customer hides the collection. */
    W3WNFTCollectionScreen: { id: string; isShown?: boolean };
    W3WNFTDetailScreen: { collectionId: string; tokenId: string; isShown?: boolean };
    /** With `isSend` a press leads on to the recipient. */
    W3WNFTSearchScreen: { isSend?: boolean } | undefined;
  }
}

/**
 * Each import sits in a function, so reading this table loads no screen. `satisfies` checks the
 * entries, yet the export keeps its exact keys.
 */
export const routes = {
  W3WNFTCollectionScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./collection/W3WNFTCollectionScreen')),
    privacy: 'personal',
    options: { headerShown: false },
  },
  W3WNFTDetailScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./detail/W3WNFTDetailScreen')),
    privacy: 'personal',
  },
  W3WNFTSearchScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./search/W3WNFTSearchScreen')),
    privacy: 'personal',
    options: { headerShown: false },
  },
} satisfies Routes;
