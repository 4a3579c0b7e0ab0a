import {
  aggregatePerpsWalletBalances,
  K_DANGER_MARGIN_THRESHOLD_PERCENT,
  K_YELLOW_COLOR_MARGIN_THRESHOLD_PERCENT,
  useQueryGetMargins,
} from 'modules/pro/core/public';
import { combineQueries } from 'packages/network';
import { bn, type Decimal } from 'packages/utils/bn';

const safe = { background: 'successSubdued', ink: 'inkSuccess', fill: 'alertSuccess' } as const;
const raised = { background: 'warningSubdued', ink: 'inkWarning', fill: 'alertWarning' } as const;
const danger = { background: 'subduedDanger', ink: 'inkDanger', fill: 'alertDanger' } as const;
const none = { background: 'canvasSecondary', ink: 'inkSecondary', fill: 'canvasOutline' } as const;

/** How a share of margin in use looks, in percent, wherever it is shown. Without one it is hidden or not known. */
export function marginUsageColors(percentage: Decimal | undefined) {
  if (percentage?.gte(K_DANGER_MARGIN_THRESHOLD_PERCENT)) return danger;
  if (percentage?.gte(K_YELLOW_COLOR_MARGIN_THRESHOLD_PERCENT)) return raised;
  return percentage?.gt(0) ? safe : none;
}

export const isNearLiquidation = (percentage: Decimal) => percentage.gte(K_DANGER_MARGIN_THRESHOLD_PERCENT);

export const writeUsage = (percentage: Decimal, decimals = 1) =>
  percentage.gt(0) ? `${percentage.toFormat(decimals)}%` : '0%';

/** The futures wallet as a whole, and how much of its margin is in use, in percent. */
export const usePerpsMargin = () =>
  combineQueries([useQueryGetMargins({ refetchOnMount: false })], (rows) => {
    const { total } = aggregatePerpsWalletBalances(rows);
    return { total, percentage: bn(total.marginRatio).times(100) };
  });
export type PerpsMargin = NonNullable<ReturnType<typeof usePerpsMargin>['data']>;
