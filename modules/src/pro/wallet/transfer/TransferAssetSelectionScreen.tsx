/*
 * Lists what can be moved out of one source wallet, narrows it by typed text and hands the chosen
 * symbol back to the opener. The route brings source and onSelectedAsset; useTransferAssets loads
 * and sorts, findTransferAssets filters, and a press on a row calls the callback and then goes
 * back. The text in the field and the text searched for are kept apart, so filtering follows the
 * settled one.
 */
import { useNavigation } from '@react-navigation/native';
import { formatRupiah, WalletLogoV2 } from 'modules/coins/public';
import { useMarketRules } from 'modules/pro/core/live/public';
import { isIndonesianRupiah, K_TRANSFER_ASSET_SELECTION_TEST_LABEL } from 'modules/pro/core/public';
import { MaintenanceBadge, NothingToReceiveWith, useAssetDecimals } from 'modules/pro/shared/public';
import { AssetPairSearchTextInput } from 'modules/shared/form/AssetPairSearchTextInput';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ScreenContainer, TouchableList } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { Box, HeaderTitleWithSubtitle, Text, useNavigationHeader } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { useSettled } from 'packages/utils/useSettled';
import { memo, useCallback, useMemo, useState } from 'react';
import { findTransferAssets, type TransferAsset } from './assets';
import { useTransferAssets } from './queries';
import type { OwnWallet } from './wallets';

const { ET_SEARCH, LIST_ASSET, LBL_BASE_BALANCE, LBL_QUOTE_BALANCE } = K_TRANSFER_ASSET_SELECTION_TEST_LABEL;
const DIMMED = 0.5;

/** Chooses what is moved between the customer's own wallets. */
export default function TransferAssetSelectionScreen() {
  const { navigationService, route, t } = useCommonProps<'TransferAssetSelectionScreen'>();
  const { source, onSelectedAsset } = route.params;
  const title = t('pro.transfer.select.title');
  // Any source other than RETAIL gets the pro_to_dovra text.
  const subtitle = t(`pro.transfer.select.subtitle.${source === 'RETAIL' ? 'dovra_to_pro' : 'pro_to_dovra'}`);
  useNavigationHeader({
    navigation: useNavigation(),
    title,
    headerTitle: useCallback(() => <HeaderTitleWithSubtitle title={title} subtitle={subtitle} />, [title, subtitle]),
  });
  useMarketRules();

  const assets = useTransferAssets(source);
  const [typed, type] = useState('');
  // The field shows typed at once, while the filter and the choice of empty message wait for this
  // settled copy.
  const searched = useSettled(typed);
  // Undefined and null pass through unchanged, so a list that is still loading isn't mistaken for
  // one without hits. A blank search keeps all assets, except that for PRO those without a Pro
  // holding are still dropped.
  const found = useMemo(
    () => assets.data && findTransferAssets(assets.data, searched, source),
    [assets.data, searched, source],
  );
  // Kept stable between renders because it goes to each memoized row; a new function on every
  // keystroke would redraw them all.
  const choose = useCallback(
    (symbol: string) => {
      // The choice is handed over before the screen leaves, so the opener has been told the symbol
      // by the time it is seen again.
      onSelectedAsset(symbol);
      void navigationService.back();
    },
    [navigationService, onSelectedAsset],
  );
  // The query's own states are kept and only its data is replaced by the filtered list. The empty
  // message depends on the trimmed search, just as findTransferAssets trims it: a few spaces count
  // as no search and give the plain "no asset" text, while a real keyword is repeated in the "not
  // found" title.
  const list = useListOf(
    { ...assets, data: found },
    {
      loading: (
        <Box px="m">
          <RowShapes length={8} />
        </Box>
      ),
      empty: searched.trim() ? (
        <EmptyState
          title={t('pro.receive.search_not_found.title', { keyword: typed })}
          text={t('pro.receive.search_not_found.desc')}
        />
      ) : (
        <EmptyState title={t('pro.send.label.no_asset')} />
      ),
    },
  );
  // Null is the answer for a customer who has to verify their identity first; undefined is not,
  // and goes on to the list. The check stands below all hooks, since returning above one of them
  // would change the number of hooks between renders.
  if (assets.data === null) return <NothingToReceiveWith text={t('pro.transfer.verify.desc')} />;
  return (
    <ScreenContainer safeAreaTop={false}>
      <AssetPairSearchTextInput
        value={typed}
        onChangeText={type}
        placeholderText={t('pro.depowd.search')}
        showCancelButton={false}
        containerProps={{ mb: 'm' }}
        testID={ET_SEARCH}
      />
      <StyledFlatList
        data={found ?? undefined}
        keyExtractor={({ symbol }) => symbol}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        renderItem={({ item }) => <AssetRow asset={item} source={source} onPress={choose} />}
        {...list}
        ListHeaderComponent={found?.length ? <AssetListHeader source={source} /> : undefined}
      />
    </ScreenContainer>
  );
}

