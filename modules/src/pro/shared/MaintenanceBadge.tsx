/*
 * Draws a small label with a warning icon for whatever is in maintenance, with a background that
 * suits the surface it lies on.
 */
import { useTranslation } from 'packages/i18n';
import { Alert } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import type { TextVariant } from 'packages/tessel-ui/theme/theme';

type Props = {
  /** On surfaces that are dark in both themes. */
  isForceDarkMode?: boolean;
  /**
   * Sets the size of the text alone; the icon stays at 12, so a smaller variant suits tight rows
   * such as those of UserAssetCard.
   */
  textVariant?: TextVariant;
};

/** Marks what is switched off for the moment. */
export function MaintenanceBadge({ isForceDarkMode = false, textVariant = 'label12' }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      bg={isForceDarkMode ? 'canvasProSecondary' : 'canvasSecondary'}
      borderRadius="xxs"
      px="xxxs"
      gap={2}
    >
      <Alert width={12} height={12} color={colors.inkTertiary} />
      <Text variant={textVariant} color="inkTertiary">
        {t('pro.market.maintenance.label')}
      </Text>
    </Box>
  );
}
