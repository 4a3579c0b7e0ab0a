import { Shimmer } from 'modules/shared/cards/Shimmer';
import { Box, Text } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';

/** An amount whose last three digits must not be left out. */
export const UniqueAmount = ({ children, ...props }: TextProps & { children: string }) => (
  <Box flexDirection="row" alignItems="center">
    <Text variant="h3" {...props}>
      {children.slice(0, -3)}
    </Text>
    <Shimmer>
      <Text variant="h3" color="staticDark" bg="canvasWarning" px="xxxs" borderRadius="xxs" {...props}>
        {children.slice(-3)}
      </Text>
    </Shimmer>
  </Box>
);
