/*
 * Names the screens of the home, the explore area and the inbox, with the navigator each belongs
 * to and the parameters it takes. The screens are loaded lazily through dynamic imports. The names
 * in the types and in the table have to agree.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

type ArticleList = { feedId?: number | string; tabName?: string; title?: string; tokenName?: string };

/**
 * Adds to the interface of the navigation package by declaration merging, so these names and
 * parameters are known wherever routes are typed.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    HomeScreen: undefined;
    ExploreScreen: { tabIndex?: number | string } | undefined;
    ArticleListDetailScreen: ArticleList | undefined;
    /**
     * The only one here that can't be opened without parameters.
     */
    CryptoEventDetailScreen: { eventId: number | string };
    InboxScreen: undefined;
    ProInboxScreen: undefined;
  }
}

/**
 * The inbox stands in two stacks under two names with the same component. The check with
 * "satisfies" keeps the exact names for whoever reads the table.
 */
export const routes = {
  HomeScreen: { in: 'MainScreen', screen: lazy(() => import('./HomeScreen')) },
  ExploreScreen: { in: 'MainScreen', screen: lazy(() => import('./explore/ExploreScreen')) },
  ArticleListDetailScreen: { in: 'MainStack', screen: lazy(() => import('./explore/news/ArticleListDetailScreen')) },
  CryptoEventDetailScreen: { in: 'MainStack', screen: lazy(() => import('./explore/events/CryptoEventDetailScreen')) },
  InboxScreen: { in: 'MainStack', screen: lazy(() => import('./inbox/InboxScreen')) },
  ProInboxScreen: { in: 'ProStack', screen: lazy(() => import('./inbox/InboxScreen')) },
} satisfies Routes;
