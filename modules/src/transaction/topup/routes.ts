/*
 * Declares the pages of the deposit flow twice: as types, for the parameters that each takes, and
 * as values, for the stack, the flags and the module to load. The two halves are tied together by
 * the page names, so a page that is added or renamed has to change in both. Each module is behind
 * a dynamic import, which keeps the pages out of the initial evaluation of this table.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';
import type { EWalletPayment } from './eWallet/api';

/** Whose money it is: the retail wallet's, if nothing is said. */
type Flow = 'retail' | 'pro';

/**
 * Merges these names into the shared `RouteParams`, which is how `useCommonProps` and other typed
 * users learn the parameters.
 */
declare module 'packages/navigation/routes' {
  // `| undefined` marks pages that can be opened without parameters; their code has to allow for
  // `route.params` being absent. The others may read it directly, as the QRIS page does.
  interface RouteParams {
    TopupRecentScreen: { flow?: Flow } | undefined;
    TopUpBCAExpiredScreen: { amountFormatted: string; logoUrl?: string };
    /**
     * `amount` is sent to the exchange as this string and later compared with the history.
     * `bankId` selects the costs and the settings.
     */
    TopupDetailQrisScreen: { amount: string; bankId: string };
    TopupDetailScreen: { bankID?: string; logoUrl?: string } | undefined;
    TopupInstructionJeniusPayScreen: EWalletPayment;
    /**
     * `isBCA` is set by `choicesOf` for a method that bears the bank's name under another channel.
     */
    TopupInterBankScreen: { isBCA?: boolean } | undefined;
    TopupMethodsScreen: { flow?: Flow } | undefined;
    /**
     * Opens the same module as `TopupRecentScreen` but takes no parameters, so `flow` is undefined
     * there.
     */
    TopupScreenV2: undefined;
    TopupViaBCAScreen: { logoUrl?: string } | undefined;
    TopupViaEWalletConfirmationScreen: { amount: string; identifier?: string; logoUrl?: string; type: string };
    /**
     * `type` is the channel of the e-wallet, or the QRIS type itself when that was chosen.
     */
    TopupViaEWalletScreen: { logoUrl?: string; type: string };
    TopupViaEWalletWebViewScreen: { link: string; title?: string };
    TopupViaJeniusScreen: { logoUrl?: string; type?: string } | undefined;
    TopupViaOVOInstructionScreen: EWalletPayment;
  }
}

/**
 * `satisfies` checks the table against `Routes` but keeps the exact page names in its type.
 * `TopupRecentScreen`, which has a list for guests, carries no `isForCustomers`.
 */
export const routes = {
  TopupRecentScreen: { in: 'MainStack', screen: lazy(() => import('./methods/TopupRecentScreen')) },
  TopUpBCAExpiredScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./bca/TopUpBCAExpiredScreen')),
  },
  TopupDetailQrisScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./qris/TopupDetailQrisScreen')),
    privacy: 'personal',
  },
  TopupDetailScreen: {
    in: 'MainStack',
    isForCustomers: true,
    privacy: 'personal',
    screen: lazy(() => import('./bank/TopupDetailScreen')),
  },
  TopupInstructionJeniusPayScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./eWallet/pay/TopupInstructionJeniusPayScreen')),
    privacy: 'personal',
  },
  TopupInterBankScreen: {
    in: 'MainStack',
    isForCustomers: true,
    privacy: 'personal',
    screen: lazy(() => import('./bank/TopupInterBankScreen')),
  },
  TopupMethodsScreen: { in: 'MainStack', screen: lazy(() => import('./methods/TopupMethodsScreen')) },
  TopupScreenV2: { in: 'MainStack', screen: lazy(() => import('./methods/TopupRecentScreen')) },
  TopupViaBCAScreen: { in: 'MainStack', screen: lazy(() => import('./bca/TopupViaBCAScreen')) },
  TopupViaEWalletConfirmationScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./eWallet/charge/TopupViaEWalletConfirmationScreen')),
    privacy: 'personal',
  },
  TopupViaEWalletScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./eWallet/form/TopupViaEWalletScreen')),
    privacy: 'personal',
  },
  TopupViaEWalletWebViewScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./eWallet/pay/TopupViaEWalletWebViewScreen')),
    privacy: 'personal',
  },
  TopupViaJeniusScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./eWallet/form/TopupViaJeniusScreen')),
    privacy: 'personal',
  },
  TopupViaOVOInstructionScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./eWallet/pay/TopupViaOVOInstructionScreen')),
    privacy: 'personal',
  },
} satisfies Routes;
