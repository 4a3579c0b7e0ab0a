import { useNavigation } from '@react-navigation/native';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import type { NavigationHeader } from 'packages/tessel-ui/header/useNavigationHeader';
import { createTestProps } from 'packages/utils/testProps';
import type { ReactNode } from 'react';

type Props = {
  title: string;
  subtitle?: string;
  titleTestID?: string;
  testID: string;
  header?: Omit<NavigationHeader, 'navigation'>;
  /** Stands over the title. */
  above?: ReactNode;
  footer?: ReactNode;
  children: ReactNode;
};

/** A page on the way into the account: what it is for, its form, and a way out at the foot. */
export function SignInPage({ title, subtitle, titleTestID, testID, header, above, footer, children }: Props) {
  useNavigationHeader({ navigation: useNavigation(), ...header });
  return (
    <ScreenContainer safeAreaTop={false} testID={testID}>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1 }}
        bottomOffset={24}
      >
        <Box flex={1} px="m" pt="m" pb="m">
          {above}
          <Text
            variant="h1"
            accessibilityRole="header"
            // The longest word has to fit on the smallest phone.
            maxFontSizeMultiplier={1.5}
            mb={subtitle ? 'xs' : 'xl'}
            {...createTestProps(titleTestID)}
          >
            {title}
          </Text>
          {subtitle ? (
            <Text variant="label14" color="inkSecondary" mb="xl">
              {subtitle}
            </Text>
          ) : null}
          {children}
          {footer ? (
            <>
              <Box flex={1} minHeight={32} />
              {footer}
            </>
          ) : null}
        </Box>
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}
