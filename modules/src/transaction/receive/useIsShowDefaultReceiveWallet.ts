/*
 * Decides whether the customer can choose a wallet for what arrives on a network. The asset has to
 * be traded, its feature status live and the network known by name; the list of withdrawal assets
 * can only rule it out once it has loaded.
 */
import { useQuerySymbolsReference } from 'modules/pro/core/public';
import { useQueryNetworkReference, useQueryWithdrawalAssetList } from 'modules/pro/shared/public';
import { useMount } from 'modules/shared/controls/useMount';
import { FeatureFlagStatus, ProProductFeatureControl, useFeatureControl } from 'packages/navigation/featureControl';
import { FEATURE_FLAG_CHECK_EVENT, featureControlEvent } from 'packages/network';

/** Whether what comes in on a network can go to the Pro wallet, so that there is something to choose. */
export function useIsShowDefaultReceiveWallet({
  currencyGroup,
  networkName,
}: {
  currencyGroup: string;
  networkName: string;
}): boolean {
  const asset = currencyGroup === 'IDRT' ? 'IDR' : currencyGroup;
  useMount(() => featureControlEvent.next({ name: FEATURE_FLAG_CHECK_EVENT }));
  const { getFeatureStatus } = useFeatureControl();
  const { data: symbols } = useQuerySymbolsReference();
  // The part before the dash is the asset: "BTC-IDR" counts for "BTC". The rupiah passes without
  // this test. Until the symbols arrive other assets count as not traded, which keeps the network
  // query disabled.
  const isTraded = asset === 'IDR' || symbols?.some(({ symbol }) => symbol.split('-')[0] === asset);
  const { data: networks } = useQueryNetworkReference({ asset, enabled: Boolean(isTraded) });
  const { data: assets } = useQueryWithdrawalAssetList();
  return (
    getFeatureStatus(ProProductFeatureControl.STATUS, { token: asset }) === FeatureFlagStatus.LIVE &&
    (!assets || assets.some((known) => known.asset === asset)) &&
    Boolean(networks?.some(({ name }) => name === networkName))
  );
}
