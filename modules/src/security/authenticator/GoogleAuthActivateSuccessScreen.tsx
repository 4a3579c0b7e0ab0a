import { ScreenContainer } from 'packages/components';
import { CheckmarkRipple } from 'packages/components/loaders/CheckmarkRipple';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';

export default function GoogleAuthActivateSuccessScreen() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <ScreenContainer
      safeAreaTop={false}
      bg="productPrimary"
      statusBarProps={{ backgroundColor: colors.productPrimary }}
      px="m"
      pb="m"
      testID="google_auth_success_screen"
    >
      <Box flex={1} alignItems="center" justifyContent="center">
        <CheckmarkRipple />
        <Text
          variant="h1"
          color="staticLight"
          textAlign="center"
          accessibilityRole="header"
          maxFontSizeMultiplier={1.5}
          mt="xl"
        >
          {t('settings.gauth.success.title')}
        </Text>
        <Text variant="label14" color="staticLight" textAlign="center" mt="xs">
          {t('settings.gauth.success.desc')}
        </Text>
      </Box>
      <Button
        buttonColor="staticLight"
        textColor="productPrimary"
        onPress={() => void navigationService.resetToFeatureStack()}
        testID="btn-finish"
      >
        {t('settings.gauth.success.button')}
      </Button>
    </ScreenContainer>
  );
}
