/*
 * Draws a translated label between two thin lines, which share the width left over equally through
 * flex={1}.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';

export function Separator() {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" gap="s" my="xs">
      <Box flex={1} height={1} bg="outline" />
      <Text variant="label12" color="inkTertiary">
        {t('log_in.label.separator')}
      </Text>
      <Box flex={1} height={1} bg="outline" />
    </Box>
  );
}
