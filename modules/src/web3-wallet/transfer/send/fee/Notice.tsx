/*
 * Shows why a send can't go on as it stands: a title and a text beside a warning sign, announced
 * to screen readers as an alert, with the sign itself hidden from them.
 */
import { Warning } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';

/** Why it can't be sent like this. */
export function Notice({ title, text }: { title: string; text: string }) {
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" gap="s" mx="m" p="s" borderRadius="s" bg="subduedWarning" role="alert">
      <Warning width={20} height={20} color={colors.inkWarning} aria-hidden />
      <Box flex={1} gap="xxxs">
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {title}
        </Text>
        <Text variant="label12" color="inkSecondary">
          {text}
        </Text>
      </Box>
    </Box>
  );
}
