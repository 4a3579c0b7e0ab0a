import type { W3WBlockchain, W3WToken } from 'modules/web3-wallet/core/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

type OnboardingStory = {
  id: number;
  order: number;
  title: string;
  icon: { id: number; name: string; url: string };
  contents: { url: string }[];
};
type CustomToken = { initialNetwork?: W3WBlockchain | null; keyword?: string; onSuccess?: (text: string) => void };
/** Links name a token by its ids, our own lists hand it over. */
type TokenToShow = { funnelSource?: string } & ({ token: W3WToken } | { blockchainId: string; tokenId: string });

declare module 'packages/navigation/routes' {
  interface RouteParams {
    W3WHomeTabScreen: { index?: number } | undefined;
    W3WTokensTabScreen: { tab?: string } | undefined;
    W3WAddCustomTokenScreen: CustomToken | undefined;
    W3WManageTokenScreen: undefined;
    W3WOnboardingStories: { stories: OnboardingStory; isOpened: boolean };
    W3WNFTCollectionScreen: { id: string; isShown?: boolean };
    W3WNFTDetailScreen: { collectionId: string; tokenId: string; isShown?: boolean };
    W3WNFTSearchScreen: { isSend?: boolean } | undefined;
    W3WScreenerSearchScreen: { initialBlockchain?: Pick<W3WBlockchain, 'id' | 'name' | 'image_url'> } | undefined;
    W3WScreenerWatchlistEditScreen: { data?: W3WToken[] } | undefined;
    W3WTokenDetailScreen: TokenToShow;
    W3WTokenSearchScreen: { network: W3WBlockchain };
  }
}

export const routes = {
  W3WHomeTabScreen: { in: 'W3WMainScreen', screen: lazy(() => import('./W3WHomeScreen')) },
  W3WTokensTabScreen: { in: 'W3WMainScreen' },
  W3WAddCustomTokenScreen: { in: 'W3WStack' },
  W3WManageTokenScreen: { in: 'W3WStack' },
  W3WOnboardingStories: { in: 'W3WStack' },
  W3WNFTCollectionScreen: { in: 'W3WStack' },
  W3WNFTDetailScreen: { in: 'W3WStack' },
  W3WNFTSearchScreen: { in: 'W3WStack' },
  W3WScreenerSearchScreen: { in: 'W3WStack' },
  W3WScreenerWatchlistEditScreen: { in: 'W3WStack' },
  W3WTokenDetailScreen: { in: 'W3WStack' },
  W3WTokenSearchScreen: { in: 'W3WStack' },
} satisfies Routes;
