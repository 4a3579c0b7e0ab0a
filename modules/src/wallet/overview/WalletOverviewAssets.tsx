/*
 * Keeps the chosen sorting and draws the assets by it, one expandable row each. A press on a
 * header replaces the sorting, and the next render sorts the assets again before they reach the
 * list.
 */
import { SortableHeader, type Sorting } from 'modules/shared/controls/SortableHeader';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { Document } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';
import type { UnifiedWallet } from './joinWallets';
import { type SortField, sortAssets } from './sortAssets';
import { WalletOverviewAssetItem } from './WalletOverviewAssetItem';

/** All currencies that the customer holds anywhere. */
export function WalletOverviewAssets({ assets }: Pick<UnifiedWallet, 'assets'>) {
  // Starts with the largest total on top.
  const [sorting, setSorting] = useState<Sorting<SortField>>({ field: 'total', isAscending: false });
  // Both headers get the same state and setter, so sorting by name ends sorting by total.
  const header = { sorting, onPress: setSorting };
  // With the symbol as key, an open row stays with its currency when sorting moves it; symbols
  // therefore have to be unique among the assets.
  return (
    <StyledFlatList
      data={sortAssets(assets, sorting)}
      keyExtractor={({ symbol }) => symbol}
      renderItem={({ item }) => <WalletOverviewAssetItem asset={item} />}
      ListHeaderComponent={
        <Box flexDirection="row" justifyContent="space-between" px="m" pt="s">
          <SortableHeader {...header} field="name" label="pro.wallet.asset.label" />
          <SortableHeader {...header} field="total" label="pro.wallet.total.label" />
        </Box>
      }
      ListEmptyComponent={<Empty />}
    />
  );
}

function Empty() {
  const { t } = useTranslation();
  // The icon takes a plain colour value, while Text accepts the name of a theme colour.
  const { colors } = useTheme();
  return (
    <Box height={160} alignItems="center" justifyContent="center" gap="xs">
      <Document width={32} height={32} color={colors.inkTertiary} />
      <Text color="inkSecondary">{t('wallet.empty.title')}</Text>
    </Box>
  );
}
