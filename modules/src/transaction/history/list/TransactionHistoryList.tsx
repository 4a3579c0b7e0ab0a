import { SectionList } from 'modules/shared/screen/lists';
import { useListOf } from 'modules/shared/states/useListOf';
import { LoadingCircle, LoadingLine } from 'packages/components/loaders';
import { Box } from 'packages/tessel-ui';
import { type ReactElement, useMemo } from 'react';
import { byDay } from '../record/byDay';
import { DayTitle } from '../record/DayTitle';
import { useQueryTransactionHistory } from '../record/queries';
import type { TransactionRecord } from '../record/types';
import type { TransactionHistoryFilter } from '../routes';
import { EstimateTime } from './EstimateTime';
import { TransactionItem } from './TransactionItem';

type Props = {
  params?: TransactionHistoryFilter;
  ListEmptyComponent: ReactElement;
};

const idOf = ({ transaction_id }: TransactionRecord) => transaction_id;

/** What the customer's money did, by its days, the latest first. */
export function TransactionHistoryList({ params, ListEmptyComponent }: Props) {
  const history = useQueryTransactionHistory(params);
  const days = useMemo(() => byDay(history.data ?? [], ({ created_at }) => created_at), [history.data]);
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
      <SectionList
        {...list}
        sections={days}
        keyExtractor={idOf}
        stickySectionHeadersEnabled={false}
        contentContainerStyle={{ paddingBottom: 40 }}
        ListHeaderComponent={EstimateTime}
        renderSectionHeader={({ section }) => <DayTitle title={section.title} />}
        renderItem={({ item }) => <TransactionItem transaction={item} />}
      />
      {history.isFetching && <LoadingLine />}
    </Box>
  );
}
