/*
 * Fetches the wallet's history under the caller's filter and shows it as a list with sticky
 * titles. The query's entries pass through toSections, which groups them, while useListOf turns
 * the same query into the list's remaining props, with a loading circle and the caller's `empty`
 * to show. Both have to work on the one query, or the sections and the state of the list could
 * disagree.
 */
import { DayTitle } from 'modules/records/public';
import { useQueryTransactionHistory, type W3WHistoryItem } from 'modules/web3-wallet/core/public';
import { LoadingCircle } from 'packages/components/loaders';
import { SectionList } from 'packages/components/screen/SectionList';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import { type ReactNode, useMemo } from 'react';
import { TransactionItem } from '../rows/TransactionItem';
import { toSections } from './sections';

type Props = Omit<NonNullable<Parameters<typeof useQueryTransactionHistory>[0]>, 'limit'> & {
  /** Where nothing has happened, or nothing of that kind. */
  empty: ReactNode;
};

const PAGE = 20;
const keyOf = ({ transaction }: W3WHistoryItem) => transaction.id;
const renderItem = ({ item }: { item: W3WHistoryItem }) => <TransactionItem item={item} />;
const renderTitle = ({ section }: { section: { title: string } }) => <DayTitle title={section.title} />;

/** What has happened in the wallet, the latest first. */
export function TransactionHistoryList({ empty, ...filter }: Props) {
  const { t } = useTranslation();
  const history = useQueryTransactionHistory({ limit: PAGE, ...filter });
  const underWay = t('web3.history.status.in_progress');
  // The fallback list is made inside the memo: made outside, it would be new on each render and
  // the sections with it. The title counts as a dependency, so a change of language rebuilds them.
  const sections = useMemo(() => toSections(history.data ?? [], underWay), [history.data, underWay]);
  const list = useListOf(history, {
    loading: (
      <Box alignItems="center" py="xxl">
        <LoadingCircle />
      </Box>
    ),
    empty,
  });
  return (
    <SectionList
      {...list}
      sections={sections}
      keyExtractor={keyOf}
      renderItem={renderItem}
      renderSectionHeader={renderTitle}
      stickySectionHeadersEnabled
      onEndReachedThreshold={0.5}
      contentContainerStyle={{ paddingBottom: 24 }}
    />
  );
}
