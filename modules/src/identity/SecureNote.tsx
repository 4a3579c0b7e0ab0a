/*
 * Draws a shaded note with a shield, a fixed translated title and a text that the caller has
 * already translated.
 */
import { useTranslation } from 'packages/i18n';
import { Shield } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';

/** What happens to identity papers, for whoever hesitates to show theirs. */
export function SecureNote({ text }: { text: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The height is a minimum, so a longer text makes the note grow instead of being cut.
  return (
    <Box bg="canvasSecondary" borderRadius="s" minHeight={76} p="s" gap="xxs">
      <Box flexDirection="row" alignItems="center" gap="xs">
        <Shield width={18} height={18} color={colors.inkSecondary} />
        <Text flex={1} variant="label12" fontFamily="Inter-SemiBold" color="inkSecondary">
          {t('kyc.verification.intro.secure.title')}
        </Text>
      </Box>
      <Text variant="label12" color="inkSecondary">
        {text}
      </Text>
    </Box>
  );
}
