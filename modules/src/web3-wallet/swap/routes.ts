import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    W3WSwapTabScreen: object | undefined;
    W3WSwapBackableScreen: object | undefined;
    W3WSwapConfirmationScreen: object | undefined;
    W3WSwapScreen: object | undefined;
    W3WSwapTokenSearchScreen: object | undefined;
    W3WManageApprovalScreen: object | undefined;
  }
}

export const routes = {
  W3WSwapTabScreen: { in: 'W3WMainScreen' },
  W3WSwapBackableScreen: { in: 'W3WStack' },
  W3WSwapConfirmationScreen: { in: 'W3WStack' },
  W3WSwapScreen: { in: 'W3WStack' },
  W3WSwapTokenSearchScreen: { in: 'W3WStack' },
  W3WManageApprovalScreen: { in: 'W3WStack' },
} satisfies Routes;
