/*
 * Lists the assets of the Pro wallet, narrows them down by what is typed and hands the code of the
 * pressed one to `onSelect`. Text runs from `typed` through `searched` into `found`, which feeds
 * both the list and the `Section` that stands in for it when there are no rows. `isForSending`
 * turns the same list into one of balances, with its own order, headings and names.
 */
import { useMarketRules } from 'modules/pro/core/live/public';
import { isIndonesianRupiah, K_MARKET_PAIR_USDT, renameIDRT, renameToIDR, useProStore } from 'modules/pro/core/public';
import { AssetPairSearchTextInput } from 'modules/shared/form/AssetPairSearchTextInput';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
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
  /** Lets the customer choose what is in maintenance, too: nothing moves yet. */
  isForLater?: boolean;
  /** Shows how much of each there is to send, the most first. */
  isForSending?: boolean;
  /** Stands above the list until something is searched for. */
  renderHistory?: (assets: ListedAsset[], choose: (code: string) => void) => ReactNode;
  /** `isSearched` tells whether the customer had typed something. */
  onSelect: (code: string, isSearched: boolean) => void;
};

/** Chooses one of the assets that the Pro wallet can hold. */
export function ProAssetPicker({
  rupiahName,
  isForLater = false,
  isForSending = false,
  renderHistory,
  onSelect,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Called for its effect alone; nothing it returns is used here.
  useMarketRules();
  // May not be there yet. A row then falls back on the name from the asset list; for rupiah,
  // `rupiahName` goes before both.
  const tokens = useProStore(({ assetProperties }) => assetProperties.tokens);
  // Its data has three states: `undefined` while there is no answer, `null` for whoever has to log
  // in or verify first, and otherwise the list.
  const assets = useQueryWithdrawalAssetList();
  const [typed, type] = useState('');
  // The list and its "not found" text go by `searched`, but the history above them goes by `typed`
  // and so disappears at the first letter.
  const searched = useSettled(typed);
  const found = useMemo(() => {
    const all = assets.data && findAssets(assets.data, searched);
    // Amounts are compared as numbers: 10 comes before 9, which as text would be the other way
    // round. A comparison without a result counts as equal. Both branches turn `null` into
    // `undefined`, so `found` is either a list or not there.
    return isForSending
      ? all?.sort((one, other) => bn(other.available).comparedTo(one.available) ?? 0)
      : (all ?? undefined);
  }, [assets.data, searched, isForSending]);
  const choose = (code: string) => {
    type('');
    // `typed` is still the text of this render, although it has just been cleared: after a search
    // for "bt" this passes `true`. A choice from the history passes `false`, as the history shows
    // only while nothing is typed.
    onSelect(code, typed !== '');
  };
  // Has to stay below all hooks, whose number may not change between renders. Only `null` ends
  // here; `undefined` goes on to the list, which shows shapes or the failure in place of rows.
  if (assets.data === null) return <NothingToReceiveWith text={isForSending ? t('pro.send.verify.desc') : undefined} />;
  // An asset in maintenance is marked in either case, but can be pressed only with `isForLater`.
  // Any other status than "AVAILABLE" also disables the row without that flag. A missing
  // `notional` counts as a value of 0.
  return (
    <ScreenContainer safeAreaTop={false}>
      <TransferFeatureNotice />
      <AssetPairSearchTextInput
        value={typed}
        onChangeText={type}
        placeholderText={t('general.placeholder.search_asset')}
        showCancelButton={false}
        containerProps={{ mb: 'm' }}
        testID={isForSending ? 'et-search' : 'input-search-asset'}
      />
      {typed === '' && renderHistory?.(assets.data ?? [], choose)}
      {isForSending && found && (
        <Box flexDirection="row" justifyContent="space-between" gap="s" px="m" pb="xs">
          <Text variant="label12" color="inkTertiary">
            {t('pro.withdraw.asset.label')}
          </Text>
          <Text variant="label12" color="inkTertiary">
            {t('pro.withdraw.available_balance.label')}
          </Text>
        </Box>
      )}
      <StyledFlatList
        data={found}
        keyExtractor={({ asset }) => asset}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        renderItem={({ item: { asset, name, status, available, notional } }) => (
          <UserAssetCard
            symbol={isForSending ? renameToIDR(asset) : renameIDRT(asset)}
            name={(isIndonesianRupiah(asset) && rupiahName) || tokens?.[asset]?.name || name}
            isMaintenance={status === 'MAINTENANCE'}
            disabled={!isForLater && status !== 'AVAILABLE'}
            {...(isForSending
              ? {
                  available: { amount: bn(available), value: bn(notional?.value ?? 0) },
                  isHideable: false,
                  showAvailableInUserCurrency: asset !== K_MARKET_PAIR_USDT,
                }
              : { RightDecorator: <ChevronRight width={20} height={20} color={colors.inkTertiary} aria-hidden /> })}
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
            isWide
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
