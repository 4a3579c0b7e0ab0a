import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/** A text with the switch that stands for it. */
export const ToolRow = ({ label, children }: { label: string; children: ReactNode }) => (
  <Box flexDirection="row" alignItems="center" gap="s" mx="m" py="s" borderBottomWidth={0.5} borderColor="outline">
    <Box flex={1}>
      <Text variant="label14">{label}</Text>
    </Box>
    {children}
  </Box>
);
