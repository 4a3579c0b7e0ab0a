/*
 * Registers the two Pro screens for receiving and the parameters they take; each is loaded through
 * a lazy import.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

/**
 * Merges into the app's shared `RouteParams`, so its keys should match those of `routes` below.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    ProReceiveAssetSelectionScreen: { symbol?: string } | undefined;
    ProReceiveDetailScreen: { symbol: string; network?: string; isDovraUsername?: boolean };
  }
}

export const routes = {
  ProReceiveAssetSelectionScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./receive/ProReceiveAssetSelectionScreen')),
  },
  ProReceiveDetailScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./receive/ProReceiveDetailScreen')),
    privacy: 'personal',
  },
} satisfies Routes;
