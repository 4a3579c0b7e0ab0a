import type { Routes } from 'packages/navigation/routes';
import { createElement } from 'react';
import { TransactionHistoryRightHeaderPlaceholder } from './TransactionHistoryRightHeaderPlaceholder';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    TransactionDetailScreen: object | undefined;
    TransactionHistoryFilterScreen: object | undefined;
    TransactionHistoryScreen: object | undefined;
    TaxReportScreen: object | undefined;
  }
}

export const routes = {
  TransactionDetailScreen: { in: 'MainStack' },
  TransactionHistoryFilterScreen: { in: 'MainStack' },
  TransactionHistoryScreen: {
    in: 'MainStack',
    options: { headerRight: () => createElement(TransactionHistoryRightHeaderPlaceholder) },
  },
  TaxReportScreen: { in: 'MainStack' },
} satisfies Routes;
