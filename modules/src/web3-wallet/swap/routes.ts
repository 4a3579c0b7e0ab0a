/*
 * Names the pages for swapping tokens and ties each to its parameters and its screen. The types
 * are merged into the navigation's RouteParams, while the routes object gives the same names their
 * stack and a screen that is loaded lazily. A new page needs an entry in both.
 */
import type { W3WBlockchain, W3WToken } from 'modules/web3-wallet/core/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';
import type { W3WSwapToken } from './tokens/swapTokens';

/**
 * Links fill this in too, so the types are no guarantee at run time: useSwapForm drops whatever
 * isn't non-empty text, and ignores the contracts where blockchainId is missing.
 */
export type SwapStart = {
  blockchainId?: string;
  inTokenContractAddress?: string;
  outTokenContractAddress?: string;
  funnelSource?: string;
};
/** Amounts are decimal text, the slippage is in percent. */
type SwapToConfirm = {
  blockchain: W3WBlockchain;
  inTokenToken: W3WToken;
  inTokenAmount: string;
  outTokenToken: W3WToken;
  outTokenAmount: string;
  slippage: string;
  isManualSlippage?: boolean;
  funnelSource?: string;
};

declare module 'packages/navigation/routes' {
  interface RouteParams {
    W3WSwapTabScreen: SwapStart | undefined;
    W3WSwapBackableScreen: SwapStart | undefined;
    W3WSwapConfirmationScreen: SwapToConfirm;
    W3WSwapTokenSearchScreen: {
      blockchain: W3WBlockchain;
      type: 'in' | 'out';
      /**
       * Being a function, it can come only from code in the app.
       */
      onSelected?: (token: W3WSwapToken) => void;
    };
    W3WManageApprovalScreen: undefined;
  }
}

/**
 * "satisfies" checks the entries yet keeps their exact names in the type.
 */
export const routes = {
  W3WSwapTabScreen: { in: 'W3WMainScreen', screen: lazy(() => import('./form/W3WSwapScreen')), privacy: 'personal' },
  W3WSwapBackableScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./form/W3WSwapBackableScreen')),
    privacy: 'personal',
  },
  W3WSwapConfirmationScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./confirmation/W3WSwapConfirmationScreen')),
    privacy: 'personal',
  },
  W3WSwapTokenSearchScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./tokens/W3WSwapTokenSearchScreen')),
    privacy: 'personal',
  },
  W3WManageApprovalScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./approvals/W3WManageApprovalScreen')),
  },
} satisfies Routes;
