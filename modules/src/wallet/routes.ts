import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    WalletScreen: object | undefined;
    EditFavoriteWalletScreen: object | undefined;
    OpenOrderDetailScreen: object | undefined;
    WalletBalanceAllocationScreen: object | undefined;
    WalletDetailScreen: object | undefined;
    WalletOnboardingScreen: object | undefined;
    WalletOrderScreen: object | undefined;
    WalletSearchScreen: object | undefined;
  }
}

export const routes = {
  WalletScreen: { in: 'MainScreen' },
  EditFavoriteWalletScreen: { in: 'MainStack' },
  OpenOrderDetailScreen: { in: 'MainStack' },
  WalletBalanceAllocationScreen: { in: 'MainStack' },
  WalletDetailScreen: { in: 'MainStack' },
  WalletOnboardingScreen: { in: 'MainStack' },
  WalletOrderScreen: { in: 'MainStack' },
  WalletSearchScreen: { in: 'MainStack' },
} satisfies Routes;
