/*
 * Registers the staking screens with the navigation: the parameters that each one takes, and where
 * and how it is loaded. Each screen is imported lazily, so its code isn't needed until then.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

/**
 * Merges into the shared `RouteParams`, which lets other modules navigate here with checked
 * parameters. A new screen needs an entry here and one in `routes`.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    BuyAndBurnHistoryScreen: undefined;
    DovraStakingDetailScreen: { isCrossSell?: boolean } | undefined;
    DovraStakingHomepageScreen: undefined;
    StakeInputAmountScreen: undefined;
    StakeSuccessScreen: { amount: string; currencyGroup: string };
    /**
     * Amounts travel as decimal strings, so no digits are lost in a floating-point number.
     */
    UnstakeConfirmationScreen: { amount: string; currencyGroup: string };
    UnstakeInputAmountScreen: undefined;
    UnstakeSuccessScreen: { transactionId: string };
  }
}

/**
 * `satisfies` checks the entries against `Routes` but keeps their exact keys and types.
 */
export const routes = {
  BuyAndBurnHistoryScreen: { in: 'MainStack', screen: lazy(() => import('./burns/BuyAndBurnHistoryScreen')) },
  DovraStakingDetailScreen: { in: 'MainStack', screen: lazy(() => import('./detail/DovraStakingDetailScreen')) },
  DovraStakingHomepageScreen: { in: 'MainStack', screen: lazy(() => import('./landing/DovraStakingHomepageScreen')) },
  StakeInputAmountScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./stake/StakeInputAmountScreen')),
  },
  StakeSuccessScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./stake/StakeSuccessScreen')),
    options: { headerShown: false },
  },
  UnstakeConfirmationScreen: { in: 'MainStack', screen: lazy(() => import('./unstake/UnstakeConfirmationScreen')) },
  UnstakeInputAmountScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./unstake/UnstakeInputAmountScreen')),
  },
  UnstakeSuccessScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./unstake/UnstakeSuccessScreen')),
    options: { headerShown: false },
  },
} satisfies Routes;
