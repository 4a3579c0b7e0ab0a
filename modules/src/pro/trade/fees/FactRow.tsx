/*
 * Lays out titled lists of facts, with a label on the left and its value on the right.
 */
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/** Over rows that belong together. */
export const FactTitle = ({ children }: { children: string }) => (
  <Text variant="label14" fontFamily="Inter-SemiBold" mt="xs">
    {children}
  </Text>
);

type Props = { label: string; testID?: string; children: ReactNode };

/**
 * Only the label may shrink, so a long one wraps and leaves the value its room. The testID sits on
 * the value, not the row.
 */
export const FactRow = ({ label, testID, children }: Props) => (
  <Box flexDirection="row" justifyContent="space-between" gap="m">
    <Text variant="label12" color="inkSecondary" flexShrink={1}>
      {label}
    </Text>
    <Text variant="label12" fontFamily="Inter-SemiBold" textAlign="right" testID={testID}>
      {children}
    </Text>
  </Box>
);
