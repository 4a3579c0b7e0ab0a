/*
 * Puts the explanation of commission and the simulation in two tabs of one page. The tab key links
 * the parts: it finds the component in the scene map and the tracking event in views, so a new tab
 * needs an entry in all three places. The route parameter 'simulation' asks for the second tab
 * first.
 */
import { TabPage } from 'modules/shared/screen/TabPage';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { SceneMap } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_VIEW_REFERRAL_COMMISSION_DETAILS_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_REFERRAL_SIMULATION_SCREEN,
} from 'packages/tracking/events';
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
/**
 * Has to cover each tab key, because onChange asserts that the event exists.
 */
const views: Record<string, string | undefined> = {
  ReferralDetailTab: K_TRACKING_DOVRA_PAGE_VIEW_REFERRAL_COMMISSION_DETAILS_SCREEN,
  ReferralSimulationTab: K_TRACKING_DOVRA_PAGE_VIEW_REFERRAL_SIMULATION_SCREEN,
};

/**
 * Built once outside the component, so the render function stays the same between renders.
 */
const renderScene = SceneMap({ ReferralDetailTab, ReferralSimulationTab });

/** What invitations bring, explained and to try out. */
export default function ReferralDetailAndSimulationScreen() {
  const { t, route } = useCommonProps<'ReferralDetailAndSimulationScreen'>();
  const { logEvent } = useTracking();
  return (
    <TabPage
      title={t('referral.main.calculation.cta')}
      routes={tabs}
      first={route.params?.tab === 'simulation' ? 'ReferralSimulationTab' : undefined}
      onChange={(key) => logEvent(views[key]!)}
      renderScene={renderScene}
      animationEnabled
      safeAreaBottom
    />
  );
}
