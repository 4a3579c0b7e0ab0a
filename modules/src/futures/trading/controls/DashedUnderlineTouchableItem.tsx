import { Box, TouchableOpacity } from 'packages/tessel-ui';
import type { ComponentProps } from 'react';

const HIDDEN = 2;

/** A label that explains itself when it is pressed. */
export const DashedUnderlineTouchableItem = ({ children, ...props }: ComponentProps<typeof TouchableOpacity>) => (
  <TouchableOpacity alignSelf="flex-start" hitSlop={12} {...props}>
    {/* Phones draw dashes around a whole box only, so its other sides are cut off. */}
    <Box overflow="hidden">
      <Box
        borderWidth={1}
        borderColor="inkSecondary"
        style={{ borderStyle: 'dashed', margin: -HIDDEN, marginBottom: 0 }}
        p={HIDDEN}
        pb={0}
      >
        {children}
      </Box>
    </Box>
  </TouchableOpacity>
);
