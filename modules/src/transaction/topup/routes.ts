import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    TopupRecentScreen: object | undefined;
    TopUpBCAExpiredScreen: object | undefined;
    TopupDetailQrisScreen: object | undefined;
    TopupDetailScreen: object | undefined;
    TopupInstructionJeniusPayScreen: object | undefined;
    TopupInterBankScreen: object | undefined;
    TopupMethodsScreen: object | undefined;
    TopupScreenV2: object | undefined;
    TopupViaBCAScreen: object | undefined;
    TopupViaEWalletConfirmationScreen: object | undefined;
    TopupViaEWalletScreen: object | undefined;
    TopupViaEWalletWebViewScreen: object | undefined;
    TopupViaJeniusScreen: object | undefined;
    TopupViaOVOInstructionScreen: object | undefined;
    WithdrawAmountScreen: object | undefined;
    WithdrawConfirmationScreen: object | undefined;
    WithdrawScreenV2: object | undefined;
    WithdrawSuccessScreen: object | undefined;
    TopUpAssetListScreen: object | undefined;
    WithdrawAssetListScreen: object | undefined;
    TransferBalanceScreen: object | undefined;
    TransferAssetSelectionScreen: object | undefined;
    TransferConfirmationScreen: object | undefined;
  }
}

export const routes = {
  TopupRecentScreen: { in: 'MainStack' },
  TopUpBCAExpiredScreen: { in: 'MainStack' },
  TopupDetailQrisScreen: { in: 'MainStack' },
  TopupDetailScreen: { in: 'MainStack' },
  TopupInstructionJeniusPayScreen: { in: 'MainStack' },
  TopupInterBankScreen: { in: 'MainStack' },
  TopupMethodsScreen: { in: 'MainStack' },
  TopupScreenV2: { in: 'MainStack' },
  TopupViaBCAScreen: { in: 'MainStack' },
  TopupViaEWalletConfirmationScreen: { in: 'MainStack' },
  TopupViaEWalletScreen: { in: 'MainStack' },
  TopupViaEWalletWebViewScreen: { in: 'MainStack' },
  TopupViaJeniusScreen: { in: 'MainStack' },
  TopupViaOVOInstructionScreen: { in: 'MainStack' },
  WithdrawAmountScreen: { in: 'MainStack' },
  WithdrawConfirmationScreen: { in: 'MainStack' },
  WithdrawScreenV2: { in: 'MainStack' },
  WithdrawSuccessScreen: { in: 'MainStack' },
  TopUpAssetListScreen: { in: 'MainStack' },
  WithdrawAssetListScreen: { in: 'MainStack' },
  TransferBalanceScreen: { in: ['Main', 'ProStack'] },
  TransferAssetSelectionScreen: { in: ['Main', 'ProStack'] },
  TransferConfirmationScreen: { in: ['Main', 'ProStack'] },
} satisfies Routes;
