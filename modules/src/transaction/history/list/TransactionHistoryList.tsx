import type { TransactionRecord } from 'modules/records/public';
import { byDay, DayTitle, useQueryTransactionHistory, type WantedTransactions } from 'modules/records/public';
import { LoadingCircle, LoadingLine } from 'packages/components/loaders';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { Box } from 'packages/tessel-ui';
import { type ReactElement, useMemo } from 'react';
import { EstimateTime } from './EstimateTime';
import { TransactionItem } from './TransactionItem';

type Props = {
  params?: WantedTransactions;
  /** Scrolls away with the rows. */
  head?: ReactElement;
  ListEmptyComponent: ReactElement;
};

/** A day, or one of its records. As one flat list: in sections each row would be searched for among all days. */
type Row = string | TransactionRecord;

const momentOf = ({ created_at }: TransactionRecord) => created_at;
const keyOf = (row: Row) => (typeof row === 'string' ? row : row.transaction_id);
const renderRow = ({ item }: { item: Row }) =>
  typeof item === 'string' ? <DayTitle title={item} /> : <TransactionItem transaction={item} />;

/** What the customer's money did, by its days, the latest first. */
export function TransactionHistoryList({ params, head, ListEmptyComponent }: Props) {
  const history = useQueryTransactionHistory(params);
  const rows = useMemo(
    () => byDay(history.data ?? [], momentOf).flatMap<Row>(({ title, data }) => [title, ...data]),
    [history.data],
  );
  const list = useListOf(history, {
    loading: (
      <Box alignItems="center" py="xxl">
        <LoadingCircle />
      </Box>
    ),
    empty: ListEmptyComponent,
  });
  return (
    <Box flex={1}>
      <StyledFlatList
        {...list}
        data={rows}
        keyExtractor={keyOf}
        renderItem={renderRow}
        contentContainerStyle={{ paddingBottom: 40 }}
        // Whoever looks what is new needs one page.
        onEndReachedThreshold={0.5}
        ListHeaderComponent={
          <>
            {head}
            <EstimateTime />
          </>
        }
      />
      {history.isFetching && <LoadingLine />}
    </Box>
  );
}
