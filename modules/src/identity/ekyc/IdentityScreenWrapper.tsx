/*
 * Draws what the steps have in common: navigation header, step indicator, title, subtitle and a
 * footer below the content. The content is built once and then put into one of two layouts, a
 * scrolling one that makes way for the keyboard or a still one for children that scroll
 * themselves. Back handling is handed to `useBackWithin`, so a page only says where back leads and
 * holds no listener of its own.
 */
import { useNavigation } from '@react-navigation/native';
import { StepIndicator } from 'modules/shared/controls/StepIndicator';
import { useBackWithin } from 'modules/shared/screen/useBackWithin';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { leaveVerificationButton } from '../leaving/leaveVerification';

type Props = {
  children: ReactNode;
  /** Stays in reach below what scrolls. */
  footer?: ReactNode;
  /** Where back leads within the verification. Without it, back leaves and `onLeave` is told. */
  customBackHandler?: () => void;
  onLeave?: () => void;
  /**
   * A translation key, unlike `title` and `subtitle`, which come in already translated.
   */
  headerTitleKey?: string;
  isEKYCRenewal?: boolean;
  /** Offers to go on another time. */
  showCloseButton?: boolean;
  /** How many steps are done, this one included. */
  step?: number;
  totalStep?: number;
  /** Keeps the page still, for children that scroll by themselves. */
  isStill?: boolean;
  testID?: string;
  title?: string;
  subtitle?: string;
  /**
   * Drawn inside the subtitle, so it shows only on a page that has one.
   */
  subtitleCTA?: string;
  onPressSubtitleCTA?: () => void;
};

/** The frame of each step in which customers prove who they are. */
export function IdentityScreenWrapper({
  children,
  footer,
  customBackHandler,
  onLeave,
  headerTitleKey,
  isEKYCRenewal = false,
  showCloseButton = false,
  step = 2,
  totalStep,
  isStill = false,
  testID = 'ekyc_identity_screen',
  title,
  subtitle,
  subtitleCTA,
  onPressSubtitleCTA,
}: Props) {
  const { t } = useTranslation();
  // Both may be undefined. A page without a handler of its own, such as the first page of a
  // renewal, is left by going back.
  useBackWithin(customBackHandler, onLeave);
  // A given key wins over `isEKYCRenewal`, which only chooses between the two default titles.
  useNavigationHeader({
    navigation: useNavigation(),
    title: t(headerTitleKey ?? (isEKYCRenewal ? 'kyc.renewal.header' : 'kyc.form.identity.label')),
    headerRight: showCloseButton ? leaveVerificationButton : undefined,
  });

  // Shared by both layouts, so that a change to the title or the indicator reaches still and
  // scrolling pages alike.
  const content = (
    <>
      <StepIndicator currentStep={step} totalStep={totalStep} isV2 />
      {title ? (
        <Text variant="h1" accessibilityRole="header" maxFontSizeMultiplier={1.5} mt="xl">
          {title}
        </Text>
      ) : null}
      {subtitle ? (
        <Text variant="label14" color="inkSecondary" mt="xs">
          {subtitle}{' '}
          {subtitleCTA ? (
            <Text variant="label14" color="productPrimary" accessibilityRole="link" onPress={onPressSubtitleCTA}>
              {subtitleCTA}
            </Text>
          ) : null}
        </Text>
      ) : null}
      <Box flex={1} mt={isStill ? 'm' : 'xl'}>
        {children}
      </Box>
    </>
  );
  // Null rather than an empty box: the padding would otherwise leave a blank strip under pages
  // without a footer.
  const wayOn = footer ? (
    <Box px="m" py="xs" gap="xs">
      {footer}
    </Box>
  ) : null;
  // The still layout puts the footer under a box that takes the remaining height. The scrolling
  // one hands it to the scroll view, which also gets the title as `pageKey`, since the pages of a
  // form share this frame.
  return (
    <ScreenContainer safeAreaTop={false} testID={testID}>
      {isStill ? (
        <>
          <Box flex={1} p="m" pb="none">
            {content}
          </Box>
          {wayOn}
        </>
      ) : (
        <KeyboardAwareScrollView
          pageKey={title}
          bounces={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ flexGrow: 1, padding: 16 }}
          bottomOffset={24}
          footer={wayOn}
        >
          {content}
        </KeyboardAwareScrollView>
      )}
    </ScreenContainer>
  );
}
