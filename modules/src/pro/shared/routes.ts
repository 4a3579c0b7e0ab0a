import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    ProWalletScreen: object | undefined;
    ProAddOffChainAddressScreen: object | undefined;
    ProAddOnChainAddressScreen: object | undefined;
    ProAddressBookAssetSelectionScreen: object | undefined;
    ProAddressBookDetailScreen: object | undefined;
    ProAddressBookEditScreen: object | undefined;
    ProAddressBookScreen: object | undefined;
    ProReceiveAssetSelectionScreen: object | undefined;
    ProReceiveDetailScreen: object | undefined;
    ProSendAssetConfirmScreen: object | undefined;
    ProSendAssetFormScreen: object | undefined;
    ProSendAssetSelectionScreen: object | undefined;
    ProSendPersonalMessageScreen: object | undefined;
    ProTravelRuleScreen: object | undefined;
  }
}

export const routes = {
  ProWalletScreen: { in: 'ProMainScreen' },
  ProAddOffChainAddressScreen: { in: 'ProStack' },
  ProAddOnChainAddressScreen: { in: 'ProStack' },
  ProAddressBookAssetSelectionScreen: { in: 'ProStack' },
  ProAddressBookDetailScreen: { in: 'ProStack' },
  ProAddressBookEditScreen: { in: 'ProStack' },
  ProAddressBookScreen: { in: 'ProStack' },
  ProReceiveAssetSelectionScreen: { in: 'ProStack' },
  ProReceiveDetailScreen: { in: 'ProStack' },
  ProSendAssetConfirmScreen: { in: 'ProStack' },
  ProSendAssetFormScreen: { in: 'ProStack' },
  ProSendAssetSelectionScreen: { in: 'ProStack' },
  ProSendPersonalMessageScreen: { in: 'ProStack' },
  ProTravelRuleScreen: { in: 'ProStack' },
} satisfies Routes;
