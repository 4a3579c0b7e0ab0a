/*
 * Joins a heading and a help icon in one touch target that is only as wide as its content, reaches
 * 12 beyond it on each side, and lets a long title shrink before the icon.
 */
import { HelpOutline } from 'packages/icons';
import { Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';

/** The title of a section that explains itself when it is pressed. */
export function HelpTitle({ title, onPress }: { title: string; onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      alignSelf="flex-start"
      gap="xs"
      hitSlop={12}
      onPress={onPress}
    >
      <Text variant="h3" flexShrink={1} accessibilityRole="header">
        {title}
      </Text>
      <HelpOutline width={18} height={18} color={colors.inkTertiary} aria-hidden />
    </TouchableOpacity>
  );
}
