import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { Document, Sort, SortDown, SortUp } from 'packages/icons';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';
import type { UnifiedWallet } from './joinWallets';
import { type SortField, type Sorting, sortAssets } from './sortAssets';
import { WalletOverviewAssetItem } from './WalletOverviewAssetItem';

/** All currencies that the customer holds anywhere. */
export function WalletOverviewAssets({ assets }: Pick<UnifiedWallet, 'assets'>) {
  const [sorting, setSorting] = useState<Sorting>({ field: 'total', isAscending: false });
  const header = { sorting, onPress: setSorting };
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

type HeaderProps = { field: SortField; label: string; sorting: Sorting; onPress: (sorting: Sorting) => void };

/** Sorts by its column: downwards first, then the other way round with each press. */
function SortableHeader({ field, label, sorting, onPress }: HeaderProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const isActive = sorting.field === field;
  const Icon = isActive ? (sorting.isAscending ? SortUp : SortDown) : Sort;
  const color = isActive ? 'inkPrimary' : 'inkTertiary';
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xxxs"
      minHeight={28}
      hitSlop={8}
      accessibilityState={{ selected: isActive }}
      onPress={() => onPress({ field, isAscending: isActive && !sorting.isAscending })}
    >
      <Text variant="label12" color={color}>
        {t(label)}
      </Text>
      <Icon width={14} height={14} color={colors[color]} />
    </TouchableOpacity>
  );
}

function Empty() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box height={160} alignItems="center" justifyContent="center" gap="xs">
      <Document width={32} height={32} color={colors.inkTertiary} />
      <Text color="inkSecondary">{t('wallet.empty.title')}</Text>
    </Box>
  );
}
