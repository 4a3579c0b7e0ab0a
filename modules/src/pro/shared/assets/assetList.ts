import { type ProAssetBalance, type ProSymbolReference, useProStore } from 'modules/pro/core/public';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { FeatureFlagStatus, featureControlStore } from 'packages/navigation/featureControl';

/** One asset of the Pro wallet, with its code. */
export type OwnedAsset = ProAssetBalance & { currencySymbol: string };

type Options = {
  userAsset: ReadonlyMap<string, ProAssetBalance>;
  /** These two come first, whether or not the customer has any. */
  currencySymbol?: string;
  pairSymbol?: string;
  isShowAllAssets?: boolean;
};

/** What the exchange offers of the customer's assets. */
export function transformAssetList({
  userAsset,
  currencySymbol,
  pairSymbol,
  isShowAllAssets = false,
}: Options): OwnedAsset[] {
  const { tokens } = featureControlStore.getState();
  const codes = new Set([currencySymbol, pairSymbol, ...(isShowAllAssets ? userAsset.keys() : [])]);
  return [...codes].flatMap((code = '') => {
    const asset = userAsset.get(code);
    const status = tokens[code]?.status;
    return asset && status && status !== FeatureFlagStatus.OFF ? { ...asset, currencySymbol: code } : [];
  });
}

/** With how many decimals an asset is counted, by whichever of its pairs. */
export const assetDecimalsIn = (symbols: ReadonlyMap<string, ProSymbolReference> | null, code: string): number =>
  [...(symbols?.values() ?? [])].find(({ baseAsset }) => baseAsset === code)?.sizeDecimals ?? K_MAX_DP_WALLET;

export const useAssetDecimals = (code: string): number =>
  useProStore(({ reference }) => assetDecimalsIn(reference.symbols, code));
