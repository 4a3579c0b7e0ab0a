import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { BankItemLogo } from '../channels/BankItemLogo';
import { useDepositHeader } from '../useDepositHeader';

type Props = {
  name: string;
  logoUrl: string;
  /** What there is to know first. */
  intro?: ReactNode;
  title: string;
  children: ReactNode;
  footer: ReactNode;
};

/** The form of one way to deposit, with its button above the keyboard. */
export const DepositFormPage = ({ name, logoUrl, intro, title, children, footer }: Props) => {
  useDepositHeader();
  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1, padding: 16 }}
        bottomOffset={24}
      >
        <Box flexDirection="row" alignItems="center" gap="s" pb="m" borderBottomWidth={1} borderColor="outline">
          {logoUrl ? <BankItemLogo logoUrl={logoUrl} /> : null}
          <Text flex={1} variant="label16" fontFamily="Inter-SemiBold">
            {name}
          </Text>
        </Box>
        {intro}
        <Text variant="h3" accessibilityRole="header" mt="xl" mb="m">
          {title}
        </Text>
        {children}
      </KeyboardAwareScrollView>
      <Box px="m" py="xs">
        {footer}
      </Box>
    </ScreenContainer>
  );
};
