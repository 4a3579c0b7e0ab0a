/*
 * Shows a string as a small heading that screen readers announce as one.
 */
import { Text } from 'packages/tessel-ui';

export const SectionTitle = ({ children }: { children: string }) => (
  <Text variant="label14" fontFamily="Inter-SemiBold" accessibilityRole="header" px="m" pt="m" pb="xs">
    {children}
  </Text>
);
