/*
 * Shows a card that switches the app to Pro mode. It depends on two hooks: one knows the current
 * mode and how to switch, the other whether Pro is active and in what state.
 */
import { MaintenanceBadge } from 'modules/pro/shared/public';
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { useAppSwitcher, useIsProEnabled } from 'packages/navigation/appSwitcher';
import { FeatureFlagStatus } from 'packages/navigation/featureControl';
import { AreaCard } from './AreaCard';

/** Leads to the Pro area, also while trading rests there. */
export function ProBannerEntryPoint() {
  const { t } = useTranslation();
  const { appMode, switchToProMode } = useAppSwitcher();
  const { isProActive, proAppStatus } = useIsProEnabled();
  // Hidden where Pro is not active, and for those already in it. Maintenance does not hide the
  // card; it only adds the badge.
  if (!isProActive || appMode === FeaturesSwitcherMode.PRO) return null;
  return (
    <AreaCard
      variant="pro"
      title={t('pro.settings.switch.pro')}
      text={t('pro.switch.pro.desc')}
      badge={proAppStatus === FeatureFlagStatus.MAINTENANCE && <MaintenanceBadge />}
      onPress={switchToProMode}
      testID="btn-switch-to-pro"
    />
  );
}
