import { useSpotMarkets } from 'modules/pro/core/live/public';
import {
  K_USDT_SYMBOL_PAIR,
  usePerpsStore,
  useProStore,
  useQueryAssets,
  useQueryGetMargins,
} from 'modules/pro/core/public';
import { hasNoAnswer, type QueryState } from 'packages/network';
import { bn, type Decimal } from 'packages/utils/bn';

/** What the customer has in the futures wallet, with the gains and losses of open positions, in USDT. */
const futuresValue = ({ wallet }: ReturnType<typeof usePerpsStore.getState>) =>
  wallet.hasAssetsLoaded ? wallet.total.walletBalance.plus(wallet.total.unrealizedPnL) : undefined;

/** What the customer has in Pro, spot and futures together, in rupiah. One of them alone would read like a loss. */
export function useProTotalAssetValue(): QueryState<Decimal> {
  const spot = useProStore(({ walletValue }) =>
    walletValue.hasWalletValueLoaded ? walletValue.totalWalletValue : undefined,
  );
  const futures = usePerpsStore(futuresValue);
  const price = useProStore(({ market }) => market.market.get(K_USDT_SYMBOL_PAIR)?.price);
  // Who has nothing there needs no price for it.
  const futuresInRupiah = futures?.isZero() ? futures : price ? futures?.times(bn(price)) : undefined;

  const parts = [useQueryAssets(), useQueryGetMargins(), useSpotMarkets(false)];
  const failed = parts.filter(hasNoAnswer);
  const total = futuresInRupiah && spot?.plus(futuresInRupiah);
  return {
    data: total?.isFinite() ? total : undefined,
    isError: failed.length > 0,
    refetch: () => Promise.all(failed.map((part) => part.refetch?.())),
  };
}
