/*
 * Confirms on a full screen that the verification data were sent, and offers a single button to
 * leave. It takes no parameters, sends no request and keeps no state of its own. The button resets
 * the navigation to the feature stack instead of going back one step.
 */
import { ScreenContainer } from 'packages/components';
import { CheckmarkRipple } from 'packages/components/loaders/CheckmarkRipple';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';

/** The customer's data have arrived. */
export default function KYCRegistrationSuccessScreen() {
  const { t } = useTranslation();
  // The status bar is given the colour's value from the theme, while the container takes the
  // colour by its name; both must name the same one to match.
  const { colors } = useTheme();
  return (
    <ScreenContainer
      bg="productPrimary"
      statusBarProps={{ backgroundColor: colors.productPrimary }}
      px="m"
      pb="m"
      testID="kyc_registration_success_screen"
    >
      <Box flex={1} alignItems="center" justifyContent="center">
        <CheckmarkRipple />
        <Text
          variant="h1"
          color="staticLight"
          textAlign="center"
          mt="xl"
          accessibilityRole="header"
          maxFontSizeMultiplier={1.5}
        >
          {t('kyc.complete.title')}
        </Text>
        <Text variant="label14" color="staticLight" textAlign="center" mt="xs">
          {t('kyc.complete.desc')}
        </Text>
      </Box>
      <Button
        variant="tertiary"
        textColor="staticLight"
        highlightColor="highlightProduct"
        onPress={() => void navigationService.resetToFeatureStack()}
        testID="btn-kyc-complete"
      >
        {t('kyc.complete.button.confirm')}
      </Button>
    </ScreenContainer>
  );
}
