import { Box } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';

type Props = { left: number; right: number; leftColor?: ColorToken; rightColor?: ColorToken };

/** Two shares of a whole; a share of nothing leaves the bar to the other. */
export const SplitBar = ({ left, right, leftColor = 'productPrimary', rightColor = 'alertDanger' }: Props) => (
  <Box flexDirection="row" gap="xxxs" height={8} borderRadius="full" overflow="hidden" aria-hidden>
    {left > 0 && <Box bg={leftColor} flexBasis={0} flexGrow={left / (left + right)} />}
    {right > 0 && <Box bg={rightColor} flexBasis={0} flexGrow={right / (left + right)} />}
  </Box>
);
