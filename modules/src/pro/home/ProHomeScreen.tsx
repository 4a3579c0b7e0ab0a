/*
 * Lays out the Pro home page: a header that stays in place whatever the area's status, and below
 * it content that `FeatureControl` can swap for the maintenance view. The value, banners and
 * markets are built as one `head` element and handed to `DiscoverTabs`, which draws them with its
 * own content. The route's `tab` parameter picks the market tab to begin with.
 */
import { PerpsDepositNudgeProvider } from 'modules/futures/guard/public';
import { PerpsLiquidationAlertBanner } from 'modules/futures/margin/public';
import { HomeHeaderV2 } from 'modules/homes/public';
import { FeatureControl, ProMaintenanceView } from 'modules/pro/core/live/public';
import { HomeSpotAndPerpsSection } from 'modules/pro/markets/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { FeatureFlagStatus, useFeatureControl } from 'packages/navigation/featureControl';
import { Divider } from 'packages/tessel-ui/Divider';
import { useMemo } from 'react';
import { DiscoverTabs } from './discover/DiscoverTabs';
import { ProHomeBannersSection } from './ProHomeBannersSection';
import { AssetValueHeader } from './value/AssetValueHeader';

/** Where the Pro area begins: what the customer has there, and what its markets do. */
export default function ProHomeScreen() {
  const { t } = useTranslation();
  const { status } = useFeatureControl();
  // Undefined when the screen is opened without parameters.
  const tab = useCommonProps<'ProHomeScreen'>().route.params?.tab;
  // Memoized so that a new render, such as one for a changed status, passes on the same element
  // and React can skip it. The `key` remounts the market section when `tab` changes, because a
  // default alone would usually count only at the first mount.
  const head = useMemo(
    () => (
      <>
        <AssetValueHeader />
        <ProHomeBannersSection />
        <HomeSpotAndPerpsSection key={tab} defaultTab={tab} />
        <Divider height={8} />
      </>
    ),
    [tab],
  );
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false} enableFocusAwareStatusBar statusBarColor="black">
      <HomeHeaderV2 mode={FeaturesSwitcherMode.PRO} isClosed={status !== FeatureFlagStatus.LIVE} />
      <FeatureControl
        withReloginAfterMaintenance
        BlockerComponent={
          <ProMaintenanceView
            title={t('pro.maintenance.title')}
            description={t('pro.maintenance.desc')}
            showCustomerSupport
          />
        }
      >
        <PerpsDepositNudgeProvider>
          <PerpsLiquidationAlertBanner forceDark />
          <DiscoverTabs head={head} />
        </PerpsDepositNudgeProvider>
      </FeatureControl>
    </ScreenContainer>
  );
}
