import { Box } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { memo } from 'react';

type Props = {
  /** How wide the dot is from side to side. */
  radius?: number;
  borderRadius?: number;
  /** Its right half shows the second colour. */
  isHalf?: boolean;
  primaryColor?: ColorToken;
  secondaryColor?: ColorToken;
};

/** The small dot beside a status. */
export const CircleV2 = memo(function CircleV2({
  radius = 8,
  borderRadius = 8,
  isHalf = false,
  primaryColor = 'productPrimary',
  secondaryColor = 'canvasSecondary',
}: Props) {
  return (
    <Box width={radius} height={radius} borderRadius={borderRadius} overflow="hidden" bg={primaryColor}>
      {isHalf && <Box position="absolute" left={radius / 2} width={radius} height={radius} bg={secondaryColor} />}
    </Box>
  );
});
