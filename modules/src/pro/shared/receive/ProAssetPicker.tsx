import { useMarketRules } from 'modules/pro/core/live/public';
import { isIndonesianRupiah, renameIDRT, useProStore } from 'modules/pro/core/public';
import { AssetPairSearchTextInput } from 'modules/shared/form/AssetPairSearchTextInput';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons';
import { Box, useTheme } from 'packages/tessel-ui';
import { useSettled } from 'packages/utils/useSettled';
import { type ReactNode, useMemo, useState } from 'react';
import { UserAssetCard } from '../assets/UserAssetCard';
import { findAssets } from './findAssets';
import { NothingToReceiveWith } from './NothingToReceiveWith';
import { type ListedAsset, useQueryWithdrawalAssetList } from './proWallet';
import { TransferFeatureNotice } from './TransferFeatureNotice';

type Props = {
  /** Under the name of an asset that comes or goes as a token. */
  rupiahName?: string;
  /** Also what is in maintenance: nothing moves yet. */
  isForLater?: boolean;
  /** Stands above the list until something is searched for. */
  renderHistory?: (assets: ListedAsset[], choose: (code: string) => void) => ReactNode;
  /** `isSearched` tells whether the customer had typed something. */
  onSelect: (code: string, isSearched: boolean) => void;
};

/** Chooses one of the assets that the Pro wallet can hold. */
export function ProAssetPicker({ rupiahName, isForLater = false, renderHistory, onSelect }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  useMarketRules();
  const tokens = useProStore(({ assetProperties }) => assetProperties.tokens);
  const assets = useQueryWithdrawalAssetList();
  const [typed, type] = useState('');
  const searched = useSettled(typed);
  const found = useMemo(() => (assets.data ? findAssets(assets.data, searched) : undefined), [assets.data, searched]);
  const choose = (code: string) => {
    type('');
    onSelect(code, typed !== '');
  };
  if (assets.data === null) return <NothingToReceiveWith />;
  return (
    <ScreenContainer safeAreaTop={false}>
      <TransferFeatureNotice />
      <AssetPairSearchTextInput
        value={typed}
        onChangeText={type}
        placeholderText={t('general.placeholder.search_asset')}
        showCancelButton={false}
        containerProps={{ mb: 'm' }}
        testID="input-search-asset"
      />
      {typed === '' && renderHistory?.(assets.data ?? [], choose)}
      <StyledFlatList
        data={found}
        keyExtractor={({ asset }) => asset}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        renderItem={({ item: { asset, name, status } }) => (
          <UserAssetCard
            symbol={renameIDRT(asset)}
            name={(isIndonesianRupiah(asset) && rupiahName) || tokens?.[asset]?.name || name}
            isMaintenance={status === 'MAINTENANCE'}
            disabled={!isForLater && status !== 'AVAILABLE'}
            RightDecorator={<ChevronRight width={20} height={20} color={colors.inkTertiary} aria-hidden />}
            showDivider
            onPress={() => choose(asset)}
          />
        )}
        ListEmptyComponent={
          <Section
            of={{ ...assets, data: found }}
            loading={
              <Box px="m">
                <RowShapes length={8} />
              </Box>
            }
            failed={(retry) => <ErrorCard ctaAction={retry} style={{ margin: 16 }} />}
            empty={
              searched ? (
                <EmptyState
                  title={t('pro.receive.search_not_found.title', { keyword: searched })}
                  text={t('pro.receive.search_not_found.desc')}
                />
              ) : (
                <EmptyState title={t('pro.send.label.no_asset')} />
              )
            }
          />
        }
      />
    </ScreenContainer>
  );
}
