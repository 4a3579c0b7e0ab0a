import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    ReferralV2CodeEntryScreen: { onBack?: () => unknown } | undefined;
    TradingCompetitionWebViewScreen: object | undefined;
    ReferralCommissionClaimProcessedScreen: object | undefined;
    ReferralCommissionClaimScreen: object | undefined;
    ReferralCommissionDetailScreen: object | undefined;
    ReferralCommissionHistoryScreen: object | undefined;
    ReferralCommissionStatsScreen: object | undefined;
    ReferralDetailAndSimulationScreen: object | undefined;
    ReferralDetailScreen: object | undefined;
    ReferralMainScreenV2: object | undefined;
    ReferralStakingBonusDetailScreen: object | undefined;
    ReferralV2DeeplinkScreen: { code?: string } | undefined;
    AllClaimRewardListScreen: object | undefined;
    CampaignDetailScreen: object | undefined;
    RedeemVoucherCodeScreen: object | undefined;
    RewardScreen: object | undefined;
  }
}

export const routes = {
  ReferralV2CodeEntryScreen: {
    in: 'Main',
    screen: lazy(() => import('./referrer/ReferralV2CodeEntryScreen')),
  },
  TradingCompetitionWebViewScreen: { in: 'Main' },
  ReferralCommissionClaimProcessedScreen: { in: 'MainStack' },
  ReferralCommissionClaimScreen: { in: 'MainStack' },
  ReferralCommissionDetailScreen: { in: 'MainStack' },
  ReferralCommissionHistoryScreen: { in: 'MainStack' },
  ReferralCommissionStatsScreen: { in: 'MainStack' },
  ReferralDetailAndSimulationScreen: { in: 'MainStack' },
  ReferralDetailScreen: { in: 'MainStack' },
  ReferralMainScreenV2: { in: 'MainStack' },
  ReferralStakingBonusDetailScreen: { in: 'MainStack' },
  ReferralV2DeeplinkScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./referrer/ReferralV2DeeplinkScreen')),
    options: { headerShown: false },
  },
  AllClaimRewardListScreen: { in: 'MainStack' },
  CampaignDetailScreen: { in: 'MainStack' },
  RedeemVoucherCodeScreen: { in: 'MainStack' },
  RewardScreen: { in: 'MainStack' },
} satisfies Routes;
