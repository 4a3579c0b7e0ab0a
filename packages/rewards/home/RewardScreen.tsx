/*
 * Holds two tabs, the redeemed campaigns and the claimable ones, and reports a view whenever one
 * of them comes to the front. The index state ties it together: the route's type sets it at first,
 * the tab view changes it, and the effect reads it to pick the event.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import type { RouteParams } from 'packages/navigation';
import { SceneMap, useNavigationHeader } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { useTracking } from 'packages/tracking';
import { useEffect, useState } from 'react';
import {
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_VIEW_CLAIM_REWARDS_PAGE,
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_VIEW_MY_REWARDS_PAGE,
} from '../events';
import { ClaimRewardtab } from './ClaimRewardtab';
import { MyRewardTab } from './MyRewardTab';

/**
 * The order matters: index 0 and 1 point into this array and into views alike. Each key must also
 * have its scene in renderScene.
 */
const tabs = [
  { key: 'my_reward', title: 'reward.title.my', testID: 'btn-my-reward' },
  { key: 'claim_reward', title: 'reward.title.ready_claim', testID: 'btn-claim-reward' },
];
const views = [
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_VIEW_MY_REWARDS_PAGE,
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_VIEW_CLAIM_REWARDS_PAGE,
];
/**
 * Made once outside the component, so that a render does not hand the tab view a new function.
 */
const renderScene = SceneMap({ my_reward: MyRewardTab, claim_reward: ClaimRewardtab });

/** What the customer has claimed, and what there is to claim. */
export default function RewardScreen() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'RewardScreen'>>>();
  const { logEvent } = useTracking();
  // The route is read on the first render only; from then on the tab view moves the index.
  const [index, setIndex] = useState(params?.type === 'available' ? 1 : 0);
  useNavigationHeader({ navigation: useNavigation(), title: t('reward.header') });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each view is reported once
  useEffect(() => logEvent(views[index]!), [index]);
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <TabViewContainer
        routes={tabs}
        renderScene={renderScene}
        currentIndex={index}
        onIndexChange={setIndex}
        animationEnabled
      />
    </ScreenContainer>
  );
}
