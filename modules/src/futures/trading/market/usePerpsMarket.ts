import { K_PERPS_TRADE_DEFAULT_SYMBOL, usePerpsStore } from 'modules/pro/core/public';
import { FeatureFlagStatus } from 'packages/navigation/featureControl';

/**
 * The futures market to trade on, and whether that is possible; without a wish the first of the usual ones that is open.
 * Links say anything: a market that doesn't exist counts as one that is off. Nothing is said before the markets are known.
 */
export function usePerpsMarket(wanted = ''): { symbol: string; status?: FeatureFlagStatus } {
  const instruments = usePerpsStore(({ instrument }) => instrument.instruments);
  const statusOf = (symbol: string) => instruments?.get(symbol)?.status;
  const usual = () =>
    instruments
      ? (K_PERPS_TRADE_DEFAULT_SYMBOL.find((symbol) => statusOf(symbol) === FeatureFlagStatus.LIVE) ??
        K_PERPS_TRADE_DEFAULT_SYMBOL.at(-1)!)
      : K_PERPS_TRADE_DEFAULT_SYMBOL[0]!;
  const symbol = wanted.toUpperCase() || usual();
  return { symbol, status: instruments ? (statusOf(symbol) ?? FeatureFlagStatus.OFF) : undefined };
}
