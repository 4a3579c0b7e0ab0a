/*
 * Declares which parameters the reward screens take and maps each name to its screen in the main
 * stack. The screens are imported lazily, so their code loads when first needed.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

/**
 * Merges into the shared interface. A name added here needs its entry in getRoutes too.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    AllClaimRewardListScreen: { type?: string } | undefined;
    /**
     * The one screen here whose parameters can't be left out: the id says which campaign to read.
     */
    CampaignDetailScreen: { id: number | string; language?: string };
    RedeemVoucherCodeScreen: { code?: string } | undefined;
    RewardScreen: { type?: string } | undefined;
  }
}

/** Campaigns and voucher codes, for customers and for guests. */
export class RewardRoutes {
  getRoutes() {
    return {
      AllClaimRewardListScreen: { in: 'MainStack', screen: lazy(() => import('./home/AllClaimRewardListScreen')) },
      CampaignDetailScreen: { in: 'MainStack', screen: lazy(() => import('./detail/CampaignDetailScreen')) },
      RedeemVoucherCodeScreen: {
        in: 'MainStack',
        screen: lazy(() => import('./redeem/RedeemVoucherCodeScreen')),
        privacy: 'secret',
      },
      RewardScreen: { in: 'MainStack', screen: lazy(() => import('./home/RewardScreen')) },
    } satisfies Routes;
  }
}
