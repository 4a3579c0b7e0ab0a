/*
 * Holds the data that travels through the steps of a send and registers the screens that receive
 * it. The types build on each other: a currency on its network, then the recipient, then the
 * amount and card to confirm. A screen has two entries under the same name, its parameters in
 * RouteParams and its loader in routes, so a new or renamed screen needs both changed together.
 */
import type { SupportedCurrency, WalletChild } from 'modules/coins/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';
import type { AddressBookContact, BlockchainAddress } from './recipient/contacts/api';

/** A currency on one of its networks. */
export type OnNetwork = { wallet: SupportedCurrency; walletChild: WalletChild };

export type GreetingCard = { message: string; themeImage: string; themeImageTitle: string };
/** Goes to an address or to a username. */
export type Send = OnNetwork & {
  /**
   * Address and username are both optional, so the type does not enforce that one is there. Code
   * that builds a Send has to set one of them.
   */
  address?: string;
  memo?: string;
  username?: string;
  /** Who stands behind an address; the law asks for it. */
  fullName?: string;
  /**
   * Counts only together with fullName: postSend leaves out both when either is missing.
   */
  residentialAddress?: string;
  isSendToWeb3Wallet?: boolean;
  shouldNavigateToWeb3AfterSuccess?: boolean;
};
/**
 * The amount is still text here. The review turns it into a Decimal through figuresOf, which takes
 * the total less the fees when there is no text.
 */
export type SendToConfirm = Send & {
  /** Left out where everything is sent. */
  amount?: string;
  isSendMax?: boolean;
  isUseStakingBenefitQuota?: boolean;
  greetingCard?: GreetingCard;
};

/**
 * Merges into the interface of the navigation package, so the parameters of these screens are
 * typed wherever that interface is used. It has no effect at run time.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    SendAddressDetailScreen: OnNetwork & { contact?: AddressBookContact; blockchainAddress: BlockchainAddress };
    /** With the networks that can be sent on. */
    SendAddressHelpScreen: { wallet: SupportedCurrency };
    SendAmountScreen: Send;
    SendBlockchainSelectScreen: { wallet: SupportedCurrency; recipientAddress: string };
    SendMemoScreen: OnNetwork & { address: string; currency: string };
    /**
     * The undefined lets this screen be opened without parameters.
     */
    SendRecipientScreenV2: { currencyGroup?: string } | undefined;
    /**
     * Only the id of the transaction is passed; the screen queries the record itself.
     */
    SendSuccessScreen: OnNetwork & { transactionId: string; username?: string; greetingCard?: GreetingCard };
    SendSummaryScreen: SendToConfirm;
    SendThematicScreen: SendToConfirm;
    /**
     * The fields of the card lie flat beside the others, so callers spread the card instead of
     * nesting it.
     */
    GreetingCardShareScreen: GreetingCard & {
      currency: string;
      receiver: string;
      sender: string;
      wallet: SupportedCurrency;
    };
  }
}

/**
 * The import calls sit inside functions, so a screen's module is not loaded by merely reading this
 * table. With satisfies the entries are checked against Routes while the object keeps its exact
 * keys.
 */
export const routes = {
  SendAddressDetailScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./details/SendAddressDetailScreen')),
    privacy: 'personal',
  },
  SendAddressHelpScreen: { in: 'MainStack', screen: lazy(() => import('./details/SendAddressHelpScreen')) },
  SendAmountScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./amount/SendAmountScreen')),
    privacy: 'personal',
  },
  SendBlockchainSelectScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./network/SendBlockchainSelectScreen')),
    privacy: 'personal',
  },
  SendMemoScreen: { in: 'MainStack', screen: lazy(() => import('./memo/SendMemoScreen')), privacy: 'personal' },
  SendRecipientScreenV2: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./recipient/SendRecipientScreenV2')),
    privacy: 'personal',
  },
  SendSuccessScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./success/SendSuccessScreen')),
    options: { headerShown: false },
    privacy: 'personal',
  },
  SendSummaryScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./review/SendSummaryScreen')),
    privacy: 'personal',
  },
  SendThematicScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./greeting/SendThematicScreen')),
    privacy: 'personal',
  },
  GreetingCardShareScreen: {
    in: 'AppStack',
    screen: lazy(() => import('./greeting/GreetingCardShareScreen')),
    privacy: 'personal',
  },
} satisfies Routes;
