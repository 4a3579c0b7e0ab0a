import { useListOf } from 'packages/components/states/useListOf';
import type { QueryState } from 'packages/network';
import { LongList, type LongListProps } from 'packages/platform/longLists';
import type { ReactNode } from 'react';
import { HistoryListLoader } from '../history/HistoryListLoader';

type Props<Row> = Pick<LongListProps<Row>, 'renderItem' | 'keyExtractor'> & {
  of: QueryState<Row[]>;
  /** What is said where there are none. */
  empty: ReactNode;
};

/** Rows that scroll with the page of a market. Its prices redraw them all the time, so few more are drawn than are seen. */
export function ListBelowMarket<Row>({ of: rows, empty, ...list }: Props<Row>) {
  const { ListEmptyComponent } = useListOf(rows, {
    loading: <HistoryListLoader />,
    empty,
  });
  return (
    <LongList
      {...list}
      data={rows.data}
      scrollEnabled={false}
      initialNumToRender={2}
      maxToRenderPerBatch={2}
      readyScreens={0.5}
      ListEmptyComponent={ListEmptyComponent}
    />
  );
}
