import { Box, Text } from 'packages/tessel-ui';

type Props = { label: string; value?: string | null; testID?: string };

/** A value under its name; a dash where there is none. */
export const KeyValue = ({ label, value, testID }: Props) => (
  <Box flexShrink={1} testID={testID}>
    <Text variant="label12" fontFamily="Inter-SemiBold" color="inkTertiary">
      {label}
    </Text>
    <Text variant="label14" mt="xxxs">
      {value ?? '-'}
    </Text>
  </Box>
);
