/*
 * Ties the trade screens to the app's navigation. The merged interface gives each route name its
 * params, and the table below gives the same names a parent route and a screen. Screens are handed
 * to lazy as dynamic imports, so this module has no static import of them.
 */
import { K_TRACKING_PAGE_VIEW_TRADE_PRO } from 'modules/pro/core/pageViews/public';
import type { FundsHistoryEntry, TransferHistoryEntry } from 'modules/pro/shared/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes, ScreenOf } from 'packages/navigation/routes';

/**
 * Declaration merging puts these names into one interface with the routes of other modules, so a
 * name repeated elsewhere with another type does not compile.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    ProTradeStack: ScreenOf<'ProTradeScreen'> | undefined;
    /**
     * Plain strings, since a link can carry anything; the screen has to cope with values that name
     * no market, side or type.
     */
    ProTradeScreen: { side?: string; source?: string; symbol?: string; type?: string } | undefined;
    HistoryScreen: { tab?: 'send-receive' | 'transfer' } | undefined;
    OrderHistoryFilterScreen: undefined;
    OrderScreen: undefined;
    /**
     * The id does not suffice here: the market and the time range are required as well.
     */
    ProOrderDetailScreen: { orderId: string; symbol: string; timeStart: number; timeEnd: number };
    /** What the list knows of a movement shows at once; after a reload its id is all that is left. */
    SendReceiveDetailScreen: { deposit_id?: string; withdrawal_id?: string; details?: FundsHistoryEntry };
    SendReceiveFilterScreen: undefined;
    SpotFullscreenChartScreen: { symbol: string };
    TradingHistoryFilterScreen: undefined;
    /**
     * Only the id is sure to be there, so the screen must manage without details.
     */
    TransferDetailScreen: { id: string; details?: TransferHistoryEntry };
    TransferFilterScreen: undefined;
  }
}

/**
 * With satisfies, the table is checked against Routes while each entry keeps its own narrow type.
 */
export const routes = {
  ProTradeStack: { in: 'ProMainScreen', screen: lazy(() => import('./stack/ProTradeStack')) },
  ProTradeScreen: {
    in: 'ProTradeStack',
    screen: lazy(() => import('./stack/ProTradeScreen')),
    trackEvent: K_TRACKING_PAGE_VIEW_TRADE_PRO,
  },
  HistoryScreen: { in: 'ProStack', screen: lazy(() => import('./funds/HistoryScreen')) },
  OrderHistoryFilterScreen: { in: 'ProStack', screen: lazy(() => import('./history/OrderHistoryFilterScreen')) },
  OrderScreen: { in: 'ProStack', screen: lazy(() => import('./history/OrderScreen')) },
  ProOrderDetailScreen: { in: 'ProStack', screen: lazy(() => import('./history/ProOrderDetailScreen')) },
  SendReceiveDetailScreen: {
    in: 'ProStack',
    privacy: 'personal',
    screen: lazy(() => import('./funds/SendReceiveDetailScreen')),
  },
  SendReceiveFilterScreen: { in: 'ProStack', screen: lazy(() => import('./funds/SendReceiveFilterScreen')) },
  SpotFullscreenChartScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./chart/SpotFullscreenChartScreen')),
    options: { headerShown: false },
  },
  TradingHistoryFilterScreen: { in: 'ProStack', screen: lazy(() => import('./history/TradingHistoryFilterScreen')) },
  TransferDetailScreen: { in: 'ProStack', screen: lazy(() => import('./funds/TransferDetailScreen')) },
  TransferFilterScreen: { in: 'ProStack', screen: lazy(() => import('./funds/TransferFilterScreen')) },
} satisfies Routes;
