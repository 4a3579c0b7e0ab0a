import { formatSettlementAsset, formatUnderlyingAsset, usePerpsInstrument } from 'modules/pro/core/public';

/** What a futures market trades, and what it is paid in. */
export function useMarketAssets(symbol: string) {
  const { underlying_asset, settlement_asset } = usePerpsInstrument(symbol);
  return {
    underlying: formatUnderlyingAsset(symbol, underlying_asset),
    settlement: formatSettlementAsset(settlement_asset),
  };
}
