import { HelpOutline } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';

/** The label of a row that explains itself when it is pressed. */
export function HelpLabel({ text }: { text: string }) {
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" alignItems="center" gap="xxxs">
      <Text flexShrink={1}>{text}</Text>
      <HelpOutline width={14} height={14} color={colors.inkTertiary} aria-hidden />
    </Box>
  );
}
