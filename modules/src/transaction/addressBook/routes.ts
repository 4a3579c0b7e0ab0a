/*
 * Registers the address book's screens with the navigator, along with the parameters that each one
 * takes. The type declaration and the `routes` object use the same names, and both have to change
 * together when a screen is added or renamed. All screens sit in the main stack, load when first
 * needed and, apart from the token chooser, are marked as personal.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import type { AddressBookContact } from 'modules/transaction/send/recipient/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    AddressBookChooseTokenScreen: undefined;
    AddressBookContactDetailScreen: { contact: AddressBookContact };
    /**
     * The coin is required exactly when the contact is a blockchain one. Code has to check `type`
     * before it can read `wallet`.
     */
    AddressBookCreateContactScreen:
      | { type: 'dovra_contact' }
      | { type: 'blockchain_contact'; wallet: SupportedCurrency };
    /**
     * A string in spite of its name: the text 'false' would count as true in a plain condition.
     */
    AddressBookEditContactScreen: { contact: AddressBookContact; isDovraUser?: string };
    AddressBookScreen: undefined;
    AddressBookWeb3DetailScreen: undefined;
    QRCodeScannerScreen: { onScanned?: (text: string) => void } | undefined;
  }
}

/**
 * `satisfies` checks the entries against `Routes` but keeps their exact types.
 */
export const routes = {
  AddressBookChooseTokenScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./AddressBookChooseTokenScreen')),
  },
  AddressBookContactDetailScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./detail/AddressBookContactDetailScreen')),
    privacy: 'personal',
  },
  AddressBookCreateContactScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./create/AddressBookCreateContactScreen')),
    privacy: 'personal',
  },
  AddressBookEditContactScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./detail/AddressBookEditContactScreen')),
    privacy: 'personal',
  },
  AddressBookScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./AddressBookScreen')),
    privacy: 'personal',
  },
  AddressBookWeb3DetailScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./detail/AddressBookWeb3DetailScreen')),
    privacy: 'personal',
  },
  QRCodeScannerScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./scanner/QRCodeScannerScreen')),
    options: { headerShown: false },
    privacy: 'personal',
  },
} satisfies Routes;
