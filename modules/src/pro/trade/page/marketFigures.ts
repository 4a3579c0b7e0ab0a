import {
  abbreviatedNumber,
  getPercentageConfig,
  getPnlPlusMinusSign,
  type ProMarketTicker,
  useProStore,
} from 'modules/pro/core/public';
import { bn } from 'packages/utils/bn';

/** How a market stands, as the heads of its pages say it. */
export function marketFigures(
  { price, open, changes, high, low, volume, volumeQuote }: ProMarketTicker,
  decimals: number,
) {
  const change = bn(price).minus(open).dp(decimals, bn.ROUND_HALF_UP);
  const { color, percentage } = getPercentageConfig({ changes, withSymbol: false });
  const sign = getPnlPlusMinusSign(change);
  // A price below 1 keeps its last zeros, as all prices of that market have them.
  const write = (value: number) => (value < 1 ? bn(value).toFormat(decimals) : bn(value).dp(decimals).toFormat());
  return {
    price: bn(price).toFormat(),
    change: `${sign}${change.abs().toFormat()} (${percentage})`,
    /** Where the percentage stands without the change in money, it needs a sign of its own. */
    percentage: `${getPnlPlusMinusSign(bn(changes))}${percentage}`,
    color,
    high: write(high),
    low: write(low),
    volumeQuote: abbreviatedNumber(volumeQuote, 2),
    volumeBase: abbreviatedNumber(volume, 2),
  };
}

/** Undefined until the first price has come. */
export function useMarketFigures(symbol: string) {
  const ticker = useProStore(({ market }) => market.market.get(symbol));
  const decimals = useProStore(({ reference }) => reference.symbols?.get(symbol)?.priceTickSize.dp() ?? 0);
  return ticker && marketFigures(ticker, decimals);
}
