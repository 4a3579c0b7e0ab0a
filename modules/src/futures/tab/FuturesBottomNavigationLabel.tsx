import { BottomNavigationLabel, Box } from 'packages/tessel-ui';
import type { ComponentProps } from 'react';

/** The tab's label with a red dot: something new is here. */
export const FuturesBottomNavigationLabel = (props: ComponentProps<typeof BottomNavigationLabel>) => (
  <Box>
    <BottomNavigationLabel {...props} />
    <Box position="absolute" top={0} right={-6} width={6} height={6} borderRadius="full" bg="dangerPrimary" />
  </Box>
);
