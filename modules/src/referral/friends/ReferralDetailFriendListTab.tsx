/*
 * Shows the people who joined through the customer's invitation as a paged list, with count cards
 * on top and a button that opens a sheet of list settings. The query feeds the rows, and useListOf
 * turns the same result into further props for the list, with the empty state given here. One
 * boolean held in the component decides whether rows tell of trades; the sheet changes it through
 * a callback, which both redraws the rows and logs another page view.
 */
import { EmptyState } from 'modules/shared/states/EmptyState';
import { useAuth } from 'packages/auth';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { EllipsisVertical } from 'packages/icons';
import { BottomSheetService, Box, IconButton, Separator, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_LIST_OF_REFEREE_VIEW_PAGE,
  K_TRACKING_DOVRA_PAGE_LIST_OF_REFEREE_WITH_TRANSACTIONS_VIEW_PAGE,
} from 'packages/tracking/events';
import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useInviteFriends } from '../share/useInviteFriends';
import { useQueryReferralReferees } from './queries';
import { RefereeCountCards } from './RefereeCountCards';
import { ReferralManageListBottomSheet } from './ReferralManageListBottomSheet';
import { ReferralRefereeItem } from './ReferralRefereeItem';

/** Has invited nobody yet. */
const guest = { data: [], isError: false };

/** Who came by the customer's invitation. */
export function ReferralDetailFriendListTab() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { bottom } = useSafeAreaInsets();
  const [showTransactionInfo, setShowTransactionInfo] = useState(false);
  const { isLoggedIn } = useAuth();
  // Called for guests too, since hooks may not be skipped between renders; its own enabled flag
  // keeps it from fetching before login.
  const known = useQueryReferralReferees();
  // A query that is not enabled need not have data, so a guest gets a fixed empty result and thus
  // the empty state.
  const friends = isLoggedIn ? known : guest;
  const invite = useInviteFriends();

  // Runs on mount with the flag false and again after each change of it. As long as logEvent stays
  // the same function, switching on and off again logs three views: plain, with transactions,
  // plain.
  useEffect(() => {
    logEvent(
      showTransactionInfo
        ? K_TRACKING_DOVRA_PAGE_LIST_OF_REFEREE_WITH_TRANSACTIONS_VIEW_PAGE
        : K_TRACKING_DOVRA_PAGE_LIST_OF_REFEREE_VIEW_PAGE,
    );
  }, [logEvent, showTransactionInfo]);

  const manage = () =>
    void BottomSheetService.show({
      // The content closes over the flag as it was at the press, so the sheet has to keep its own
      // copy for its switch to move.
      renderContent: () => (
        <ReferralManageListBottomSheet switchValue={showTransactionInfo} onChange={setShowTransactionInfo} />
      ),
    });
  const list = useListOf(friends, {
    empty: (
      <EmptyState
        title={t('referral.details.friend_list.empty.title')}
        text={t('referral.details.friend_list.empty.desc')}
        button={t('referral_v4.invite_friends.cta')}
        onPress={invite}
      />
    ),
  });

  // Through extraData the list learns that its rows depend on the flag as well as on the data. The
  // title and the manage button need at least one friend, while the count cards stay in any case.
  // The props from useListOf are spread last and win over those of the same name above.
  return (
    <StyledFlatList
      data={friends.data}
      keyExtractor={({ username }) => username}
      renderItem={({ item, index }) => <ReferralRefereeItem data={item} {...{ index, showTransactionInfo }} />}
      extraData={showTransactionInfo}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={
        <>
          <RefereeCountCards p="m" />
          {friends.data?.length ? (
            <Box flexDirection="row" alignItems="center" gap="m" px="m" pb="xs">
              <Box flex={1}>
                <Text variant="label16" fontFamily="Inter-SemiBold" accessibilityRole="header">
                  {t('referral.details.friend_lv1.title')}
                </Text>
                <Text variant="label12" color="inkSecondary">
                  {t('referral.details.friend_lv1.desc')}
                </Text>
              </Box>
              <IconButton
                variant="icon-24"
                onPress={manage}
                accessibilityLabel={t('referral.details.friend.manage.title')}
                testID="btn-referral-detail-fr-manage"
              >
                <EllipsisVertical />
              </IconButton>
            </Box>
          ) : null}
        </>
      }
      contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom }}
      testID="referral-detail-referee-list"
      {...list}
    />
  );
}