type Source = { source: OwnWallet };

function AssetListHeader({ source }: Source) {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" justifyContent="space-between" px="m" pb="xxs">
      <Text variant="label12" color="inkTertiary">
        {t('pro.withdraw.asset.label')}
      </Text>
      <Text variant="label12" color="inkTertiary">
        {t(source === 'RETAIL' ? 'pro.transfer.available.dovra' : 'pro.transfer.available.pro')}
      </Text>
    </Box>
  );
}

type RowProps = Source & { asset: TransferAsset; onPress: (symbol: string) => void };

/**
 * Redraws only when asset, source or onPress changes. The filter passes on the same asset objects
 * without copying them, so a row that stays in the list during a search isn't drawn again.
 */
const AssetRow = memo(function AssetRow({ asset, source, onPress }: RowProps) {
  const { t } = useTranslation();
  const { symbol, status } = asset;
  const decimals = useAssetDecimals(symbol);
  // For PRO the filter has already removed assets without a Pro holding, so the fallback to retail
  // serves the other sources. The value is a Decimal object, so a worth of zero is still shown;
  // the second line goes only when the value is missing or the asset is rupiah itself.
  const { amount, value } = (source === 'PRO' ? asset.pro : undefined) ?? asset.retail;
  // The same test on status disables the press, so a dimmed row is one that can't be chosen. The
  // line under the symbol follows its own rule: it stays at full strength for NOT_AVAILABLE,
  // because there it gives the reason.
  const opacity = status === 'AVAILABLE' ? 1 : DIMMED;
  const elsewhere =
    source === 'RETAIL' ? 'pro.transfer.label.not_available' : 'pro.transfer.label.not_available_retail';
  return (
    <TouchableList
      flexDirection="row"
      alignItems="center"
      gap="s"
      minHeight={56}
      px="m"
      py="xs"
      borderBottomWidth={1}
      borderColor="canvasSecondary"
      disabled={status !== 'AVAILABLE'}
      onPress={() => onPress(symbol)}
      testID={LIST_ASSET.replace('$assetName', symbol.toLowerCase())}
    >
      <Box opacity={opacity}>
        <WalletLogoV2 data={{ ...asset, currency_group: symbol }} width={24} height={24} />
      </Box>
      <Box flex={1}>
        <Box flexDirection="row" alignItems="center" gap="xs">
          <Text fontFamily="Inter-SemiBold" opacity={opacity}>
            {symbol}
          </Text>
          {status === 'MAINTENANCE' && <MaintenanceBadge textVariant="label10" />}
        </Box>
        <Text variant="label12" color="inkTertiary" numberOfLines={1} opacity={status === 'MAINTENANCE' ? DIMMED : 1}>
          {status === 'NOT_AVAILABLE' ? t(elsewhere) : asset.name}
        </Text>
      </Box>
      <Box alignItems="flex-end" opacity={opacity}>
        <Text variant="label14" fontFamily="Inter-Medium" testID={LBL_BASE_BALANCE}>
          {formatNumber(amount, decimals)}
        </Text>
        {value && !isIndonesianRupiah(symbol) && (
          <Text variant="label12" color="inkTertiary" testID={LBL_QUOTE_BALANCE}>
            {formatRupiah(value)}
          </Text>
        )}
      </Box>
    </TouchableList>
  );
});
