import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    BuyAndBurnHistoryScreen: undefined;
    DovraStakingDetailScreen: { isCrossSell?: boolean } | undefined;
    DovraStakingHomepageScreen: undefined;
    StakeInputAmountScreen: undefined;
    StakeSuccessScreen: { amount: string; currencyGroup: string };
    UnstakeConfirmationScreen: { amount: string; currencyGroup: string };
    UnstakeInputAmountScreen: undefined;
    UnstakeSuccessScreen: { transactionId: string };
  }
}

export const routes = {
  BuyAndBurnHistoryScreen: { in: 'MainStack' },
  DovraStakingDetailScreen: { in: 'MainStack' },
  DovraStakingHomepageScreen: { in: 'MainStack' },
  StakeInputAmountScreen: { in: 'MainStack' },
  StakeSuccessScreen: { in: 'MainStack' },
  UnstakeConfirmationScreen: { in: 'MainStack' },
  UnstakeInputAmountScreen: { in: 'MainStack' },
  UnstakeSuccessScreen: { in: 'MainStack' },
} satisfies Routes;
