import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { SceneMap, useNavigationHeader } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { useEffect, useState } from 'react';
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
const places: Record<string, number | undefined> = { stats: 0, 'friends-list': 1 };

const renderScene = SceneMap({ ReferralDetailCommissionTab, ReferralDetailFriendListTab });

/** What invitations have earned, and who came by them. */
export default function ReferralDetailScreen() {
  const { t, route } = useCommonProps<'ReferralDetailScreen'>();
  const place = places[route.params?.tab ?? ''];
  const [index, setIndex] = useState(place ?? 0);
  useNavigationHeader({ navigation: useNavigation(), title: t('referral.details.header') });
  useEffect(() => {
    if (place !== undefined) setIndex(place);
  }, [place]);
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <TabViewContainer
        routes={tabs}
        currentIndex={index}
        onIndexChange={setIndex}
        renderScene={renderScene}
        animationEnabled
      />
    </ScreenContainer>
  );
}
