/*
 * Registers the earn screens with the navigation: which stack each is in, how its code is loaded,
 * and the event for its page view where it has one. The parameters of the same screens are
 * declared alongside, so that a push such as the one from EarnWalletScreen to
 * EarnWalletDetailScreenV2 can be checked against them. The two lists are tied by the screen
 * names, so a new or renamed screen has to be changed in both, and in the calls that open it.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';
import {
  K_TRACKING_DOVRA_PAGE_VIEW_EARN_IN_OUT_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_EARN_INTEREST_TABLE_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_EARN_MAIN_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_EARN_TRANSACTION_DETAIL_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_EARN_WALLET_DETAIL_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_EARN_WALLET_TOPUP_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_EARN_WALLET_WITHDRAW_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_EARN_WALLET_WITHDRW_SUCCESS_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_LOCKED_EARN_DETAIL_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_LOCKED_EARN_TOPUP_CONFIRMATION_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_LOCKED_EARN_TOPUP_SCREEN,
} from 'packages/tracking/startEvents';
import type { EarnProductType, EarnTransaction } from './api';

/**
 * What the detail screen of an asset can be opened with. Only the asset is required; the rest
 * chooses what is shown first or where going back leads.
 */
type EarnAsset = {
  currencyGroup: string;
  /** "locked_earn" opens the locked tab, anything else the flexible one. */
  initialTab?: string;
  /**
   * A whole product type, such as "locked_earn_30", not a number of days.
   */
  preferredTenor?: EarnProductType;
  /** Opened from the offer that follows a purchase: going back then leads to the asset's wallet. */
  isCrossSell?: boolean;
};

/**
 * Adds to the interface of the navigation package by declaration merging. The module path must be
 * the one that package is imported by, or the entries would not reach its RouteParams.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    /**
     * Plain undefined means that the screen takes no parameters.
     */
    EarnBonusRateDetailScreenV2: undefined;
    /**
     * With "| undefined" the parameters as a whole may be left out, so the screen has to cope with
     * having no asset and no type.
     */
    EarnInOutScreen: { currencyGroup?: string; type?: string } | undefined;
    EarnInterestDistributionScreen: { currencyGroup?: string } | undefined;
    EarnLockedDetailScreen: { transactionId: string };
    EarnProductScreen: { tabRoute?: string } | undefined;
    /**
     * Asset and id are required even when the transaction itself is passed along, so the screen
     * can't count on having the object.
     */
    EarnTransactionDetailScreen: {
      currencyGroup: string;
      earnTransactionId: string;
      earnTransaction?: EarnTransaction;
    };
    EarnWalletDetailScreenV2: EarnAsset;
    /**
     * The amount travels as text, which keeps the digits as they were entered and avoids the
     * rounding of a floating-point number. The period is a number here, unlike preferredTenor,
     * which is a product type.
     */
    EarnWalletLockedTopupConfirmationScreen: { amount: string; currencyGroup: string; period: number };
    EarnWalletLockedTopupScreen: { currencyGroup: string; preferredTenor?: EarnProductType };
    EarnWalletScreen: undefined;
    EarnWalletTopupScreen: { currencyGroup: string };
    /**
     * One success screen serves both kinds of top-up; without isLocked the flag is undefined,
     * which counts as false.
     */
    EarnWalletTopupSuccessScreen: { amount: string; currencyGroup: string; isLocked?: boolean };
    EarnWalletWithdrawScreen: { currencyGroup: string };
    EarnWalletWithdrawSuccessScreen: { amount: string; currencyGroup: string };
  }
}

/**
 * Each screen sits behind an import() inside a function, so its module is asked for only when lazy
 * calls that function. The paths have to stay literal strings, because the bundler resolves them
 * at build time. "satisfies" checks the entries against Routes but keeps their exact type, so the
 * screen names remain known as keys. A trackEvent is optional, and both success screens hide the
 * header.
 */
export const routes = {
  EarnBonusRateDetailScreenV2: {
    in: 'MainStack',
    screen: lazy(() => import('./rates/EarnBonusRateDetailScreenV2')),
    trackEvent: K_TRACKING_DOVRA_PAGE_VIEW_EARN_INTEREST_TABLE_SCREEN,
  },
  EarnInOutScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./history/EarnInOutScreen')),
    trackEvent: K_TRACKING_DOVRA_PAGE_VIEW_EARN_IN_OUT_SCREEN,
  },
  EarnInterestDistributionScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./history/EarnInterestDistributionScreen')),
  },
  EarnLockedDetailScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./locked/EarnLockedDetailScreen')),
    trackEvent: K_TRACKING_DOVRA_PAGE_VIEW_LOCKED_EARN_DETAIL_SCREEN,
  },
  EarnProductScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./landing/EarnProductScreen')),
    trackEvent: K_TRACKING_DOVRA_PAGE_VIEW_EARN_MAIN_SCREEN,
  },
  EarnTransactionDetailScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./history/EarnTransactionDetailScreen')),
    trackEvent: K_TRACKING_DOVRA_PAGE_VIEW_EARN_TRANSACTION_DETAIL_SCREEN,
  },
  EarnWalletDetailScreenV2: {
    in: 'MainStack',
    screen: lazy(() => import('./detail/EarnWalletDetailScreenV2')),
    trackEvent: K_TRACKING_DOVRA_PAGE_VIEW_EARN_WALLET_DETAIL_SCREEN,
  },
  EarnWalletLockedTopupConfirmationScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./lockUp/EarnWalletLockedTopupConfirmationScreen')),
    trackEvent: K_TRACKING_DOVRA_PAGE_VIEW_LOCKED_EARN_TOPUP_CONFIRMATION_SCREEN,
  },
  EarnWalletLockedTopupScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./lockUp/EarnWalletLockedTopupScreen')),
    trackEvent: K_TRACKING_DOVRA_PAGE_VIEW_LOCKED_EARN_TOPUP_SCREEN,
  },
  EarnWalletScreen: { in: 'MainStack', screen: lazy(() => import('./wallet/EarnWalletScreen')) },
  EarnWalletTopupScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./amount/EarnWalletTopupScreen')),
    trackEvent: K_TRACKING_DOVRA_PAGE_VIEW_EARN_WALLET_TOPUP_SCREEN,
  },
  EarnWalletTopupSuccessScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./amount/EarnWalletTopupSuccessScreen')),
    options: { headerShown: false },
  },
  EarnWalletWithdrawScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./amount/EarnWalletWithdrawScreen')),
    trackEvent: K_TRACKING_DOVRA_PAGE_VIEW_EARN_WALLET_WITHDRAW_SCREEN,
  },
  EarnWalletWithdrawSuccessScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./amount/EarnWalletWithdrawSuccessScreen')),
    trackEvent: K_TRACKING_DOVRA_PAGE_VIEW_EARN_WALLET_WITHDRW_SUCCESS_SCREEN,
    options: { headerShown: false },
  },
} satisfies Routes;
