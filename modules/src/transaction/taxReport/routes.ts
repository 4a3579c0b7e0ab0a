/*
 * Registers the tax report screen in the main stack for customers, with its code imported lazily
 * on demand.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    TaxReportScreen: undefined;
  }
}

export const routes = {
  TaxReportScreen: { in: 'MainStack', isForCustomers: true, screen: lazy(() => import('./TaxReportScreen')) },
} satisfies Routes;
