import type { W3WFunnelSource, W3WScreenerToken, W3WToken } from 'modules/web3-wallet/core/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    /** `openToken` of the core opens it. The ids stand in its address, which a reload and a shared link come back to. */
    W3WTokenDetailScreen: {
      blockchainId: string;
      tokenId: string;
      /** What the list knows of the token, to be shown while the rest is on its way. */
      token?: W3WToken | W3WScreenerToken;
      funnelSource?: W3WFunnelSource;
    };
  }
}

export const routes = {
  // The token comes with what the customer has of it.
  W3WTokenDetailScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./W3WTokenDetailScreen')),
    privacy: 'personal',
  },
} satisfies Routes;
