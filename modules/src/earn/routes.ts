import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    EarnBonusRateDetailScreenV2: object | undefined;
    EarnInOutScreen: object | undefined;
    EarnInterestDistributionScreen: object | undefined;
    EarnLockedDetailScreen: object | undefined;
    EarnProductScreen: object | undefined;
    EarnTransactionDetailScreen: object | undefined;
    EarnWalletDetailScreenV2: object | undefined;
    EarnWalletLockedTopupConfirmationScreen: object | undefined;
    EarnWalletLockedTopupScreen: object | undefined;
    EarnWalletScreen: object | undefined;
    EarnWalletTopupScreen: object | undefined;
    EarnWalletTopupSuccessScreen: object | undefined;
    EarnWalletWithdrawScreen: object | undefined;
    EarnWalletWithdrawSuccessScreen: object | undefined;
  }
}

export const routes = {
  EarnBonusRateDetailScreenV2: { in: 'MainStack' },
  EarnInOutScreen: { in: 'MainStack' },
  EarnInterestDistributionScreen: { in: 'MainStack' },
  EarnLockedDetailScreen: { in: 'MainStack' },
  EarnProductScreen: { in: 'MainStack' },
  EarnTransactionDetailScreen: { in: 'MainStack' },
  EarnWalletDetailScreenV2: { in: 'MainStack' },
  EarnWalletLockedTopupConfirmationScreen: { in: 'MainStack' },
  EarnWalletLockedTopupScreen: { in: 'MainStack' },
  EarnWalletScreen: { in: 'MainStack' },
  EarnWalletTopupScreen: { in: 'MainStack' },
  EarnWalletTopupSuccessScreen: { in: 'MainStack' },
  EarnWalletWithdrawScreen: { in: 'MainStack' },
  EarnWalletWithdrawSuccessScreen: { in: 'MainStack' },
} satisfies Routes;
