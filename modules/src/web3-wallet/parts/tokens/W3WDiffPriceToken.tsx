/*
 * Shows an arrow and a percentage in one colour, green or red by theme unless the caller gives its
 * own.
 */
import { Arrow } from 'modules/coins/public';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import type { TextProps } from 'packages/tessel-ui/Text';
import { bn } from 'packages/utils/bn';
import { memo } from 'react';

type Props = {
  /**
   * Decides arrow and colour alone; the figure isn't looked at for its direction.
   */
  isUp: boolean;
  /** In percent, without a sign. */
  percentageDiff: string;
  fontColor?: string;
  /**
   * Spread after the defaults of the row, so these win over them. An object made anew in each
   * render of the parent makes memo draw again.
   */
  containerProps?: BoxProps;
  textProps?: TextProps;
};

/** How a price has changed: "2,5 %", and the way that it went. */
export const W3WDiffPriceToken = memo(function W3WDiffPriceToken({
  isUp,
  percentageDiff,
  fontColor,
  containerProps,
  textProps,
}: Props) {
  const { colors } = useTheme();
  const color = fontColor ?? colors[isUp ? 'alertSuccess' : 'alertDanger'];
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="flex-end" gap={2} {...containerProps}>
      <Arrow isArrowUp={isUp} color={color} width={14} height={14} />
      <Text variant="label12" numberOfLines={1} {...textProps} style={[{ color }, textProps?.style]}>
        {`${bn(percentageDiff).dp(2).toFormat()} %`}
      </Text>
    </Box>
  );
});
