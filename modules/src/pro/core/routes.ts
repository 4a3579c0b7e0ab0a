import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

/** The parts of a link into the Pro area, and what it may carry. */
export type ProLink = {
  feature?: string;
  subFeature?: string;
  subFeatureDetail?: string;
  skipSplash?: string;
  symbol?: string;
  side?: string;
  type?: string;
  source?: string;
  dest?: string;
  fromWidget?: string;
};

declare module 'packages/navigation/routes' {
  interface RouteParams {
    ProSplashScreen: ProLink | undefined;
    WebsocketLoggerDetailScreen: {
      baseUrl: string;
      channel: string;
      data: unknown;
      formattedTime: string;
      source: 'PRO' | 'PERPS';
    };
    WebsocketLoggerScreen: undefined;
  }
}

export const routes = {
  ProSplashScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./entry/ProSplashScreen')),
    options: { headerShown: false },
  },
  WebsocketLoggerDetailScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./log/WebsocketLoggerDetailScreen')),
    privacy: 'secret',
  },
  WebsocketLoggerScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./log/WebsocketLoggerScreen')),
    privacy: 'secret',
  },
} satisfies Routes;
