/*
 * Shows an icon beside a title and a line of text, which callers may replace. Only a missing
 * description brings the default for deposits; an empty string is kept and leaves the line blank.
 * Screen readers skip the icon.
 */
import { useTranslation } from 'packages/i18n';
import { Secure } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';

/** Says that the payment is safe with us. */
export function SecureBadge({ description }: { description?: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="center" gap="xs" py="l">
      <Secure width={24} height={24} color={colors.inkTertiary} aria-hidden />
      <Box flexShrink={1}>
        <Text variant="label12" fontFamily="Inter-SemiBold">
          {t('secure_badge.title')}
        </Text>
        <Text variant="label12" color="inkSecondary">
          {description ?? t('secure_badge.label.deposit')}
        </Text>
      </Box>
    </Box>
  );
}
