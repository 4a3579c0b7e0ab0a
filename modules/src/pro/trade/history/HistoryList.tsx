import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import type { QueryState } from 'packages/network';
import type { ReactElement, ReactNode } from 'react';
import type { FlatListProps } from 'react-native';
import { EmptyList } from './EmptyList';
import { HistoryFooter } from './HistoryFooter';
import { HistoryListLoader } from './HistoryListLoader';
import type { HistoryWindow } from './window';

type Props<Row> = Pick<FlatListProps<Row>, 'renderItem' | 'keyExtractor'> & {
  of: QueryState<Row[]> & { isFetchNextPageError?: boolean };
  /** Which days these are. */
  days: HistoryWindow;
  /** Stands there from the start. */
  header: ReactElement;
  empty?: ReactNode;
};

/** What has happened within some days, page by page. */
export function HistoryList<Row>({ of: query, days, header, empty = <EmptyList />, ...rows }: Props<Row>) {
  const list = useListOf(query, { loading: <HistoryListLoader />, empty });
  return (
    <StyledFlatList
      data={query.data}
      {...rows}
      {...list}
      ListHeaderComponent={header}
      ListFooterComponent={
        // Where earlier ones are missing these aren't all days.
        <HistoryFooter
          of={days}
          isShown={Boolean(query.data?.length) && !query.isFetchNextPageError}
          next={list.ListFooterComponent}
        />
      }
    />
  );
}
