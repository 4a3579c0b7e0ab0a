import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    HomeScreen: object | undefined;
    ExploreScreen: object | undefined;
    ArticleListDetailScreen: object | undefined;
    CryptoEventDetailScreen: object | undefined;
    InboxScreen: object | undefined;
    ProInboxScreen: object | undefined;
  }
}

export const routes = {
  HomeScreen: { in: 'MainScreen' },
  ExploreScreen: { in: 'MainScreen' },
  ArticleListDetailScreen: { in: 'MainStack' },
  CryptoEventDetailScreen: { in: 'MainStack' },
  InboxScreen: { in: 'MainStack' },
  ProInboxScreen: { in: 'ProStack' },
} satisfies Routes;
