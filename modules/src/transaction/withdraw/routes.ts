/*
 * Declares the withdrawal screens under the names they are opened by: first the parameters each
 * one takes, then how each one is registered.
 */
import type { Payout } from 'modules/user/bank/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

/** Whose money it is: the retail wallet's, if nothing is said. */
export type Flow = 'retail' | 'pro';

/**
 * Adds to the interface that packages/navigation/routes declares, so that these names and
 * parameters are known to whatever is typed by RouteParams.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    WithdrawAmountScreen: { flow?: Flow; withdrawType: Payout['type']; withdrawData: Payout };
    WithdrawConfirmationScreen: { flow?: Flow; amount: string; userBank: Payout };
    /**
     * The undefined lets the screen be opened with no parameters at all, so it has to cope without
     * them.
     */
    WithdrawScreenV2: { flow?: Flow } | undefined;
    WithdrawSuccessScreen: { flow?: Flow; transactionId?: string } | undefined;
  }
}

/**
 * Each import() sits inside a function, so reading this table doesn't load the screens yet.
 */
export const routes = {
  WithdrawAmountScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./WithdrawAmountScreen')),
    privacy: 'personal',
  },
  WithdrawConfirmationScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./WithdrawConfirmationScreen')),
    privacy: 'personal',
  },
  WithdrawScreenV2: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./WithdrawScreenV2')),
    privacy: 'personal',
  },
  WithdrawSuccessScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./WithdrawSuccessScreen')),
    options: { headerShown: false },
  },
} satisfies Routes;
