/*
 * A searchable list of currencies, shared by the screens that pick a coin. The caller hands in the
 * whole query state, and the list filters its data by the settled text, not by each keystroke. The
 * filtered rows then replace the data in that state, so one `Section` can draw loading, failure
 * and "nothing found" whenever no row is left. Pulling down refetches through the query group and
 * not through the state handed in. `currencyGroup` is the row key, so it must not occur twice in
 * the data.
 */
import { type SupportedCurrency, WalletLogo } from 'modules/coins/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { type QueryState, useGroupQuery } from 'packages/network';
import { Box, Cell } from 'packages/tessel-ui';
import { SearchBar } from 'packages/tessel-ui/fields/SearchBar';
import { useSettled } from 'packages/utils/useSettled';
import { type ReactNode, useMemo, useState } from 'react';

type Props<Asset> = {
  of: QueryState<Asset[]>;
  placeholder: string;
  /** What stands under the code. */
  subtitleOf: (asset: Asset) => string;
  /** What stands at the end of a row. */
  renderEnd?: (asset: Asset) => ReactNode;
  /** Where nothing matches. */
  renderEmpty?: (searched: string) => ReactNode;
  /** With the asset's name behind it. */
  testID: string;
  onSelect: (asset: Asset) => void;
};

/** Chooses a currency by its code or its name. */
export function AssetList<Asset extends SupportedCurrency>({
  of: assets,
  placeholder,
  subtitleOf,
  renderEnd,
  renderEmpty,
  testID,
  onSelect,
}: Props<Asset>) {
  const [typed, type] = useState('');
  // The search bar shows `typed` at once, while the filter works on this trimmed value. Spaces
  // around the text therefore don't hide matches.
  const searched = useSettled(typed).trim();
  const { isRefresh, refetchAll } = useGroupQuery();
  // Stays undefined until there is data, which is different from an empty list: the first is still
  // loading, the second has no match.
  const found = useMemo(() => assets.data?.filter(holds(searched)), [assets.data, searched]);
  return (
    <ScreenContainer safeAreaTop={false}>
      <Box px="m" py="xs">
        <SearchBar
          value={typed}
          onChangeText={type}
          onClear={() => type('')}
          placeholder={placeholder}
          testID="input-search-asset"
        />
      </Box>
      <StyledFlatList
        data={found}
        keyExtractor={({ currencyGroup }) => currencyGroup}
        keyboardShouldPersistTaps="handled"
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        renderItem={({ item }) => (
          <Cell
            icon={<WalletLogo wallet={item} width={32} height={32} />}
            title={item.currencyGroup}
            description={subtitleOf(item)}
            value={renderEnd?.(item)}
            onPress={() => onSelect(item)}
            testIDProps={{ cell: `${testID}-${item.name}` }}
          />
        )}
        ListEmptyComponent={
          <Section
            of={{ ...assets, data: found }}
            isWide
            loading={
              <Box px="m">
                <RowShapes length={8} />
              </Box>
            }
            empty={renderEmpty?.(searched)}
          />
        }
      />
    </ScreenContainer>
  );
}

const holds = (searched: string) => {
  // Lowered once per search, not once per row. "BIT" finds Bitcoin by its name and "tc" finds BTC
  // by its code; an empty search is contained in everything and so keeps the full list.
  const wanted = searched.toLowerCase();
  return ({ currencyGroup, name }: SupportedCurrency) =>
    currencyGroup.toLowerCase().includes(wanted) || name.toLowerCase().includes(wanted);
};
