import { useQueryMarketTickers } from 'modules/coins/public';
import { useRecordedMove } from 'modules/records/public';
import { K_TRACKING_DOVRA_REVENUE_STAKE, K_TRACKING_DOVRA_REVENUE_UNSTAKE } from 'packages/tracking/events';
import { bn } from 'packages/utils/bn';
import { postStake, postUnstake } from './api';

/** What a movement brings the exchange. Attribution counts in rupiah, and would take the coins for them. */
function useRevenue(productId: string, type: string) {
  const { data: tickers } = useQueryMarketTickers({ currencyGroup: productId, enableRefetch: false });
  return ({ amount, ...more }: { amount: string }) => {
    const amountAppsFlyer = bn(amount)
      .times(tickers?.[0]?.latestPrice ?? 0)
      .dp(0)
      .toFixed();
    return { amount, productId, properties: { type, amountAppsFlyer, ...more } };
  };
}

export const useMutateStake = (currencyGroup: string) =>
  useRecordedMove({
    type: 'stake',
    currencyGroup,
    request: ({ amount }: { amount: string }) => postStake(currencyGroup, amount),
    answerOf: () => ({}),
    revenue: useRevenue(currencyGroup, K_TRACKING_DOVRA_REVENUE_STAKE),
  });

/** `duration` is that of the chosen `UnstakeDuration`. */
export const useMutateUnstake = (currencyGroup: string) =>
  useRecordedMove({
    type: 'unstake',
    currencyGroup,
    request: ({ amount, duration }: { amount: string; duration: number }) =>
      postUnstake(currencyGroup, amount, duration),
    answerOf: ({ transaction_id }) => ({ payload: { transaction_id } }),
    revenue: useRevenue(currencyGroup, K_TRACKING_DOVRA_REVENUE_UNSTAKE),
  });
