import { RowShapes } from 'modules/shared/rows/RowShapes';
import { RefreshControl } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { type QueryState, useGroupQuery } from 'packages/network';
import { Box, Cell, Image, Text } from 'packages/tessel-ui';
import { SearchBar } from 'packages/tessel-ui/fields/SearchBar';
import { memo, useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { Bank } from '../routes';

type Entry = Bank & { isAlreadyAdded?: boolean };
type Props = {
  of: QueryState<Entry[]>;
  placeholder: string;
  emptyText: string;
  searchTestID: string;
  onItemPress: (bank: Bank) => void;
};

/** Banks or e-wallets, found by their names. */
export function BankList({ of: banks, placeholder, emptyText, searchTestID, onItemPress }: Props) {
  const [searched, search] = useState('');
  const { isRefresh, refetchAll } = useGroupQuery();
  const found = useMemo(() => {
    const wanted = searched.toLowerCase();
    return banks.data?.filter(({ name }) => name.toLowerCase().includes(wanted));
  }, [banks.data, searched]);

  // Rows keep one handler for good, so that a letter draws only those that it brings.
  const latest = useRef(onItemPress);
  useLayoutEffect(() => {
    latest.current = onItemPress;
  });
  const choose = useCallback((bank: Bank) => {
    Keyboard.dismiss();
    latest.current(bank);
  }, []);
  const renderRow = useCallback(({ item }: { item: Entry }) => <BankRow bank={item} onPress={choose} />, [choose]);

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
        data={found}
        keyExtractor={({ id }) => id}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        renderItem={renderRow}
        ListEmptyComponent={
          <Section
            of={{ ...banks, data: found }}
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

const BankRow = memo(function BankRow({ bank, onPress }: { bank: Entry; onPress: (bank: Bank) => void }) {
  const { t } = useTranslation();
  return (
    <Cell
      icon={bank.logo ? <Image source={bank.logo} width={32} height={32} borderRadius="xs" /> : undefined}
      title={bank.name}
      description={bank.isAlreadyAdded && t('withdraw.ewallet.added.label')}
      disabled={bank.isAlreadyAdded}
      decoration={{ variant: 'icon-button' }}
      onPress={() => onPress(bank)}
      testIDProps={{ cell: `btn-${bank.bank_id}`, title: 'lbl-bank-name' }}
    />
  );
});
