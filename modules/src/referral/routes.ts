/*
 * Declares the parameters that the referral screens take and how their routes are registered. The
 * type half merges into the app's shared `RouteParams`, and the `routes` object is the runtime
 * half. Each screen here has an entry in both under the same name, so a rename has to touch the
 * two together.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

/** A day in seconds since 1970; a link brings it as text. */
type Day = { date: number | string };

declare module 'packages/navigation/routes' {
  interface RouteParams {
    /**
     * A url can't carry a function, so the screen checks the type of `onBack` before it calls it.
     */
    ReferralV2CodeEntryScreen: { onBack?: () => unknown } | undefined;
    ReferralCommissionClaimProcessedScreen: { transactionId: string };
    /**
     * May be text as well as a number, so it has to be converted before anything is added to it.
     */
    ReferralCommissionClaimScreen: { amount: number | string };
    ReferralCommissionDetailScreen: Day;
    ReferralCommissionHistoryScreen: undefined;
    ReferralCommissionStatsScreen: undefined;
    ReferralDetailAndSimulationScreen: { tab?: string; entry?: string } | undefined;
    ReferralDetailScreen: { tab?: string } | undefined;
    ReferralMainScreenV2: { section?: string } | undefined;
    ReferralStakingBonusDetailScreen: Day;
    /**
     * Params and code may both be missing; the screen then stores nothing and just leads on.
     */
    ReferralV2DeeplinkScreen: { code?: string } | undefined;
  }
}

/**
 * `satisfies` checks the entries against `Routes` but keeps their exact type, so the route names
 * stay known to whoever imports this. Each import sits in a function, which leaves it to `lazy`
 * when a screen's module is loaded.
 */
export const routes = {
  ReferralV2CodeEntryScreen: {
    in: 'Main',
    isForCustomers: true,
    screen: lazy(() => import('./referrer/ReferralV2CodeEntryScreen')),
  },
  ReferralCommissionClaimProcessedScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./claim/ReferralCommissionClaimProcessedScreen')),
    options: { headerShown: false },
  },
  ReferralCommissionClaimScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./claim/ReferralCommissionClaimScreen')),
  },
  ReferralCommissionDetailScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./breakdown/ReferralCommissionDetailScreen')),
  },
  ReferralCommissionHistoryScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./history/ReferralCommissionHistoryScreen')),
  },
  ReferralCommissionStatsScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./breakdown/ReferralCommissionStatsScreen')),
  },
  ReferralDetailAndSimulationScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./simulation/ReferralDetailAndSimulationScreen')),
  },
  ReferralDetailScreen: {
    in: 'MainStack',
    privacy: 'personal',
    screen: lazy(() => import('./friends/ReferralDetailScreen')),
  },
  ReferralMainScreenV2: {
    in: 'MainStack',
    screen: lazy(() => import('./main/ReferralMainScreenV2')),
  },
  ReferralStakingBonusDetailScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./stakingBonus/ReferralStakingBonusDetailScreen')),
  },
  ReferralV2DeeplinkScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./referrer/ReferralV2DeeplinkScreen')),
    options: { headerShown: false },
  },
} satisfies Routes;
