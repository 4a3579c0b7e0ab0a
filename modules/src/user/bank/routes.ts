/*
 * Declares the screens for the customer's accounts: the type part gives each route its parameters,
 * and the table says where it sits and how its code is loaded, through a dynamic import.
 */
import { lazy } from 'packages/navigation/lazy';
import type { RouteName, Routes } from 'packages/navigation/routes';
import type { Bank } from './api';

/** Where the customer goes once the account is saved; to the list of accounts if nothing is said. */
export type WayBack = { goBackScreenKey?: RouteName; goBackScreenParams?: object };

/**
 * Merges into that module's interface, so code typed by it knows these names and parameters too.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    AddUserBankConfirmationScreen: { bank: Bank } & WayBack;
    AddUserBankScreen: WayBack | undefined;
    UserBankScreen: undefined;
  }
}

export const routes = {
  AddUserBankConfirmationScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./add/AddUserBankConfirmationScreen')),
    privacy: 'personal',
  },
  AddUserBankScreen: { in: 'MainStack', screen: lazy(() => import('./add/AddUserBankScreen')), privacy: 'personal' },
  UserBankScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./UserBankScreen')),
    privacy: 'personal',
  },
} satisfies Routes;
