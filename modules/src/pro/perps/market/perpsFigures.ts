import {
  calculateSettlementVolume,
  formatPerpsVolume,
  getPercentageConfig,
  getPnlPlusMinusSign,
  type PerpsTicker,
  usePerpsStore,
} from 'modules/pro/core/public';
import { bn } from 'packages/utils/bn';

/** How a futures market stands, as the heads of its pages say it. */
export function perpsFigures({ lastPrice, prevPrice, changes, high, low, volume, openInterest }: PerpsTicker) {
  const change = bn(lastPrice).minus(prevPrice);
  const { color, percentage } = getPercentageConfig({ changes, withSymbol: false });
  return {
    price: bn(lastPrice).toFormat(),
    change: `${getPnlPlusMinusSign(change)}${change.abs().toFormat()} (${percentage})`,
    percentage,
    color,
    high: bn(high).toFormat(),
    low: bn(low).toFormat(),
    openInterest: formatPerpsVolume(openInterest),
    volume: formatPerpsVolume(volume),
    /** In the asset that futures are paid in. */
    settlementVolume: formatPerpsVolume(calculateSettlementVolume(volume, lastPrice)),
  };
}

/** Undefined until the first price has come. */
export function usePerpsFigures(symbol: string) {
  const ticker = usePerpsStore(({ market }) => market.tickers.get(symbol));
  return ticker && perpsFigures(ticker);
}
