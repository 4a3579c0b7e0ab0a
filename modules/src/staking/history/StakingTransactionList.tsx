/*
 * Joins two queries, the pending unstakes and the other moves, into one sectioned list. Both
 * results become titled sections, and their paging states are merged so that the list sees a
 * single source. A shared hook receives that source along with the loading and empty views, and
 * what it returns is spread into the list.
 */
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { useAuth } from 'packages/auth';
import { SectionList } from 'packages/components/screen/SectionList';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { combineQueries } from 'packages/network';
import { Box, Text } from 'packages/tessel-ui';
import { useQueryStakingNonPendingUnstakeTransactions, useQueryStakingPendingUnstakeTransactions } from '../queries';
import { StakingHistoryItem } from './StakingHistoryItem';

/** What the customer has staked and unstaked: first what is still on its way. */
export function StakingTransactionList({ currencyGroup }: { currencyGroup: string }) {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  // The order here is the order of the arguments in the callback below, and so of the sections.
  // Both hooks run on every render, logged in or not, as hooks must.
  const lists = [
    useQueryStakingPendingUnstakeTransactions(currencyGroup),
    useQueryStakingNonPendingUnstakeTransactions(currencyGroup),
  ] as const;
  // A part without moves is dropped, so no title stands above nothing. When both are empty the
  // result is an empty array.
  const moves = combineQueries(lists, (unstaking, past) =>
    [
      { title: t('dvq.landing.history.unstaking.title'), data: unstaking },
      { title: t('dvq.landing.history.past_activities.title'), data: past },
    ].filter(({ data }) => data.length > 0),
  );
  const list = useListOf(
    {
      ...(isLoggedIn ? moves : { data: [], isError: false }),
      hasNextPage: lists.some(({ hasNextPage }) => hasNextPage),
      isFetchingNextPage: lists.some(({ isFetchingNextPage }) => isFetchingNextPage),
      isFetchNextPageError: lists.some(({ isFetchNextPageError }) => isFetchNextPageError),
      // One call moves both lists on, but asks only those that have a further page; the other
      // contributes undefined, which Promise.all accepts. If one request rejects, the joint
      // promise rejects too.
      fetchNextPage: () =>
        Promise.all(lists.map(({ hasNextPage, fetchNextPage }) => (hasNextPage ? fetchNextPage() : undefined))),
    },
    {
      loading: (
        <Box p="m">
          <RowShapes length={5} />
        </Box>
      ),
      empty: (
        <EmptyState title={t('staking.transactions.empty_state')} text={t('staking.transactions.empty_state.desc')} />
      ),
    },
  );
  return (
    <SectionList
      {...list}
      sections={moves.data ?? []}
      keyExtractor={({ transaction_id }) => transaction_id}
      renderSectionHeader={({ section }) => (
        <Text variant="label12" fontFamily="Inter-SemiBold" color="inkTertiary" px="m" pt="m" pb="xs">
          {section.title}
        </Text>
      )}
      renderItem={({ item }) => <StakingHistoryItem currencyGroup={currencyGroup} data={item} />}
    />
  );
}
