/*
 * Edits a draft of the history filter and hands it to the history screen as route parameters. The
 * day fields, the type input and the coin list each merge their change into the draft, and the
 * history learns of it only when the apply button navigates with it. The reset button navigates
 * with an empty filter instead. The coin list is the scrolling body and the other fields are its
 * header; the search text narrows that list but never becomes part of the filter.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { isFound, useQueryWallets } from 'modules/coins/public';
import type { TransactionHistoryFilter } from 'modules/records/public';
import { DayField } from 'modules/shared/pickers/DayField';
import { BottomSheetInput } from 'modules/shared/pickers/inputs';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { KeyboardAvoidingView, ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { Box, Button, SearchBar, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useDeferredValue, useState } from 'react';
import { TokenOption } from './TokenOption';
import { filterTypes } from './types';

/** Narrows the history down to some days, one kind of movement, one coin. */
export default function TransactionHistoryFilterScreen() {
  const { route, t, navigationService } = useCommonProps<'TransactionHistoryFilterScreen'>();
  useNavigationHeader({ navigation: useNavigation(), title: t('history.filter.header') });
  // The parameters only seed the draft on the first render; new parameters for a screen that is
  // already mounted would not change it. Opened without parameters, the draft is an empty object,
  // which means no restriction.
  const [filter, setFilter] = useState<TransactionHistoryFilter>(route.params ?? {});
  // Merges into the latest draft, so two changes in one batch don't overwrite each other. A field
  // is cleared only by naming it: with from and token set, change({ token: undefined }) keeps from
  // and drops token, while change({}) would drop nothing.
  const change = (changes: TransactionHistoryFilter) => setFilter((current) => ({ ...current, ...changes }));
  const [search, setSearch] = useState('');
  // The search bar shows every keystroke at once, while the list is filtered by this deferred
  // copy, so typing stays fluent when many coins have to render again. The empty state quotes the
  // same copy and so names the text that was really searched for.
  const searched = useDeferredValue(search);
  const catalogue = useQueryWallets();
  // The two days bound each other: the first is limited by the last, or by now if there is none,
  // and the last by the first and by now. The same day picked in both fields covers that whole
  // day, from 00:00:00.000 to 23:59:59.999 on the device's clock.
  const { from, to, token, transactionType } = filter;

  // The leading entry has an undefined type and stands for no restriction. A draft without a type
  // matches it in the find below, so the input shows its label instead of looking unfilled, and
  // choosing it clears the type again.
  const types = [
    { name: t('history.filter.all_types.label'), type: undefined },
    ...filterTypes.map((type) => ({ name: t(`history.filter.label.${type}`), type })),
  ];
  const show = (chosen: TransactionHistoryFilter) =>
    void navigationService.navigate('TransactionHistoryScreen', chosen);
  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAvoidingView flex={1}>
        <StyledFlatList
          data={(catalogue.data ?? []).filter((wallet) => isFound(wallet, searched))}
          keyExtractor={({ currencyGroup }) => currencyGroup}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ padding: 16 }}
          ListHeaderComponent={
            <>
              <Box flexDirection="row" gap="s" mb="m">
                <Box flex={1}>
                  <DayField
                    label={t('history.filter.from.label')}
                    placeholder={t('history.filter.any_day.placeholder')}
                    value={from && new Date(from)}
                    max={to ?? new Date()}
                    // The whole of the first day, and below the whole of the last.
                    onChange={(day) => change({ from: dayjs(day).startOf('day').toDate() })}
                    onClear={() => change({ from: undefined })}
                    isShowErrorMessage={false}
                  />
                </Box>
                <Box flex={1}>
                  <DayField
                    label={t('history.filter.to.label')}
                    placeholder={t('history.filter.any_day.placeholder')}
                    value={to && new Date(to)}
                    min={from}
                    max={new Date()}
                    onChange={(day) => change({ to: dayjs(day).endOf('day').toDate() })}
                    onClear={() => change({ to: undefined })}
                    isShowErrorMessage={false}
                  />
                </Box>
              </Box>
              <BottomSheetInput
                label={t('history.filter.type.label')}
                data={types}
                value={types.find(({ type }) => type === transactionType)}
                onChange={({ type }) => change({ transactionType: type })}
                isShowErrorMessage={false}
              />
              <Text fontFamily="Inter-SemiBold" mt="xl" mb="s" accessibilityRole="header">
                {t('history.filter.token.label')}
              </Text>
              <SearchBar
                value={search}
                onChangeText={setSearch}
                placeholder={t('settings.addressbook.placeholder')}
                containerProps={{ mb: 's' }}
              />
            </>
          }
          renderItem={({ item }) => (
            <TokenOption
              wallet={item}
              isChosen={item.currencyGroup === token?.currencyGroup}
              // A second press wants all coins again.
              onPress={() => change({ token: item.currencyGroup === token?.currencyGroup ? undefined : item })}
            />
          )}
          ListEmptyComponent={<Section of={catalogue}>{() => <EmptySearchComponent searchValue={searched} />}</Section>}
        />
        <Box flexDirection="row" gap="s" px="m" py="s" borderTopWidth={1} borderColor="outline">
          <Button variant="secondary" containerProps={{ flex: 1 }} onPress={() => show({})}>
            {t('history.filter.reset.cta')}
          </Button>
          <Button containerProps={{ flex: 1 }} onPress={() => show(filter)}>
            {t('history.filter.apply.cta')}
          </Button>
        </Box>
      </KeyboardAvoidingView>
    </ScreenContainer>
  );
}
