import { Box, Text } from 'packages/tessel-ui';

/** A value under its name; a dash where there is none. */
export const KeyValue = ({ label, value }: { label: string; value?: string | null }) => (
  <Box flexShrink={1}>
    <Text variant="label12" fontFamily="Inter-SemiBold" color="inkTertiary">
      {label}
    </Text>
    <Text variant="label14" mt="xxxs">
      {value ?? '-'}
    </Text>
  </Box>
);
