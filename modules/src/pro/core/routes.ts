/*
 * Declares the two log screens of the Pro stack: their params are merged into the app-wide
 * `RouteParams`, and their code is imported lazily.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    WebsocketLoggerDetailScreen: {
      baseUrl: string;
      channel: string;
      /**
       * Typed as unknown, so the screen has to check its shape before reading from it.
       */
      data: unknown;
      formattedTime: string;
      source: 'PRO' | 'PERPS';
    };
    WebsocketLoggerScreen: undefined;
  }
}

export const routes = {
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
