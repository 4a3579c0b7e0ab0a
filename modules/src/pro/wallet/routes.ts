/*
 * Declares the pages of the Pro wallet twice over: their parameters, merged into the app's
 * `RouteParams`, and their registration in `routes`, which names the stack, the lazily imported
 * screen and its options. A page needs an entry under the same name in both. `satisfies` checks
 * the table against `Routes` yet keeps its exact keys and literals. `ProSend` is what the send
 * form hands to the receipt.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';
import type { ProAddressBookEntry } from './addressBook/api';
import type { OwnWallet } from './transfer/wallets';

/** Who stands behind an address; the law asks for it. */
export type Recipient = { fullName: string; residentialAddress: string };

/** What has been sent. Amounts are as they were typed, fees plain decimals. */
export type ProSend = {
  /**
   * The receipt reads this with `readTypedAmount` but the fees with `readDecimalText`; the two
   * forms aren't interchangeable.
   */
  amount: string;
  fee: string;
  /**
   * Left out when nothing is converted, and the receipt then has no row for it. The amount counts
   * in the asset sent, the percentage is a bare number.
   */
  idrtFee?: { idrtFeeAmount: string; idrtFeePercentage: string };
  /** To somebody on Dovra. */
  isOffChain: boolean;
  /**
   * The symbol as the exchange uses it; screens pass it through `renameToIDR` for display only.
   */
  asset: string;
  /** The name under which the address is saved. */
  label?: string;
  /**
   * Goes with `isOffChain` being true, as `address`, `network` and `memo` go with false. The type
   * doesn't enforce this, so a reader has to provide for missing values.
   */
  recipientUsername?: string;
  /**
   * Known only if looking up the username has found a name.
   */
  fullname?: string;
  address?: string;
  memo?: string;
  network?: string;
  /** An address out of the address book is known by its id alone. */
  travelRule?: Recipient | { id: number | string };
};

type TransferReceipt = {
  /** As it was typed. */
  amount: string;
  asset: string;
  destinationWalletType: OwnWallet;
  fee: string;
  recipientName: string;
  senderName: string;
};

/**
 * Interfaces of the same name merge, so these pages join the ones that other modules declare, and
 * navigation calls are checked against them all.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    ProAddOffChainAddressScreen: undefined;
    ProAddOnChainAddressScreen: { asset: { name: string; symbol: string } };
    ProAddressBookAssetSelectionScreen: undefined;
    ProAddressBookDetailScreen: { contact: ProAddressBookEntry };
    ProAddressBookEditScreen: { contact: ProAddressBookEntry };
    ProAddressBookScreen:
      | { asset?: string; hideDovraContacts?: boolean; onPressItem?: (contact: ProAddressBookEntry) => void }
      | undefined;
    ProSendAssetConfirmScreen: ProSend;
    ProSendAssetFormScreen: { symbol: string };
    ProSendAssetSelectionScreen: undefined;
    /**
     * Functions can't be serialised, so a page that takes a callback can be opened from running
     * code but not restored from a link or a saved state.
     */
    ProSendPersonalMessageScreen: { message?: string; onSaveMessage: (message: string) => void };
    /** Links may name any of it, or nothing that is known. */
    TransferBalanceScreen: { source?: OwnWallet; destination?: OwnWallet; symbol?: string } | undefined;
    TransferAssetSelectionScreen: { source: OwnWallet; onSelectedAsset: (symbol: string) => void };
    TransferConfirmationScreen: TransferReceipt;
    /**
     * `recipient` fills in what was told before; `onSubmit` gets the full details, never the id
     * form that `ProSend` allows.
     */
    ProTravelRuleScreen: { recipient?: Recipient; onSubmit: (recipient: Recipient) => void };
  }
}

/**
 * The receipt of a send turns the back gesture off here and swallows the back key in its own code;
 * both are needed to keep people from returning to a form already sent.
 */
export const routes = {
  ProAddOffChainAddressScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./addressBook/ProAddOffChainAddressScreen')),
    privacy: 'personal',
  },
  ProAddOnChainAddressScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./addressBook/ProAddOnChainAddressScreen')),
    privacy: 'personal',
  },
  ProAddressBookAssetSelectionScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./addressBook/ProAddressBookAssetSelectionScreen')),
  },
  ProAddressBookDetailScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./addressBook/ProAddressBookDetailScreen')),
    privacy: 'personal',
  },
  ProAddressBookEditScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./addressBook/ProAddressBookEditScreen')),
    privacy: 'personal',
  },
  ProAddressBookScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./addressBook/ProAddressBookScreen')),
    privacy: 'personal',
  },
  ProSendAssetConfirmScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./send/ProSendAssetConfirmScreen')),
    options: { headerShown: false, gestureEnabled: false },
    privacy: 'personal',
  },
  ProSendAssetFormScreen: {
    in: 'ProStack',
    isForCustomers: true,
    screen: lazy(() => import('./send/ProSendAssetFormScreen')),
    privacy: 'personal',
  },
  ProSendAssetSelectionScreen: { in: 'ProStack', screen: lazy(() => import('./send/ProSendAssetSelectionScreen')) },
  ProSendPersonalMessageScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./send/ProSendPersonalMessageScreen')),
    privacy: 'personal',
  },
  ProTravelRuleScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./addressBook/ProTravelRuleScreen')),
    privacy: 'personal',
  },
  TransferBalanceScreen: {
    in: ['Main', 'ProStack'],
    isForCustomers: true,
    screen: lazy(() => import('./transfer/TransferBalanceScreen')),
  },
  TransferAssetSelectionScreen: {
    in: ['Main', 'ProStack'],
    screen: lazy(() => import('./transfer/TransferAssetSelectionScreen')),
  },
  TransferConfirmationScreen: {
    in: ['Main', 'ProStack'],
    screen: lazy(() => import('./transfer/TransferConfirmationScreen')),
    options: { headerShown: false },
    privacy: 'personal',
  },
} satisfies Routes;
