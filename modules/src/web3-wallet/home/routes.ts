import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    W3WHomeTabScreen: object | undefined;
    W3WTokensTabScreen: object | undefined;
    W3WAddCustomTokenScreen: object | undefined;
    W3WManageTokenScreen: object | undefined;
    W3WNFTCollectionScreen: object | undefined;
    W3WNFTDetailScreen: object | undefined;
    W3WNFTSearchScreen: object | undefined;
    W3WScreenerSearchScreen: object | undefined;
    W3WScreenerWatchlistEditScreen: object | undefined;
    W3WTokenDetailScreen: object | undefined;
    W3WTokenSearchScreen: object | undefined;
    W3WTokensScreen: object | undefined;
  }
}

export const routes = {
  W3WHomeTabScreen: { in: 'W3WMainScreen' },
  W3WTokensTabScreen: { in: 'W3WMainScreen' },
  W3WAddCustomTokenScreen: { in: 'W3WStack' },
  W3WManageTokenScreen: { in: 'W3WStack' },
  W3WNFTCollectionScreen: { in: 'W3WStack' },
  W3WNFTDetailScreen: { in: 'W3WStack' },
  W3WNFTSearchScreen: { in: 'W3WStack' },
  W3WScreenerSearchScreen: { in: 'W3WStack' },
  W3WScreenerWatchlistEditScreen: { in: 'W3WStack' },
  W3WTokenDetailScreen: { in: 'W3WStack' },
  W3WTokenSearchScreen: { in: 'W3WStack' },
  W3WTokensScreen: { in: 'W3WStack' },
} satisfies Routes;
