import { Text } from 'packages/tessel-ui';

/** Over recipients that belong together. */
export const RecipientsTitle = ({ children }: { children: string }) => (
  <Text variant="label14" fontFamily="Inter-SemiBold" accessibilityRole="header" px="m" pt="m" pb="xs">
    {children}
  </Text>
);
