import { useNavigation } from '@react-navigation/native';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import type { NavigationHeader } from 'packages/tessel-ui/header/useNavigationHeader';
import { createTestProps } from 'packages/utils/testProps';
import type { ReactNode } from 'react';
import { DovraMark } from '../DovraMark';

type Props = {
  title: string;
  subtitle?: string;
  titleTestID?: string;
  testID: string;
  header?: Omit<NavigationHeader, 'navigation'>;
  /** Stands over the title. */
  above?: ReactNode;
  footer?: ReactNode;
  /** The page only offers ways on: they lie at its foot, under the thumb. */
  isChoice?: boolean;
  children: ReactNode;
};

/** A page on the way into the account: what it is for, its form, and a way out at the foot. */
export function SignInPage({ title, subtitle, titleTestID, testID, header, above, footer, isChoice, children }: Props) {
  useNavigationHeader({ navigation: useNavigation(), ...header });
  const heading = (
    <Text
      variant="h1"
      accessibilityRole="header"
      // The longest word has to fit on the smallest phone.
      maxFontSizeMultiplier={1.5}
      mb={isChoice ? 'none' : subtitle ? 'xs' : 'xl'}
      textAlign={isChoice ? 'center' : undefined}
      {...createTestProps(titleTestID)}
      accessibilityLabel={title}
    >
      {title}
    </Text>
  );
  return (
    <ScreenContainer safeAreaTop={false} testID={testID}>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1 }}
        bottomOffset={24}
      >
        <Box flex={1} px="m" pt="m" pb="m">
          {above}
          {isChoice ? (
            <Box flex={1} alignItems="center" justifyContent="center" gap="xl" py="xl">
              <DovraMark />
              {heading}
            </Box>
          ) : (
            heading
          )}
          {subtitle ? (
            <Text variant="label14" color="inkSecondary" mb="xl">
              {subtitle}
            </Text>
          ) : null}
          {children}
          {footer ? (
            <>
              {isChoice ? <Box height={16} /> : <Box flex={1} minHeight={32} />}
              {footer}
            </>
          ) : null}
        </Box>
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}
