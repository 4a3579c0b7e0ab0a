/*
 * Sets a plain string as a small heading above menu rows, marked as a header for screen readers.
 */
import { Text } from 'packages/tessel-ui';

export const SectionTitle = ({ children }: { children: string }) => (
  <Text
    variant="label12"
    fontFamily="Inter-SemiBold"
    color="inkTertiary"
    px="m"
    pt="xl"
    pb="xs"
    accessibilityRole="header"
  >
    {children}
  </Text>
);
