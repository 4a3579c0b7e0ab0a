import { K_PRO_DEFAULT_TIMEFRAME, useProStore } from 'modules/pro/core/public';

/**
 * How much time a candle stands for, as the customer has chosen it for all charts. Where a page doesn't offer that, it shows
 * the usual one, and the choice stays.
 */
export function useProChartTimeFrame(offered: readonly { value: string }[]) {
  const chosen = useProStore(({ trades }) => trades.chartTimeFrame);
  const setTimeFrame = useProStore(({ trades }) => trades.setChartTimeFrame);
  return { timeFrame: offered.some(({ value }) => value === chosen) ? chosen : K_PRO_DEFAULT_TIMEFRAME, setTimeFrame };
}
