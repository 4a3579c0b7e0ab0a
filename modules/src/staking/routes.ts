import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    BuyAndBurnHistoryScreen: object | undefined;
    DovraStakingDetailScreen: object | undefined;
    DovraStakingHomepageScreen: object | undefined;
    StakeInputAmountScreen: object | undefined;
    StakeSuccessScreen: object | undefined;
    UnstakeConfirmationScreen: object | undefined;
    UnstakeInputAmountScreen: object | undefined;
    UnstakeSuccessScreen: object | undefined;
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
