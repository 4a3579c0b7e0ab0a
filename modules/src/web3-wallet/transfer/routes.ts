import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    W3WReceiveAddressScreen: object | undefined;
    W3WReceiveScreen: object | undefined;
    W3WReceiveNFTScreen: object | undefined;
    W3WSelectRecipientScreen: object | undefined;
    W3WSendAmountScreen: object | undefined;
    W3WSendNFTSuccessScreen: object | undefined;
    W3WSendScreen: object | undefined;
    W3WSendSuccessScreen: object | undefined;
    W3WSendSummaryScreen: object | undefined;
    W3WTokenActivityScreen: object | undefined;
    W3WTopupScreen: object | undefined;
    W3WTransactionDetailScreen: object | undefined;
    W3WTransactionHistoryScreen: object | undefined;
  }
}

export const routes = {
  W3WReceiveAddressScreen: { in: 'W3WStack' },
  W3WReceiveScreen: { in: 'W3WStack' },
  W3WReceiveNFTScreen: { in: 'W3WStack' },
  W3WSelectRecipientScreen: { in: 'W3WStack' },
  W3WSendAmountScreen: { in: 'W3WStack' },
  W3WSendNFTSuccessScreen: { in: 'W3WStack' },
  W3WSendScreen: { in: 'W3WStack' },
  W3WSendSuccessScreen: { in: 'W3WStack' },
  W3WSendSummaryScreen: { in: 'W3WStack' },
  W3WTokenActivityScreen: { in: 'W3WStack' },
  W3WTopupScreen: { in: 'W3WStack' },
  W3WTransactionDetailScreen: { in: 'W3WStack' },
  W3WTransactionHistoryScreen: { in: 'W3WStack' },
} satisfies Routes;
