/*
 * Groups earn transactions by day and shows them in a section list, with loading and empty states
 * from useListOf. It works either as a page of its own or, when given a head, as the lower part of
 * a larger one, which changes its refreshing, sticky titles and number of loading rows.
 */
import { byDay, DayTitle } from 'modules/records/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { useAuth } from 'packages/auth';
import { SectionList } from 'packages/components/screen/SectionList';
import { useListOf } from 'packages/components/states/useListOf';
import { Box, Separator } from 'packages/tessel-ui';
import { type ReactElement, useMemo } from 'react';
import type { EarnTransaction } from '../api';
import { EarnTransactionItem } from './EarnTransactionItem';

type Props = {
  of: Omit<Parameters<typeof useListOf>[0], 'data'> & { data: EarnTransaction[] | undefined };
  /** Scrolls with the list, which then lies in a page that refreshes by itself. */
  head?: ReactElement;
  empty: ReactElement;
};

/** Movements of earn under their days; guests have none. */
export function EarnTransactionList({ of: transactions, head, empty }: Props) {
  const { isLoggedIn } = useAuth();
  // Guests get an empty array and not undefined, since undefined would look like data still to
  // come.
  const data = isLoggedIn ? transactions.data : [];
  const sections = useMemo(() => byDay(data ?? [], ({ date }) => date), [data]);
  const loading = (
    <Box px="m">
      <RowShapes length={head ? 3 : 6} />
    </Box>
  );
  // refreshControl is taken out before the rest is spread; left inside, it would override the
  // undefined set for a list with a head.
  const { refreshControl, ...list } = useListOf({ ...transactions, data }, { loading, empty });
  return (
    <SectionList
      sections={sections}
      keyExtractor={({ earn_transaction_id }) => earn_transaction_id}
      ListHeaderComponent={head}
      renderSectionHeader={({ section }) => <DayTitle title={section.title} />}
      stickySectionHeadersEnabled={!head}
      ItemSeparatorComponent={Separator}
      renderItem={({ item }) => <EarnTransactionItem earnTransaction={item} />}
      refreshControl={head ? undefined : refreshControl}
      {...list}
    />
  );
}
