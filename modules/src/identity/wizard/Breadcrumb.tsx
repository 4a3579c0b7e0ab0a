/*
 * Draws the progress card of the wizard: the title of the open step, a count, and one bar for each
 * step. It holds no state and follows activeIdx, which counts from 0.
 */
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';

type Props = { activeIdx: number; data: { title: string }[]; onPressItem?: (index: number) => void };

/** The name of the open step, and how many there are. */
export const Breadcrumb = ({ activeIdx, data, onPressItem }: Props) => (
  <Box bg="canvasPrimary" borderRadius="s" p="m" gap="s" shadowVariant="shadowS">
    <Box flexDirection="row" justifyContent="space-between" gap="s">
      <Text flex={1} variant="label14" fontFamily="Inter-SemiBold">
        {data[activeIdx]?.title}
      </Text>
      <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
        {`${activeIdx + 1}/${data.length}`}
      </Text>
    </Box>
    <Box flexDirection="row" gap="xs">
      {data.map(({ title }, index) => {
        // With activeIdx 1 and four steps the count reads 2/4, and bars 0 and 1 are coloured while
        // 2 and 3 stay grey.
        const look = { flex: 1, height: 8, bg: index <= activeIdx ? 'productPrimary' : 'canvasOutline' } as const;
        // Without onPressItem, as in KYCScreen, the bars are plain boxes that cannot be pressed.
        return onPressItem ? (
          <TouchableOpacity
            key={index}
            {...look}
            borderRadius="xxs"
            accessibilityLabel={title}
            onPress={() => onPressItem(index)}
          />
        ) : (
          <Box key={index} {...look} borderRadius="xxs" />
        );
      })}
    </Box>
  </Box>
);
