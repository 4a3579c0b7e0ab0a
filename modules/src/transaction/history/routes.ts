import type { TransactionHistoryFilter, TransactionRecord } from 'modules/records/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';
import { createElement } from 'react';
import { TransactionHistoryRightHeaderPlaceholder } from './TransactionHistoryRightHeaderPlaceholder';

/** One of the two says which record it is. */
type TransactionToShow = { tradingType?: 'PAY' | 'PAYOUT' } & (
  | { transactionId: string; transaction?: TransactionRecord }
  | { transactionId?: string; transaction: TransactionRecord }
);

declare module 'packages/navigation/routes' {
  interface RouteParams {
    TransactionDetailScreen: TransactionToShow;
    TransactionHistoryFilterScreen: TransactionHistoryFilter | undefined;
    TransactionHistoryScreen: TransactionHistoryFilter | undefined;
  }
}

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
