import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { SceneMap, useNavigationHeader } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_VIEW_REFERRAL_COMMISSION_DETAILS_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_REFERRAL_SIMULATION_SCREEN,
} from 'packages/tracking/events';
import { useState } from 'react';
import { ReferralDetailTab } from './ReferralDetailTab';
import { ReferralSimulationTab } from './ReferralSimulationTab';

const tabs = [
  {
    key: 'ReferralDetailTab',
    testID: 'lbl-detail-simulation-referral-tab-0',
    title: 'referral_v4.commission_calculation.details.tab',
  },
  {
    key: 'ReferralSimulationTab',
    testID: 'lbl-detail-simulation-referral-tab-1',
    title: 'referral_v4.commission_calculation.simulation.tab',
  },
];
const views = [
  K_TRACKING_DOVRA_PAGE_VIEW_REFERRAL_COMMISSION_DETAILS_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_REFERRAL_SIMULATION_SCREEN,
];

const renderScene = SceneMap({ ReferralDetailTab, ReferralSimulationTab });

/** What invitations bring, explained and to try out. */
export default function ReferralDetailAndSimulationScreen() {
  const { t, route } = useCommonProps<'ReferralDetailAndSimulationScreen'>();
  const { logEvent } = useTracking();
  const [index, setIndex] = useState(route.params?.tab === 'simulation' ? 1 : 0);
  useNavigationHeader({ navigation: useNavigation(), title: t('referral.main.calculation.cta') });
  const change = (next: number) => {
    setIndex(next);
    logEvent(views[next]!);
  };
  return (
    <ScreenContainer safeAreaTop={false}>
      <TabViewContainer
        routes={tabs}
        currentIndex={index}
        onIndexChange={change}
        renderScene={renderScene}
        animationEnabled
      />
    </ScreenContainer>
  );
}
