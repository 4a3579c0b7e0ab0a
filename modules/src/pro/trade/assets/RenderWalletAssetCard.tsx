/*
 * Maps one owned asset onto the shared `UserAssetCard`: balance and free amount, each with its
 * value in fiat. Rupiah gets no second figure for what is available, as its amount is its value
 * already. The card's own identity guard is switched off, and a press hands back the asset's
 * symbol.
 */
import { isIndonesianRupiah } from 'modules/pro/core/public';
import { type OwnedAsset, UserAssetCard } from 'modules/pro/shared/public';
import { ProProductFeatureControl } from 'packages/navigation/featureControl';

type Props = {
  asset: OwnedAsset;
  /**
   * Has no default, so leaving it out passes undefined on to `UserAssetCard`; the option button is
   * shown unless it is refused.
   */
  isHideable?: boolean;
  isShowOptionButton?: boolean;
  onPress: (symbol: string) => void;
};

/** One asset with all of it and what is free of it. */
export const RenderWalletAssetCard = ({ asset, isHideable, isShowOptionButton = true, onPress }: Props) => (
  <UserAssetCard
    symbol={asset.currencySymbol}
    name={asset.name}
    total={{ amount: asset.balance, value: asset.balanceFiatValue }}
    available={{ amount: asset.available, value: asset.availableFiatValue }}
    showAvailableInUserCurrency={!isIndonesianRupiah(asset.currencySymbol)}
    featureId={ProProductFeatureControl.STATUS}
    isHideable={isHideable}
    isShowOptionButton={isShowOptionButton}
    withKYCGuard={false}
    onPress={() => onPress(asset.currencySymbol)}
  />
);
