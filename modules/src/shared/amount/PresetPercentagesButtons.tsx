import { Box, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import { useClearOfMessages } from 'packages/tessel-ui/snackbar/controlsInView';
import { withAlpha } from 'packages/tessel-ui/theme/colour';
import type { TouchableHighlightProps } from 'packages/tessel-ui/touchables/TouchableHighlight';
import { memo, useRef } from 'react';
import { getReadibilityColorThemeName } from '../cards/getReadibilityColor';
import { ShrinkingText } from '../controls/ShrinkingText';

const shares = [0.25, 0.5, 0.75, 1];

type Props = Omit<TouchableHighlightProps, 'onPress' | 'backgroundColor'> & {
  onSelect: (fraction: number) => void;
  fractions?: readonly number[];
  /** Stands before each label. */
  sign?: string;
  /** The raw colour of the surface below. */
  backgroundColor?: string;
};

/** Fills in a share of the balance, or changes a price by so much. */
export const PresetPercentagesButtons = memo(function PresetPercentagesButtons({
  onSelect,
  fractions = shares,
  sign = '',
  backgroundColor,
  ...props
}: Props) {
  const { colors } = useTheme();
  const color = getReadibilityColorThemeName(backgroundColor, { colors });
  const row = useRef(null);
  useClearOfMessages(row);
  return (
    <Box ref={row} flexDirection="row" px="m" gap="xs">
      {fractions.map((fraction) => {
        const label = `${Math.round(fraction * 100)}%`;
        return (
          <TouchableHighlight
            key={label}
            containerProps={{ flex: 1 }}
            alignItems="center"
            borderRadius="xxl"
            // Labels stand in the middle: the inset only has to leave large text its room.
            px="xxxs"
            py="xs"
            hitSlop={{ top: 6, bottom: 6 }}
            testID={`btn-${label}`}
            onPress={() => onSelect(fraction)}
            style={{ backgroundColor: withAlpha(colors[color], 0.075) }}
            {...props}
          >
            <ShrinkingText color={color} fontFamily="Inter-SemiBold" variant="label12">
              {sign + label}
            </ShrinkingText>
          </TouchableHighlight>
        );
      })}
    </Box>
  );
});
