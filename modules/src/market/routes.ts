import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    MarketScreen: object | undefined;
    EditMarketWatchlistScreen: object | undefined;
    MarketAssetCategoryDetailScreen: object | undefined;
    MarketAssetCategoryScreen: object | undefined;
    MarketDetailScreen: object | undefined;
    MarketSearchScreen: object | undefined;
    PriceAlertStack: object | undefined;
    DebugPriceAlertScreen: object | undefined;
    PriceAlertScreen: object | undefined;
    PriceAlertOnboardingScreen: object | undefined;
    CreatePriceAlertScreen: object | undefined;
    PriceAlertTokenSelectionScreen: object | undefined;
  }
}

export const routes = {
  MarketScreen: { in: 'MainScreen' },
  EditMarketWatchlistScreen: { in: 'MainStack' },
  MarketAssetCategoryDetailScreen: { in: 'MainStack' },
  MarketAssetCategoryScreen: { in: 'MainStack' },
  MarketDetailScreen: { in: 'MainStack' },
  MarketSearchScreen: { in: 'MainStack' },
  PriceAlertStack: { in: 'MainStack' },
  DebugPriceAlertScreen: { in: 'MainStack' },
  PriceAlertScreen: { in: 'PriceAlertStack' },
  PriceAlertOnboardingScreen: { in: 'PriceAlertStack' },
  CreatePriceAlertScreen: { in: 'PriceAlertStack' },
  PriceAlertTokenSelectionScreen: { in: 'PriceAlertStack' },
} satisfies Routes;
