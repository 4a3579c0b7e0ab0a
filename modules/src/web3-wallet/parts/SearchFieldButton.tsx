/*
 * Draws a button in the shape of a search field; nothing can be typed into it, and a press calls
 * `onPress`.
 */
import { Search } from 'packages/icons/Search';
import { Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';

type Props = { placeholder: string; onPress: () => void };

/** Looks like a search field, and leads to the page that has one. */
export function SearchFieldButton({ placeholder, onPress }: Props) {
  const { colors } = useTheme();
  // Takes the room that is left in a row. The height is fixed, so a long placeholder is cut after
  // one line.
  return (
    <TouchableOpacity
      flex={1}
      flexDirection="row"
      alignItems="center"
      gap="xs"
      height={40}
      px="s"
      bg="canvasSecondary"
      borderRadius="s"
      onPress={onPress}
      testID="field-search-token"
    >
      <Search width={18} height={18} color={colors.inkTertiary} aria-hidden />
      <Text variant="label14" color="inkSecondary" numberOfLines={1} flexShrink={1}>
        {placeholder}
      </Text>
    </TouchableOpacity>
  );
}
