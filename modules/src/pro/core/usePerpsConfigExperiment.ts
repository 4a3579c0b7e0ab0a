/*
 * Reads an experiment's payload and turns its snake_case fields into props with fallbacks, passing
 * the rest of the query's state through.
 */
import { useQueryExperiment } from 'packages/experiments';

export const K_FLAG_PERPS_CONFIG_EXPERIMENT = 'pro-perpetual-config';

type Config = {
  leverage_text?: string;
  pnl_loss_background_image_url?: string;
  pnl_profit_background_image_url?: string;
  tab_text?: string;
};

/** What the exchange can change about futures without a new version of the app. */
export function usePerpsConfigExperiment() {
  // With both times at 0, an answer is stale at once and is dropped when unused.
  const { data, ...query } = useQueryExperiment(K_FLAG_PERPS_CONFIG_EXPERIMENT, undefined, { gcTime: 0, staleTime: 0 });
  // The cast checks nothing at run time. Without a payload the leverage text is '25' and the
  // others are undefined; an empty string counts as missing too.
  const config = (data?.payload ?? {}) as Config;
  return {
    ...query,
    leverageText: config.leverage_text || '25',
    pnlLossBackgroundImageUrl: config.pnl_loss_background_image_url || undefined,
    pnlProfitBackgroundImageUrl: config.pnl_profit_background_image_url || undefined,
    tabText: config.tab_text || undefined,
  };
}
