/*
 * Registers the futures screens with the app's navigation. The declaration gives the type of each
 * screen's parameters, and the `routes` object tells where a screen lives, how it is loaded and
 * which options it has. Both list the same eight names, so a renamed screen has to be changed in
 * both.
 */
import type { PerpsOrder } from 'modules/pro/core/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';
import { K_TRACKING_DOVRA_PAGE_VIEW_PERPS_KYC_INTRO } from 'packages/tracking/startEvents';

type PerpsHistoryTab = 'open-orders' | 'order-history' | 'trade-history' | 'funding-history';

declare module 'packages/navigation/routes' {
  // Merges into the interface of the navigation package. It must stay an interface, since a type
  // alias can't be merged.
  interface RouteParams {
    FuturesScreen: undefined;
    PerpsDemoTradeScreen: undefined;
    PerpsHistoryFilterScreen: { type: 'ORDER' | 'TRADE'; enableOrderStatusFilter?: boolean };
    /**
     * Takes the whole order and not an id, so whoever opens the screen must have the order at
     * hand.
     */
    PerpsHistoryOrderDetailScreen: { data: PerpsOrder };
    /**
     * May be opened without parameters, or with parameters that name no tab.
     */
    PerpsHistoryScreen: { tab?: PerpsHistoryTab } | undefined;
    PerpsKYCIntroScreen: undefined;
    PerpsKYCMainScreen: undefined;
    PerpsKYCResultScreen: { bankStatus: 'approved' | 'pending' | 'rejected'; rejectedReason?: string };
  }
}

/**
 * Each screen is imported inside a function, so its code isn't loaded along with this table.
 * `satisfies` checks the entries against Routes and still keeps their exact names and values in
 * the type.
 */
export const routes = {
  FuturesScreen: { in: 'MainScreen', screen: lazy(() => import('./tab/FuturesExperimentScreen')) },
  PerpsDemoTradeScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./demo/PerpsDemoTradeScreen')),
    options: { headerShown: false },
  },
  PerpsHistoryFilterScreen: { in: 'ProStack', screen: lazy(() => import('./history/PerpsHistoryFilterScreen')) },
  PerpsHistoryOrderDetailScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./history/PerpsHistoryOrderDetailScreen')),
  },
  PerpsHistoryScreen: { in: 'ProStack', screen: lazy(() => import('./history/PerpsHistoryScreen')) },
  // This one and the next two lie above the areas: an address that leads here must not have to enter Pro first.
  PerpsKYCIntroScreen: {
    in: 'Main',
    isForCustomers: true,
    screen: lazy(() => import('./verification/PerpsKYCIntroScreen')),
    trackEvent: K_TRACKING_DOVRA_PAGE_VIEW_PERPS_KYC_INTRO,
  },
  PerpsKYCMainScreen: {
    in: 'Main',
    isForCustomers: true,
    privacy: 'secret',
    screen: lazy(() => import('./verification/PerpsKYCMainScreen')),
  },
  PerpsKYCResultScreen: {
    in: 'Main',
    isForCustomers: true,
    privacy: 'personal',
    screen: lazy(() => import('./verification/PerpsKYCResultScreen')),
    options: { headerShown: false },
  },
} satisfies Routes;
