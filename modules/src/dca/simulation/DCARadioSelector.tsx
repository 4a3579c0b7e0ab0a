/*
 * Draws a radio mark with its label, and lets colour, weight and accessibility state follow
 * checked. It keeps no state: a press only calls onPress, and the parent decides which of the
 * choices is checked next.
 */
import { Text, TouchableOpacity } from 'packages/tessel-ui';
import { RadioMark } from 'packages/tessel-ui/selection/RadioMark';

type Props = { checked: boolean; onPress: () => void; children: string };

/** One choice out of a few that stand side by side. */
export const DCARadioSelector = ({ checked, onPress, children }: Props) => (
  <TouchableOpacity
    flexDirection="row"
    alignItems="center"
    gap="xs"
    minHeight={44}
    onPress={onPress}
    accessibilityRole="radio"
    accessibilityState={{ checked }}
  >
    <RadioMark chosen={checked} />
    <Text
      variant="label14"
      flexShrink={1}
      color={checked ? 'productPrimary' : 'inkTertiary'}
      fontFamily={checked ? 'Inter-SemiBold' : 'Inter-Regular'}
    >
      {children}
    </Text>
  </TouchableOpacity>
);
