import { useProStore, useQueryAssets } from 'modules/pro/core/public';
import { type OwnedAsset, transformAssetList } from 'modules/pro/shared/public';
import { UnderBlack } from 'modules/pro/shared/wallet/public';
import { openAsset, RenderWalletAssetCard } from 'modules/pro/trade/assets/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { useFeatureControl } from 'packages/navigation/featureControl';
import { Box } from 'packages/tessel-ui';
import { type ReactElement, useMemo } from 'react';
import { sortWallet, type WalletSorting } from './sortWallet';

/** What the exchange offers in the Pro spot wallet, with all that the customer has of it. */
function useUserWalletList(sorting: WalletSorting) {
  const query = useQueryAssets();
  const assets = useProStore((store) => store.assets.assets);
  // Which of them the exchange offers.
  const { status } = useFeatureControl();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rows are read from what it offers
  const data = useMemo(
    () => assets && sortWallet(transformAssetList({ userAsset: assets, isShowAllAssets: true }), sorting),
    [assets, sorting, status],
  );
  return { ...query, data: data ?? undefined };
}

const renderAsset = ({ item }: { item: OwnedAsset }) => (
  <RenderWalletAssetCard asset={item} isShowOptionButton={false} onPress={openAsset} />
);

type Props = { sorting: WalletSorting; head: ReactElement };

/** The assets of the Pro spot wallet. A press shows what can be done with one. */
export function WalletAssetList({ sorting, head }: Props) {
  const assets = useUserWalletList(sorting);
  const list = useListOf(assets, { loading: <Loading /> });
  return (
    <UnderBlack>
      {(paper) => (
        <StyledFlatList
          data={assets.data}
          keyExtractor={({ currencySymbol }) => currencySymbol}
          renderItem={renderAsset}
          {...list}
          ListHeaderComponent={head}
          contentContainerStyle={paper}
        />
      )}
    </UnderBlack>
  );
}

const Loading = () => (
  <Box px="m">
    <RowShapes length={5} />
  </Box>
);
