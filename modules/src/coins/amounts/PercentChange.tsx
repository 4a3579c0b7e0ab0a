import { Box, Text, useTheme } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';
import { formatNumber } from 'packages/utils/formatAmount';
import { readDecimalText } from 'packages/utils/readAmount';
import { Arrow } from './DiffPriceText';

type Props = Omit<TextProps, 'children' | 'color'> & {
  /** In per cent, below 0 for a loss. Nothing is shown while it is not known. */
  change: string | number | undefined;
  /** Always as many decimals, where figures stand below each other. */
  decimals?: number;
  arrowSize?: number;
  /** In place of green and red. */
  fontColor?: string;
};

/** How far something has moved. What stands still counts as a loss: only a gain is green. */
export function PercentChange({ change, decimals, arrowSize = 14, fontColor, style, ...props }: Props) {
  const { colors } = useTheme();
  const moved = readDecimalText(change);
  if (!moved) return null;
  const isUp = moved.gt(0);
  const color = fontColor ?? colors[isUp ? 'alertSuccess' : 'alertDanger'];
  const size = moved.abs();
  return (
    <Box flexDirection="row" alignItems="center" gap={2}>
      <Arrow isArrowUp={isUp} color={color} width={arrowSize} height={arrowSize} />
      <Text variant="label12" numberOfLines={1} {...props} style={[{ color }, style]}>
        {`${decimals === undefined ? formatNumber(size) : size.toFormat(decimals)}%`}
      </Text>
    </Box>
  );
}
