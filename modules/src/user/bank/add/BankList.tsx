/*
 * Shows a searchable list that both tabs share; they bring the query, the texts and what a press
 * does. Typing filters the entries that are already loaded and asks for nothing new. When there is
 * no row to show, Section tells loading from a search without a match.
 */
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { RefreshControl } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { type QueryState, useGroupQuery } from 'packages/network';
import { Box, Cell, Image, Text } from 'packages/tessel-ui';
import { SearchBar } from 'packages/tessel-ui/fields/SearchBar';
import { useMemo, useState } from 'react';
import { Keyboard } from 'react-native';
import type { Bank } from '../api';

/**
 * EWalletTab sets the flag, which labels a row and disables it. BankTab leaves it out, so its rows
 * can all be pressed.
 */
type Entry = Bank & { isAlreadyAdded?: boolean };
type Props = {
  /**
   * The whole state of the query and not just its list, because Section needs to know why there
   * are no rows.
   */
  of: QueryState<Entry[]>;
  placeholder: string;
  emptyText: string;
  searchTestID: string;
  onItemPress: (bank: Bank) => void;
};

/** Banks or e-wallets, found by their names. */
export function BankList({ of: banks, placeholder, emptyText, searchTestID, onItemPress }: Props) {
  const { t } = useTranslation();
  const [searched, search] = useState('');
  const { isRefresh, refetchAll } = useGroupQuery();
  const found = useMemo(() => {
    const wanted = searched.toLowerCase();
    // Case doesn't count and any part of a name will do: "man" finds "MANDIRI", and an empty
    // search finds everything. Without data the result stays undefined and not an empty list, so
    // loading isn't taken for "not found".
    return banks.data?.filter(({ name }) => name.toLowerCase().includes(wanted));
  }, [banks.data, searched]);
  // The search bar has to stay outside the list: the list's key changes with each letter, which
  // mounts it anew, and a field inside it would lose its focus while somebody types.
  return (
    <Box flex={1}>
      <Box px="m" py="s">
        <SearchBar
          value={searched}
          onChangeText={search}
          onClear={() => search('')}
          placeholder={placeholder}
          testID={searchTestID}
        />
      </Box>
      <StyledFlatList
        // What was found stands at the top, wherever somebody had scrolled to, and its first rows are soon drawn.
        key={searched}
        data={found}
        keyExtractor={({ id }) => id}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        renderItem={({ item }) => (
          <Cell
            icon={item.logo ? <Image source={item.logo} width={32} height={32} borderRadius="xs" /> : undefined}
            title={item.name}
            description={item.isAlreadyAdded && t('withdraw.ewallet.added.label')}
            disabled={item.isAlreadyAdded}
            decoration={{ variant: 'icon-button' }}
            onPress={() => {
              // With taps set to "handled", a press reaches the row at once and leaves the
              // keyboard open, so it is put away here before the next screen or sheet comes.
              Keyboard.dismiss();
              onItemPress(item);
            }}
            testIDProps={{ cell: `btn-${item.bank_id}`, title: 'lbl-bank-name' }}
          />
        )}
        ListEmptyComponent={
          <Section
            of={{ ...banks, data: found }}
            isWide
            loading={
              <Box px="m">
                <RowShapes length={8} />
              </Box>
            }
            empty={
              <Text textAlign="center" color="inkSecondary" m="xl" testID="lbl-bank-not-found">
                {emptyText}
              </Text>
            }
          />
        }
      />
    </Box>
  );
}
