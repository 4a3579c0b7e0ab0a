/*
 * Declares the web3 wallet's screens for receiving, sending, topping up and looking at the
 * history, once as types and once as values. The types extend the shared RouteParams, so that
 * opening one of these screens is checked against the parameters it expects. The table below holds
 * the stack, the screen and the options for the same names. A screen that is added, renamed or
 * removed has to change in both places.
 */
import type { W3WNft, W3WToken } from 'modules/web3-wallet/core/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';
import {
  K_TRACKING_DOVRA_PAGE_VIEW_WEB3_HISTORY_SCREEN,
  K_TRACKING_DOVRA_WEB3_PAGE_VIEW_RECEIVE_NFT,
  K_TRACKING_DOVRA_WEB3_PAGE_VIEW_RECEIVE_TOKEN,
} from 'packages/tracking/startEvents';

type Destination = { address: string; name?: string; memo?: string };
/**
 * The amount travels as text, because a JavaScript number can't hold every digit of a token with
 * many decimals: 0.123456789012345678 would lose its last places.
 */
type TokenToSend = {
  type: 'token';
  token: W3WToken;
  destination: Destination;
  amount: string;
  isSendAll?: boolean;
  /** Which of the customer's own wallets at the exchange receives it. */
  toDovraWallet?: string;
};
/**
 * The literal type is what tells this from TokenToSend in the parameters of the summary.
 */
type NftToSend = { type: 'nft'; nftDetail: W3WNft; destination: Destination; amount: string };

type SentToken = {
  amount: string;
  transactionID: string;
  /** Where the customer came from, and goes back to. */
  entryScreen: 'W3WTokenDetailScreen' | 'W3WMainScreen';
  token: W3WToken;
};
/** The web3 wallet was topped up from the retail wallet. */
type ToppedUp = { amount: string; symbol: string };

/**
 * Interfaces merge by declaration, so this adds to the one in the navigation package without a
 * change there. It exists for the compiler only and does nothing at run time.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    /**
     * A function can't be serialised, so onScanned wouldn't outlast a navigation state that is
     * stored and restored.
     */
    W3WQRCodeScannerScreen: { onScanned?: (text: string) => void } | undefined;
    W3WReceiveAddressScreen: { tokenId: W3WToken['id']; token?: W3WToken; hideRetailTopUp?: boolean };
    W3WReceiveScreen: undefined;
    W3WReceiveNFTScreen: { blockchainChainType: string; blockchainName?: string };
    /**
     * Has no type field: useChooseRecipient asks for the key token, so an object with both keys
     * would count as a token.
     */
    W3WSelectRecipientScreen: { token: W3WToken } | { nft: W3WNft };
    /**
     * Takes the token by its id, whereas the summary gets the whole token.
     */
    W3WSendAmountScreen: { destination: Destination; tokenId: W3WToken['id']; toDovraWallet?: string };
    W3WSendNFTSuccessScreen: { amount: string; transactionID: string; nft: W3WNft };
    W3WSendScreen: undefined;
    /**
     * These two share only the amount, so a reader tells them apart by a key that just one has,
     * such as transactionID or symbol.
     */
    W3WSendSuccessScreen: SentToken | ToppedUp;
    W3WSendSummaryScreen: TokenToSend | NftToSend;
    W3WTokenActivityScreen: { token: W3WToken };
    W3WTopupScreen: undefined;
    /**
     * Can be opened without any parameters, so its reader must cope with undefined.
     */
    W3WTransactionDetailScreen: { transactionID?: number | string; transactionType?: string } | undefined;
    W3WTransactionHistoryScreen: undefined;
  }
}

/**
 * With satisfies the table is checked against Routes but keeps its own narrower type, which an
 * annotation would widen. Each screen is imported by a function handed to lazy, which keeps the
 * screens out of the static imports.
 */
export const routes = {
  W3WQRCodeScannerScreen: {
    in: 'W3WStack',
    screen: lazy(() => import('./recipient/W3WQRCodeScannerScreen')),
    privacy: 'secret',
    options: { headerShown: false },
  },
  W3WReceiveAddressScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./receive/W3WReceiveAddressScreen')),
    privacy: 'personal',
    trackEvent: K_TRACKING_DOVRA_WEB3_PAGE_VIEW_RECEIVE_TOKEN,
    isWithPathAndParams: false,
    options: { headerShown: false },
  },
  W3WReceiveScreen: { in: 'W3WStack', isForWallet: true, screen: lazy(() => import('./receive/W3WReceiveScreen')) },
  W3WReceiveNFTScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./receive/W3WReceiveNFTScreen')),
    privacy: 'personal',
    trackEvent: K_TRACKING_DOVRA_WEB3_PAGE_VIEW_RECEIVE_NFT,
    isWithPathAndParams: false,
    options: { headerShown: false },
  },
  W3WSelectRecipientScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./recipient/W3WSelectRecipientScreen')),
    privacy: 'personal',
  },
  W3WSendAmountScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./amount/W3WSendAmountScreen')),
    privacy: 'personal',
  },
  W3WSendNFTSuccessScreen: {
    in: 'W3WStack',
    privacy: 'personal',
    options: { headerShown: false },
    screen: lazy(() => import('./send/success/W3WSendNFTSuccessScreen')),
  },
  W3WSendScreen: { in: 'W3WStack', isForWallet: true, screen: lazy(() => import('./start/W3WSendScreen')) },
  W3WSendSuccessScreen: {
    in: 'W3WStack',
    privacy: 'personal',
    options: { headerShown: false },
    screen: lazy(() => import('./send/success/W3WSendSuccessScreen')),
  },
  W3WSendSummaryScreen: {
    in: 'W3WStack',
    isForWallet: true,
    privacy: 'personal',
    screen: lazy(() => import('./send/W3WSendSummaryScreen')),
  },
  W3WTokenActivityScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./history/W3WTokenActivityScreen')),
    privacy: 'personal',
  },
  W3WTopupScreen: { in: 'W3WStack', isForWallet: true, screen: lazy(() => import('./topup/W3WTopupScreen')) },
  W3WTransactionDetailScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./history/W3WTransactionDetailScreen')),
    privacy: 'personal',
  },
  W3WTransactionHistoryScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./history/W3WTransactionHistoryScreen')),
    privacy: 'personal',
    trackEvent: K_TRACKING_DOVRA_PAGE_VIEW_WEB3_HISTORY_SCREEN,
    isWithPathAndParams: false,
  },
} satisfies Routes;
