/*
 * Draws a section title that screen readers announce as a header.
 */
import { Text } from 'packages/tessel-ui';

export const Heading = ({ title }: { title: string }) => (
  <Text variant="label14" fontFamily="Inter-SemiBold" accessibilityRole="header" mx="m" mt="xl" mb="xs">
    {title}
  </Text>
);
