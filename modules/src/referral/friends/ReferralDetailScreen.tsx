/*
 * Sets two tabs in one page, commission first and friends second, and opens on the one that the
 * route's tab parameter names. SceneMap picks a component by its route's key, so the tab keys, the
 * scene names and the values in places have to be the same strings.
 */
import { TabPage } from 'modules/shared/screen/TabPage';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { SceneMap } from 'packages/tessel-ui';
import { ReferralDetailCommissionTab } from './ReferralDetailCommissionTab';
import { ReferralDetailFriendListTab } from './ReferralDetailFriendListTab';

const tabs = [
  {
    key: 'ReferralDetailCommissionTab',
    testID: 'lbl-referral-detail-tab-0',
    title: 'referral.details.commision.tab',
  },
  {
    key: 'ReferralDetailFriendListTab',
    testID: 'lbl-referral-detail-tab-1',
    title: 'referral.details.friend_list.tab',
  },
];
/**
 * Translates the short names used in navigation into tab keys, as 'friends-list' into
 * 'ReferralDetailFriendListTab'. A name without an entry gives undefined, and no first tab is
 * asked for.
 */
const places: Record<string, string | undefined> = {
  stats: 'ReferralDetailCommissionTab',
  'friends-list': 'ReferralDetailFriendListTab',
};

const renderScene = SceneMap({ ReferralDetailCommissionTab, ReferralDetailFriendListTab });

/** What invitations have earned, and who came by them. */
export default function ReferralDetailScreen() {
  const { t, route } = useCommonProps<'ReferralDetailScreen'>();
  return (
    <TabPage
      title={t('referral.details.header')}
      routes={tabs}
      first={places[route.params?.tab ?? '']}
      renderScene={renderScene}
      animationEnabled
    />
  );
}
