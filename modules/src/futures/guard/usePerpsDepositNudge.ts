import {
  K_PERPS_TRADE_HISTORY_LIMIT,
  K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN,
  usePerpsStore,
  useProStore,
  useQueryPerpsTradeHistory,
} from 'modules/pro/core/public';
import { FeatureFlagStatus, ProProductFeatureControl, useFeatureControl } from 'packages/navigation/featureControl';
import { defaultKVStore } from 'packages/storage';
import { usePerpsKYC } from '../kyc/usePerpsKYC';

type Options = {
  /** Only for who has something to bring. */
  checkSpotBalance?: boolean;
  /** Only for who hasn't traded futures lately. */
  checkTradeHistory?: boolean;
  /** Only while transfers are open. */
  checkTransferLive?: boolean;
  shouldShowOnlyOnce?: boolean;
};

/** Three months up to the end of today: the same all day long, so that it is asked once. */
function recently() {
  const now = new Date();
  const start = new Date(now.getFullYear(), now.getMonth() - 3, now.getDate());
  // Where that month is shorter, its last day.
  if (start.getDate() !== now.getDate()) start.setDate(0);
  return { timeStart: start.getTime(), timeEnd: new Date(now).setHours(23, 59, 59, 999) };
}

/** Whether a customer who may trade futures has nothing to do it with. */
export function usePerpsDepositNudge({
  checkSpotBalance = false,
  checkTradeHistory = false,
  checkTransferLive = false,
  shouldShowOnlyOnce = false,
}: Options = {}): boolean {
  const { perpsData } = usePerpsKYC();
  const isReady = usePerpsStore(({ auth }) => auth.isLoggedInPerps) && perpsData?.status === 'approved';
  const isEmpty = usePerpsStore(({ wallet }) => wallet.hasAssetsLoaded && wallet.total.walletBalance.isZero());
  const hasSpot = useProStore(
    ({ walletValue }) => walletValue.hasWalletValueLoaded && walletValue.totalWalletValue.gt(0),
  );
  const isOpen = useFeatureControl().getFeatureStatus(ProProductFeatureControl.TRANSFER) === FeatureFlagStatus.LIVE;
  const isDue =
    isReady &&
    isEmpty &&
    (hasSpot || !checkSpotBalance) &&
    (isOpen || !checkTransferLive) &&
    !(shouldShowOnlyOnce && defaultKVStore.getBoolean(K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN));
  const { data: trades } = useQueryPerpsTradeHistory(
    { limit: K_PERPS_TRADE_HISTORY_LIMIT, ...recently() },
    { enabled: isDue && checkTradeHistory },
  );
  return isDue && (!checkTradeHistory || trades?.length === 0);
}
