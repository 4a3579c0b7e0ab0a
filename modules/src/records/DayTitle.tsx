import { Box, Text } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';

/** Heads the records of one day. */
export const DayTitle = ({ title }: { title: string }) => (
  <Box bg="canvasSecondary" px="m" py="xs">
    <Text variant="label12" color="inkTertiary" {...createTestProps('lbl-date')}>
      {title}
    </Text>
  </Box>
);
