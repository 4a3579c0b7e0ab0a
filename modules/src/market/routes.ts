/*
 * Describes the market's screens twice: for the type checker, as the parameters that each route
 * takes, and for the navigation, as a table that says which navigator a route sits in and how its
 * component is loaded. Components are given as functions with a dynamic import, so this module has
 * no static import of a screen. A new screen needs an entry in both places.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes, ScreenOf } from 'packages/navigation/routes';

type MarketKind = 'SPOT' | 'FUTURES';
type PriceAlertRoute =
  'PriceAlertScreen' | 'PriceAlertOnboardingScreen' | 'CreatePriceAlertScreen' | 'PriceAlertTokenSelectionScreen';

/**
 * Adds to the RouteParams interface by declaration merging, which works only with the exact name
 * of the module. A type that ends in `| undefined` lets the route be opened without parameters; a
 * coin's page and a category's page can't do without theirs.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    MarketScreen: { initialTab?: MarketKind } | undefined;
    EditMarketWatchlistScreen: { initialTab?: MarketKind } | undefined;
    MarketAssetCategoryDetailScreen: { categoryId: number | string };
    MarketAssetCategoryScreen: undefined;
    MarketDetailScreen: { currencyGroup: string; tabRoute?: 'general' | 'order' | 'news'; source?: string };
    MarketSearchScreen: { currentCurrencyGroup?: string } | undefined;
    /**
     * A screen inside the stack can be named here only if it is listed in PriceAlertRoute.
     */
    PriceAlertStack: { currencyGroup?: string; name?: string } | ScreenOf<PriceAlertRoute> | undefined;
    DebugPriceAlertScreen: undefined;
    PriceAlertScreen: { currencyGroup?: string; name?: string } | undefined;
    PriceAlertOnboardingScreen: undefined;
    CreatePriceAlertScreen: { currencyGroup?: string } | undefined;
    /** The callback doesn't outlive a reload. */
    PriceAlertTokenSelectionScreen: { onSelect?: (currencyGroup: string) => void } | undefined;
  }
}

/**
 * `satisfies` checks the table against Routes but keeps the literal type of each entry.
 * PriceAlertStack has no component of its own: it is the parent that the four alert screens name
 * in `in`.
 */
export const routes = {
  MarketScreen: { in: 'MainScreen', screen: lazy(() => import('./tab/MarketScreen')) },
  EditMarketWatchlistScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./watchlist/EditMarketWatchlistScreen')),
  },
  MarketAssetCategoryDetailScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./categories/MarketAssetCategoryDetailScreen')),
  },
  MarketAssetCategoryScreen: { in: 'MainStack', screen: lazy(() => import('./categories/MarketAssetCategoryScreen')) },
  MarketDetailScreen: { in: 'MainStack', screen: lazy(() => import('./coin/MarketDetailScreen')) },
  MarketSearchScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./search/MarketSearchScreen')),
    options: { headerShown: false },
  },
  PriceAlertStack: { in: 'MainStack' },
  DebugPriceAlertScreen: { in: 'MainStack', screen: lazy(() => import('./priceAlert/DebugPriceAlertScreen')) },
  PriceAlertScreen: {
    in: 'PriceAlertStack',
    screen: lazy(() => import('./priceAlert/PriceAlertScreen')),
  },
  PriceAlertOnboardingScreen: {
    in: 'PriceAlertStack',
    screen: lazy(() => import('./priceAlert/PriceAlertOnboardingScreen')),
  },
  CreatePriceAlertScreen: {
    in: 'PriceAlertStack',
    screen: lazy(() => import('./priceAlert/CreatePriceAlertScreen')),
  },
  PriceAlertTokenSelectionScreen: {
    in: 'PriceAlertStack',
    screen: lazy(() => import('./priceAlert/PriceAlertTokenSelectionScreen')),
  },
} satisfies Routes;
