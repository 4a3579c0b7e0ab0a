/*
 * Registers the history's screens with the navigation and adds their parameters to the shared
 * route types. Each screen's code is imported lazily, through its own import call.
 */
import type { TransactionHistoryFilter, TransactionRecord } from 'modules/records/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';
import { createElement } from 'react';
import { TransactionHistoryRightHeaderPlaceholder } from './TransactionHistoryRightHeaderPlaceholder';

/** What a list knows of it shows at once; after a reload its id is all that is left. */
type TransactionToShow = { transactionId: string; transaction?: TransactionRecord; tradingType?: 'PAY' | 'PAYOUT' };

/**
 * Merges into the RouteParams interface of that module. The names must equal the keys of routes
 * below, as nothing here ties the two together.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    TransactionDetailScreen: TransactionToShow;
    /**
     * Undefined lets both history screens open without a filter; each of them falls back to an
     * empty object.
     */
    TransactionHistoryFilterScreen: TransactionHistoryFilter | undefined;
    TransactionHistoryScreen: TransactionHistoryFilter | undefined;
  }
}

/**
 * Satisfies checks the entries against Routes but keeps their exact keys and values in the type.
 * Only the details are marked isForCustomers, since the history screen has a view for guests.
 */
export const routes = {
  TransactionDetailScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./detail/TransactionDetailScreen')),
    privacy: 'personal',
  },
  TransactionHistoryFilterScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./filter/TransactionHistoryFilterScreen')),
  },
  TransactionHistoryScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./list/TransactionHistoryScreen')),
    options: { headerRight: () => createElement(TransactionHistoryRightHeaderPlaceholder) },
  },
} satisfies Routes;
