import { Box } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import { marginUsageColors } from './usage';

/** Fills up with the margin in use. What it shows stands beside it as a figure. */
export const UsageBar = ({ percentage, height = 8 }: { percentage: Decimal | undefined; height?: number }) => (
  <Box height={height} borderRadius={2} overflow="hidden" bg="canvasSecondary" aria-hidden>
    {percentage?.gt(0) && (
      <Box height={height} bg={marginUsageColors(percentage).fill} width={`${Math.min(100, percentage.toNumber())}%`} />
    )}
  </Box>
);
