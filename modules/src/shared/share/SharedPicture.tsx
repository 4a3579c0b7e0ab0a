import { Box } from 'packages/tessel-ui';
import type { ReactNode, RefObject } from 'react';
import type { View } from 'react-native';

/** The frame around what is shared; the frame itself stays out of the picture. */
export const SharedPicture = ({ viewRef, children }: { viewRef: RefObject<View | null>; children: ReactNode }) => (
  <Box mx="m" borderWidth={0.5} borderColor="outline" borderRadius="s" overflow="hidden">
    <Box ref={viewRef} bg="canvasPrimary" collapsable={false} testID="shared-picture">
      {children}
    </Box>
  </Box>
);
