import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    TradingCompetitionWebViewScreen: { campaignId: string; dovraBlogSlug?: string; host?: string };
    WebViewDeeplinkScreen: { link?: string; title?: string } | undefined;
    WebViewScreen: { link?: string; title?: string; ignoreUrlPattern?: boolean; goBack?: () => void } | undefined;
    YoutubePlayerScreen: { videoId: string };
  }
}

export const routes = {
  TradingCompetitionWebViewScreen: {
    in: 'Main',
    screen: lazy(() => import('./tradingCompetition/TradingCompetitionWebViewScreen')),
  },
  WebViewDeeplinkScreen: { in: 'Main', screen: lazy(() => import('./WebViewDeeplinkScreen')) },
  WebViewScreen: { in: 'Main', isOpenInMaintenance: true, screen: lazy(() => import('./WebViewScreen')) },
  YoutubePlayerScreen: {
    in: 'Main',
    screen: lazy(() => import('./YoutubePlayerScreen')),
    options: { headerShown: false, orientation: 'default' },
  },
} satisfies Routes;
