import { MaintenanceBadge } from 'modules/pro/shared/public';
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { DovraInitialIcon } from 'packages/icons';
import { useAppSwitcher, useIsProEnabled } from 'packages/navigation/appSwitcher';
import { FeatureFlagStatus } from 'packages/navigation/featureControl';
import { Box, Text } from 'packages/tessel-ui';

/** Leads to the Pro area, also while trading rests there. */
export function ProBannerEntryPoint() {
  const { t } = useTranslation();
  const { appMode, switchToProMode } = useAppSwitcher();
  const { isProActive, proAppStatus } = useIsProEnabled();
  if (!isProActive || appMode === FeaturesSwitcherMode.PRO) return null;
  return (
    <TouchableCard
      onPress={switchToProMode}
      m="none"
      borderWidth={1}
      borderColor="canvasOutline"
      testID="btn-switch-to-pro"
    >
      <Box borderRadius="xxs" borderWidth={1} borderColor="canvasOutline">
        <DovraInitialIcon variant="pro" aria-hidden />
      </Box>
      <Box flex={1} ml="s">
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" columnGap="xs">
          <Text variant="label14" fontFamily="Inter-SemiBold">
            {t('pro.settings.switch.pro')}
          </Text>
          {proAppStatus === FeatureFlagStatus.MAINTENANCE ? <MaintenanceBadge /> : null}
        </Box>
        <Text variant="label12" color="inkTertiary" mt={2}>
          {t('pro.switch.pro.desc')}
        </Text>
      </Box>
    </TouchableCard>
  );
}
