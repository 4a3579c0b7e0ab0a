import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

type ProWalletMode = 'SPOT' | 'OVERVIEW' | 'PERPS-OPEN-ORDER' | 'PERPS-OPEN-POSITION';

export type ProWithdrawalAddress = {
  address_id: number | string;
  label: string;
  address: string;
  asset: string;
  network: string;
  memo?: string | null;
  full_name: string;
  residential_address: string;
  travel_rule_id?: number | string;
};
export type ProUsernameContact = { id: number | string; label: string; username: string };
type ProContact = ProWithdrawalAddress | ProUsernameContact;

/** Who stands behind an address; the law asks for it. */
type Recipient = { fullName: string; residentialAddress: string };
type ProSend = {
  amount: string;
  fee: string;
  idrtFee?: { idrtFeeAmount: string; idrtFeePercentage: string };
  isOffChain: boolean;
  asset: string;
  label?: string;
  recipientUsername?: string;
  address?: string;
  memo?: string;
  network?: string;
  travelRule?: Recipient;
};

declare module 'packages/navigation/routes' {
  interface RouteParams {
    ProWalletScreen: { mode?: ProWalletMode; showMarginDetail?: boolean } | undefined;
    ProAddOffChainAddressScreen: undefined;
    ProAddOnChainAddressScreen: { asset: { name: string; symbol: string } };
    ProAddressBookAssetSelectionScreen: undefined;
    ProAddressBookDetailScreen: { contact: ProContact };
    ProAddressBookEditScreen: { contact: ProContact };
    ProAddressBookScreen:
      | { asset?: string; hideDovraContacts?: boolean; onPressItem?: (contact: ProContact) => void }
      | undefined;
    ProReceiveAssetSelectionScreen: { symbol?: string } | undefined;
    ProReceiveDetailScreen: { symbol: string; network?: string; isDovraUsername?: boolean };
    ProSendAssetConfirmScreen: ProSend;
    ProSendAssetFormScreen: { symbol: string };
    ProSendAssetSelectionScreen: undefined;
    ProSendPersonalMessageScreen: { message?: string; onSaveMessage: (message: string) => void };
    ProTravelRuleScreen: { onSubmit: (recipient: Recipient) => void };
  }
}

export const routes = {
  ProWalletScreen: { in: 'ProMainScreen' },
  ProAddOffChainAddressScreen: { in: 'ProStack', privacy: 'personal' },
  ProAddOnChainAddressScreen: { in: 'ProStack', privacy: 'personal' },
  ProAddressBookAssetSelectionScreen: { in: 'ProStack' },
  ProAddressBookDetailScreen: { in: 'ProStack', privacy: 'personal' },
  ProAddressBookEditScreen: { in: 'ProStack', privacy: 'personal' },
  ProAddressBookScreen: { in: 'ProStack', privacy: 'personal' },
  ProReceiveAssetSelectionScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./receive/ProReceiveAssetSelectionScreen')),
  },
  ProReceiveDetailScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./receive/ProReceiveDetailScreen')),
    privacy: 'personal',
  },
  ProSendAssetConfirmScreen: { in: 'ProStack', privacy: 'personal' },
  ProSendAssetFormScreen: { in: 'ProStack', privacy: 'personal' },
  ProSendAssetSelectionScreen: { in: 'ProStack' },
  ProSendPersonalMessageScreen: { in: 'ProStack', privacy: 'personal' },
  ProTravelRuleScreen: { in: 'ProStack', privacy: 'personal' },
} satisfies Routes;
