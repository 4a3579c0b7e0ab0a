import { Box, type BoxProps } from 'packages/tessel-ui/Box';

/** The edge that every part of a schedule has around it. */
export const PickerFrame = (props: BoxProps) => (
  <Box width="100%" borderWidth={1} borderColor="outline" borderRadius="s" overflow="hidden" {...props} />
);
