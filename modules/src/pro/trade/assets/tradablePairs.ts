import { HIGHLIGHTED_TRADING_PAIRS, isIndonesianRupiah, type ProMarketTicker } from 'modules/pro/core/public';
import { FeatureFlagStatus, getFeatureStatus, ProProductFeatureControl } from 'packages/navigation/featureControl';
import { assetsOf } from '../page/useTradeSymbols';

/** Where an asset is traded: rupiah on the markets that stand out, a coin on its own latest one. */
export function tradablePairs(markets: ReadonlyMap<string, ProMarketTicker>, asset: string): ProMarketTicker[] {
  const pairs = isIndonesianRupiah(asset)
    ? HIGHLIGHTED_TRADING_PAIRS.map((symbol) => markets.get(symbol))
    : [[...markets.values()].findLast(({ symbol }) => assetsOf(symbol).base === asset)];
  const isOffered = ({ symbol }: ProMarketTicker) =>
    getFeatureStatus(ProProductFeatureControl.TRADE, { token: assetsOf(symbol).base }) !== FeatureFlagStatus.OFF;
  return pairs.filter((pair) => pair !== undefined).filter(isOffered);
}
