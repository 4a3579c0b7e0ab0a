import { WalletOverviewAssetLogo } from 'modules/coins/public';
import { type ComponentProps, memo } from 'react';
import { K_MARKET_PAIR_IDRT } from '../constants';
import { isIndonesianRupiah } from '../formats/rupiah';
import { useProStore } from '../stores/useProStore';

type Props = Omit<ComponentProps<typeof WalletOverviewAssetLogo>, 'assetProperties'> & {
  assetType?: 'token' | 'network';
};

/** The logo of an asset or a network, as Pro has it; a plain one for what it doesn't know. */
export const ProAssetLogo = memo(function ProAssetLogo({
  symbol,
  assetType = 'token',
  width = 32,
  height = 32,
  ...props
}: Props) {
  const code = isIndonesianRupiah(symbol) ? K_MARKET_PAIR_IDRT : symbol;
  const properties = useProStore(({ assetProperties }) => assetProperties[`${assetType}s`]?.[code]);
  return <WalletOverviewAssetLogo {...props} {...{ width, height }} symbol={code} assetProperties={properties} />;
});
