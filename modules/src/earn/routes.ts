import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';
import type { EarnProductType, EarnTransaction } from './api';

type EarnAsset = {
  currencyGroup: string;
  /** "locked_earn" opens the locked tab, anything else the flexible one. */
  initialTab?: string;
  preferredTenor?: EarnProductType;
  /** Opened from the offer that follows a purchase: going back then leads to the asset's wallet. */
  isCrossSell?: boolean;
};

declare module 'packages/navigation/routes' {
  interface RouteParams {
    EarnBonusRateDetailScreenV2: undefined;
    EarnInOutScreen: { currencyGroup?: string; type?: string } | undefined;
    EarnInterestDistributionScreen: { currencyGroup?: string } | undefined;
    EarnLockedDetailScreen: { transactionId: string };
    EarnProductScreen: { tabRoute?: string } | undefined;
    EarnTransactionDetailScreen: {
      currencyGroup: string;
      earnTransactionId: string;
      earnTransaction?: EarnTransaction;
    };
    EarnWalletDetailScreenV2: EarnAsset;
    EarnWalletLockedTopupConfirmationScreen: { amount: string; currencyGroup: string; period: number };
    EarnWalletLockedTopupScreen: { currencyGroup: string; preferredTenor?: EarnProductType };
    EarnWalletScreen: undefined;
    EarnWalletTopupScreen: { currencyGroup: string };
    EarnWalletTopupSuccessScreen: { amount: string; currencyGroup: string; isLocked?: boolean };
    EarnWalletWithdrawScreen: { currencyGroup: string };
    EarnWalletWithdrawSuccessScreen: { amount: string; currencyGroup: string };
  }
}

export const routes = {
  EarnBonusRateDetailScreenV2: {
    in: 'MainStack',
    screen: lazy(() => import('./rates/EarnBonusRateDetailScreenV2')),
  },
  EarnInOutScreen: { in: 'MainStack', screen: lazy(() => import('./history/EarnInOutScreen')) },
  EarnInterestDistributionScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./history/EarnInterestDistributionScreen')),
  },
  EarnLockedDetailScreen: { in: 'MainStack' },
  EarnProductScreen: { in: 'MainStack', screen: lazy(() => import('./landing/EarnProductScreen')) },
  EarnTransactionDetailScreen: { in: 'MainStack' },
  EarnWalletDetailScreenV2: { in: 'MainStack', screen: lazy(() => import('./detail/EarnWalletDetailScreenV2')) },
  EarnWalletLockedTopupConfirmationScreen: { in: 'MainStack' },
  EarnWalletLockedTopupScreen: { in: 'MainStack' },
  EarnWalletScreen: { in: 'MainStack', screen: lazy(() => import('./wallet/EarnWalletScreen')) },
  EarnWalletTopupScreen: { in: 'MainStack', screen: lazy(() => import('./amount/EarnWalletTopupScreen')) },
  EarnWalletTopupSuccessScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./amount/EarnWalletTopupSuccessScreen')),
    options: { headerShown: false },
  },
  EarnWalletWithdrawScreen: { in: 'MainStack', screen: lazy(() => import('./amount/EarnWalletWithdrawScreen')) },
  EarnWalletWithdrawSuccessScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./amount/EarnWalletWithdrawSuccessScreen')),
    options: { headerShown: false },
  },
} satisfies Routes;
