/*
 * Draws a row of equally wide segments and reports a press by its place in `options`. The choice
 * lives with the caller: `onChange` asks for it, and the highlight moves when a new
 * `selectedIndex` comes back.
 */
import { Box, Pressable, Text } from 'packages/tessel-ui';

/**
 * `id` is the React key, so it has to be unique among the options.
 */
type Option = { id: string; label: string; testID?: string };
/**
 * `selectedIndex` counts from 0, and one outside the list, such as -1, selects nothing. A press on
 * the selected segment calls `onChange` too.
 */
type Props = { options: Option[]; selectedIndex: number; onChange: (index: number) => void };

/** Chooses between a few things that lie in one place. */
export const SegmentedControl = ({ options, selectedIndex, onChange }: Props) => (
  <Box
    flexDirection="row"
    minHeight={36}
    p={2}
    gap={2}
    borderRadius="s"
    bg="canvasSecondary"
    accessibilityRole="tablist"
  >
    {options.map(({ id, label, testID }, index) => {
      const isSelected = index === selectedIndex;
      return (
        <Pressable
          key={id}
          flex={1}
          alignItems="center"
          justifyContent="center"
          px="xxxs"
          borderRadius="xs"
          bg={isSelected ? 'canvasPrimary' : undefined}
          shadowVariant={isSelected ? 'shadowXs' : undefined}
          hitSlop={{ top: 6, bottom: 6 }}
          accessibilityRole="tab"
          accessibilityState={{ selected: isSelected }}
          onPress={() => onChange(index)}
          testID={testID}
        >
          <Text
            variant="label14"
            fontFamily="Inter-SemiBold"
            textAlign="center"
            numberOfLines={1}
            color={isSelected ? 'inkPrimary' : 'inkTertiary'}
          >
            {label}
          </Text>
        </Pressable>
      );
    })}
  </Box>
);
