import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    AddressBookChooseTokenScreen: object | undefined;
    AddressBookContactDetailScreen: object | undefined;
    AddressBookCreateContactScreen: object | undefined;
    AddressBookEditContactScreen: object | undefined;
    AddressBookScreen: object | undefined;
    AddressBookWeb3DetailScreen: object | undefined;
    QRCodeScannerScreen: object | undefined;
    ReceiveAddressScreen: object | undefined;
    ReceiveByUsernameScreen: object | undefined;
    SendAddressDetailScreen: object | undefined;
    SendAddressHelpScreen: object | undefined;
    SendAmountScreen: object | undefined;
    SendBlockchainSelectScreen: object | undefined;
    SendMemoScreen: object | undefined;
    SendRecipientScreenV2: object | undefined;
    SendSuccessScreen: object | undefined;
    SendSummaryScreen: object | undefined;
    SendThematicScreen: object | undefined;
    GreetingCardShareScreen: object | undefined;
  }
}

export const routes = {
  AddressBookChooseTokenScreen: { in: 'MainStack' },
  AddressBookContactDetailScreen: { in: 'MainStack' },
  AddressBookCreateContactScreen: { in: 'MainStack' },
  AddressBookEditContactScreen: { in: 'MainStack' },
  AddressBookScreen: { in: 'MainStack' },
  AddressBookWeb3DetailScreen: { in: 'MainStack' },
  QRCodeScannerScreen: { in: 'MainStack' },
  ReceiveAddressScreen: { in: 'MainStack' },
  ReceiveByUsernameScreen: { in: 'MainStack' },
  SendAddressDetailScreen: { in: 'MainStack' },
  SendAddressHelpScreen: { in: 'MainStack' },
  SendAmountScreen: { in: 'MainStack' },
  SendBlockchainSelectScreen: { in: 'MainStack' },
  SendMemoScreen: { in: 'MainStack' },
  SendRecipientScreenV2: { in: 'MainStack' },
  SendSuccessScreen: { in: 'MainStack' },
  SendSummaryScreen: { in: 'MainStack' },
  SendThematicScreen: { in: 'MainStack' },
  GreetingCardShareScreen: { in: 'AppStack' },
} satisfies Routes;
