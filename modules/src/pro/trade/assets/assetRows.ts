import type { ProAssetBalance } from 'modules/pro/core/public';
import { type OwnedAsset, transformAssetList } from 'modules/pro/shared/public';

/** The two assets of a market, and behind them whatever else the customer has, the most valuable first. */
export function assetRows(userAsset: ReadonlyMap<string, ProAssetBalance>, base: string, quote: string) {
  const assets = transformAssetList({ userAsset, currencySymbol: base, pairSymbol: quote, isShowAllAssets: true });
  const isOfMarket = ({ currencySymbol }: OwnedAsset) => currencySymbol === base || currencySymbol === quote;
  return {
    head: assets.filter(isOfMarket),
    others: assets
      .filter((asset) => !isOfMarket(asset) && asset.balance.gt(0))
      .sort((one, other) => other.balanceFiatValue.comparedTo(one.balanceFiatValue) ?? 0),
  };
}
