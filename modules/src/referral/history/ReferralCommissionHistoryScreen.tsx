/*
 * Shows the commission history as a list of days with headings that stick while scrolling. The
 * entries from the query are grouped into sections by day, and useListOf derives further list
 * props from the same query, with the empty state given here. A loading line lies outside the
 * list, so it can show while entries are already on screen.
 */
import { useNavigation } from '@react-navigation/native';
import { byDay, DayTitle } from 'modules/records/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ScreenContainer } from 'packages/components';
import { LoadingLine } from 'packages/components/loaders';
import { SectionList } from 'packages/components/screen/SectionList';
import { useListOf } from 'packages/components/states/useListOf';
import { useNavigationHeader } from 'packages/tessel-ui';
import { getDateFromEpoch } from 'packages/utils/dates';
import { useMemo } from 'react';
import { idOf, useQueryReferralV2Transactions } from './queries';
import { ReferralV2CommissionHistoryItem } from './ReferralV2CommissionHistoryItem';

/** What invitations have earned, day by day, and every claim of it. */
export default function ReferralCommissionHistoryScreen() {
  const { t } = useCommonProps();
  useNavigationHeader({ navigation: useNavigation(), title: t('referral.main.history.label') });
  const history = useQueryReferralV2Transactions();
  // Entries carry epoch numbers, which have to become dates before they can be grouped. The memo
  // keeps the same section objects until the data changes, so a render caused by the fetching
  // state alone does not group again.
  const days = useMemo(() => byDay(history.data ?? [], ({ date }) => getDateFromEpoch(date)), [history.data]);
  const list = useListOf(history, {
    empty: (
      <EmptyState
        title={t('referral_v2.commission_summary.empty_state.title')}
        text={t('referral_v4.commission_summary.empty_state.desc')}
      />
    ),
  });
  // The group index is found by identity, so it relies on the list handing back the very section
  // objects from days. The second entry of the first day gets 0 and 1. The props of useListOf are
  // spread first here, and those written out after them win.
  return (
    <ScreenContainer safeAreaTop={false}>
      <SectionList
        {...list}
        sections={days}
        keyExtractor={idOf}
        stickySectionHeadersEnabled
        contentContainerStyle={{ paddingBottom: 40 }}
        renderSectionHeader={({ section }) => <DayTitle title={section.title} />}
        renderItem={({ item, index, section }) => (
          <ReferralV2CommissionHistoryItem {...item} groupIndex={days.indexOf(section)} groupItemIndex={index} />
        )}
        testID="referral-commission-history-list"
      />
      {history.isFetching && <LoadingLine testID="loading-line" />}
    </ScreenContainer>
  );
}
