import {
  calculateSettlementVolume,
  formatPerpsVolume,
  getPercentageConfig,
  getPnlPlusMinusSign,
  K_DEFAULT_USDT_DP,
  type PerpsTicker,
  usePerpsStore,
} from 'modules/pro/core/public';
import { useMarketFacts } from 'modules/pro/trade/page/public';
import { bn, type Decimal } from 'packages/utils/bn';

/** How a futures market stands, as the heads of its pages say it. */
export function perpsFigures(ticker: PerpsTicker, decimals: number | undefined) {
  const { lastPrice, prevPrice, changes, high, low, volume, openInterest } = ticker;
  const change = bn(lastPrice).minus(prevPrice);
  const { color, percentage } = getPercentageConfig({ changes, withSymbol: false });
  // Always as many decimals, or the price would jump to and fro.
  const write = (price: Decimal | number) => bn(price).toFormat(decimals as number);
  return {
    price: write(lastPrice),
    change: `${getPnlPlusMinusSign(change)}${write(change.abs())} (${percentage})`,
    /** Where the percentage stands without the change in money, it needs a sign of its own. */
    percentage: `${getPnlPlusMinusSign(bn(changes))}${percentage}`,
    color,
    high: write(high),
    low: write(low),
    openInterest: formatPerpsVolume(openInterest),
    volume: formatPerpsVolume(volume),
    /** In the asset that futures are paid in. */
    settlementVolume: formatPerpsVolume(calculateSettlementVolume(volume, lastPrice).dp(K_DEFAULT_USDT_DP)),
  };
}

/** Undefined until the first price has come. */
export function usePerpsFigures(symbol: string) {
  const ticker = usePerpsStore(({ market }) => market.tickers.get(symbol));
  const { priceDecimals } = useMarketFacts(symbol);
  return ticker && perpsFigures(ticker, priceDecimals);
}
