/*
 * Defines staking and unstaking as recorded moves: how each is requested, named to the customer,
 * and recognised in the history when no answer came. The hooks join a move with `useRevenue`,
 * which turns its input into the tracked revenue at the latest market price. Both moves share the
 * input type `Stake`, which an unstake extends.
 */
import { useQueryMarketTickers } from 'modules/coins/public';
import { getAmountNumber, isOfAmount, recordedMove, useRevenueMove } from 'modules/records/public';
import i18n from 'packages/i18n';
import { K_TRACKING_DOVRA_REVENUE_STAKE, K_TRACKING_DOVRA_REVENUE_UNSTAKE } from 'packages/tracking/events';
import { bn } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { postStake, postUnstake } from './api';

/** What a movement brings the exchange. Attribution counts in rupiah, and would take the coins for them. */
function useRevenue(productId: string, type: string) {
  const { data: tickers } = useQueryMarketTickers({ currencyGroup: productId, enableRefetch: false });
  // The group and the calculated arrival are taken out here, so that `more` adds just the
  // remaining input, such as `duration`, to the properties.
  return ({ currencyGroup: _, amount, finalAmount: _arrives, ...more }: Stake & { finalAmount?: string }) => {
    // Rounded to whole rupiah and written without an exponent: 100 coins at 850 give '85000'.
    // Without a ticker the price counts as 0.
    const amountAppsFlyer = bn(amount)
      .times(tickers?.[0]?.latestPrice ?? 0)
      .dp(0)
      .toFixed();
    return { amount, productId, properties: { type, amountAppsFlyer, ...more } };
  };
}

type Stake = { currencyGroup: string; amount: string };

const written = ({ currencyGroup, amount }: Stake) => ({ amount: `${currencyGroup} ${formatNumber(amount)}` });

export const stake = recordedMove({
  name: 'stake',
  type: 'stake',
  what: (input) => i18n.t('money.stake.label', written(input)),
  currencyGroup: ({ currencyGroup }) => currencyGroup,
  request: ({ currencyGroup, amount }: Stake) => postStake(currencyGroup, amount),
  matches: (record, { amount }) => isOfAmount(record, amount),
  answerOf: () => ({ payload: {} }),
});
export const useMutateStake = (currencyGroup: string) =>
  useRevenueMove(stake, useRevenue(currencyGroup, K_TRACKING_DOVRA_REVENUE_STAKE));

/** `duration` is that of the chosen `UnstakeDuration`, `finalAmount` what was calculated to arrive. */
type Unstake = Stake & { duration: number; finalAmount?: string };

/**
 * A record without a fee is compared with the full amount first, then with `finalAmount` where the
 * caller gave one.
 */
export const unstake = recordedMove({
  name: 'unstake',
  type: 'unstake',
  what: (input) => i18n.t('money.unstake.label', written(input)),
  currencyGroup: ({ currencyGroup }) => currencyGroup,
  request: ({ currencyGroup, amount, duration }: Unstake) => postUnstake(currencyGroup, amount, duration),
  // The record tells what arrives, and apart from it, but not surely, what that has cost.
  matches: (record, { amount, finalAmount }) =>
    isOfAmount(record, bn(amount).minus(getAmountNumber(record, 'fee_amount') ?? 0)) ||
    (finalAmount !== undefined && isOfAmount(record, finalAmount)),
  // The success screen needs this id, so a record found in the history has to yield it just as the
  // request does.
  answerOf: ({ transaction_id }) => ({ payload: { transaction_id } }),
});
export const useMutateUnstake = (currencyGroup: string) =>
  useRevenueMove(unstake, useRevenue(currencyGroup, K_TRACKING_DOVRA_REVENUE_UNSTAKE));
