/*
 * Draws the rate of an asset and the label of a promotion. Rate only adds the percent sign, so
 * "4.5" becomes "4.5%"; rounding and number format are up to the caller.
 */
import { useTranslation } from 'packages/i18n';
import { Booster } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';

/** A yearly rate, with a mark while it is better than usual. */
export function Rate({ isPromo, children: rate }: { isPromo: boolean; children: string }) {
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" alignItems="center" gap="xxxs">
      {isPromo && <Booster width={16} height={16} color={colors.alertWarning} aria-hidden />}
      <Text variant="label14" fontFamily="Inter-SemiBold" color="inkSuccess" numberOfLines={1}>
        {`${rate}%`}
      </Text>
    </Box>
  );
}

/**
 * Says in words what the icon in Rate, hidden from screen readers, can't tell them.
 */
export function PromoBadge() {
  const { t } = useTranslation();
  return (
    <Box bg="canvasWarning" borderRadius="xxs" px="xxxs">
      <Text variant="label10" fontFamily="Inter-SemiBold" color="staticDark">
        {t('promo.label')}
      </Text>
    </Box>
  );
}
