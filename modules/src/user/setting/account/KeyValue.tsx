import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Props = {
  label: string;
  value?: string | null;
  /** In place of `value`, for one that may not be known yet. */
  children?: ReactNode;
  testID?: string;
};

/** A value under its name; a dash where there is none. */
export const KeyValue = ({ label, value, children, testID }: Props) => (
  <Box flexShrink={1} testID={testID}>
    <Text variant="label12" fontFamily="Inter-SemiBold" color="inkTertiary">
      {label}
    </Text>
    {children ?? (
      <Text variant="label14" mt="xxxs">
        {value ?? '-'}
      </Text>
    )}
  </Box>
);
