/*
 * Shows a dark bar with an arrow that invites to the Pro area. It appears only while Pro is active
 * and live and nobody has closed it on this device. Closing writes a flag to the local store,
 * which is read back when the component next mounts.
 */
import { usePerpsConfigExperiment } from 'modules/pro/core/public';
import { DovraLogo } from 'modules/shared/logos/DovraLogo';
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons';
import { useIsProEnabled } from 'packages/navigation/appSwitcher';
import { FeatureFlagStatus } from 'packages/navigation/featureControl';
import { defaultKVStore } from 'packages/storage';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';

/** Kept for the device: it stays when the customer leaves. */
const K_SHOW_PRO_TOOLTIP_STATE = 'has_closed_pro_tooltip';

/** Invites to the Pro area, whose switch stands above, until somebody closes it. */
export function ProTooltipIntroduction() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isProActive, proAppStatus } = useIsProEnabled();
  const { leverageText } = usePerpsConfigExperiment();
  // The store is read once, at the first drawing. A device without the flag counts as not closed.
  const [isClosed, setIsClosed] = useState(() => defaultKVStore.getBoolean(K_SHOW_PRO_TOOLTIP_STATE) ?? false);
  // Stands after all the hooks, since their number and order must be the same at each drawing.
  if (isClosed || !isProActive || proAppStatus !== FeatureFlagStatus.LIVE) return null;

  const close = () => {
    // The state takes the bar away at once; the stored flag alone wouldn't cause a new drawing.
    setIsClosed(true);
    defaultKVStore.set(K_SHOW_PRO_TOOLTIP_STATE, true);
  };
  // The arrow is a square of 25 turned by 45 degrees, with its middle 5.5 below the top edge, so
  // its tip reaches about 12 above the bar. The bar comes after it and covers the lower part in
  // the same colour.
  return (
    <Box>
      <Box
        position="absolute"
        top={-7}
        left={106}
        width={25}
        height={25}
        bg="inkPrimary"
        style={{ transform: [{ rotate: '45deg' }] }}
      />
      <Box flexDirection="row" alignItems="center" gap="xs" bg="inkPrimary" pl="m" py="xs">
        <DovraLogo variant={FeaturesSwitcherMode.PRO} width={24} height={24} />
        <Box flex={1}>
          <Text variant="label14" fontFamily="Inter-SemiBold" color="canvasPrimary">
            {t('home.banner.title.try_pro')}
          </Text>
          <Text variant="label12" color="canvasPrimary" opacity={0.8}>
            {t('home.banner.desc.try_pro', { value: leverageText })}
          </Text>
        </Box>
        <IconButton onPress={close} accessibilityLabel={t('home.banner.close.label')}>
          <Close width={16} height={16} color={colors.canvasPrimary} />
        </IconButton>
      </Box>
    </Box>
  );
}
