import { useNavigation } from '@react-navigation/native';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { SectionList } from 'modules/shared/screen/lists';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { Section } from 'modules/shared/states/Section';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { useGroupQuery } from 'packages/network';
import { Box, Pills, Separator, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useMemo, useState } from 'react';
import { useQueryEarnTransactionInOuts } from '../balances';
import { byDay } from './byDay';
import { EarnTransactionItem } from './EarnTransactionItem';

const kinds = [
  { key: 'all', types: [], text: 'earn.history.all' },
  { key: 'earn', types: ['earn'], text: 'earn.flexi.tab' },
  {
    key: 'locked',
    types: ['locked_earn_deposit', 'locked_earn_disburse', 'locked_earn_interest'],
    text: 'earn.locked.tab',
  },
];

/** All that has moved in earn with one coin. */
export default function EarnInOutScreen() {
  const { route, t } = useCommonProps<'EarnInOutScreen'>();
  const { currencyGroup: code = 'BTC', type } = route.params ?? {};
  const currencyGroup = code.toUpperCase();
  const [kind, setKind] = useState(kinds.find(({ key }) => key === type) ?? kinds[0]!);
  const moves = useQueryEarnTransactionInOuts(currencyGroup, kind.types);
  const { data, hasNextPage, isFetchingNextPage, fetchNextPage } = moves;
  const { isRefresh, refetchAll } = useGroupQuery();
  const sections = useMemo(() => byDay(data ?? []), [data]);
  useNavigationHeader({ navigation: useNavigation(), title: t('earn.history.header') });
  return (
    <ScreenContainer safeAreaTop={false}>
      <Box flexDirection="row" gap="xs" px="m" py="s">
        {kinds.map((one) => (
          <Pills key={one.key} selected={one === kind} onPress={() => setKind(one)}>
            {t(one.text)}
          </Pills>
        ))}
      </Box>
      <SectionList
        sections={sections}
        keyExtractor={({ earn_transaction_id }) => earn_transaction_id}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        renderSectionHeader={({ section }) => (
          <Text variant="label12" color="inkTertiary" bg="canvasSecondary" px="m" py="xxs">
            {section.title.toUpperCase()}
          </Text>
        )}
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => <EarnTransactionItem transaction={item} currencyGroup={currencyGroup} />}
        onEndReached={() => hasNextPage && !isFetchingNextPage && void fetchNextPage()}
        ListEmptyComponent={
          <Section
            of={moves}
            loading={
              <Box px="m">
                <RowShapes length={6} />
              </Box>
            }
            empty={<EmptyState title={t('earn.history.empty.title')} text={t('earn.history.empty.desc')} />}
          />
        }
      />
    </ScreenContainer>
  );
}
