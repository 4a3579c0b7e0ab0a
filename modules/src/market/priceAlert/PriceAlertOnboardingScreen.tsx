/*
 * Explains price alerts with a picture and a short text, and leads on to the list. The button is
 * the one way here that stores the explanation as seen; leaving by the back button stores nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button, Text, useNavigationHeader } from 'packages/tessel-ui';
import { OnboardingPicture } from './OnboardingPicture';
import { keepPriceAlertOnboardingSeen } from './onboardingSeen';

/** Says once what price alerts are. */
export default function PriceAlertOnboardingScreen() {
  const { t } = useTranslation();
  useNavigationHeader({ navigation: useNavigation(), title: 'Price Alert' });
  const start = () => {
    // Stored before the page changes, so the list opens with the flag already set.
    keepPriceAlertOnboardingSeen();
    // Replaces this page instead of opening the list on top of it, so that going back from the
    // list doesn't show the explanation again.
    void navigationService.replace('PriceAlertScreen');
  };
  return (
    <ScreenContainer safeAreaTop={false} testID="price_alert_onboarding_screen">
      <StyledScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', padding: 16 }}>
        <OnboardingPicture />
        <Text variant="h2" textAlign="center" mt="xl" accessibilityRole="header">
          {t('pricealert.onboarding.header')}
        </Text>
        <Text color="inkSecondary" textAlign="center" mt="xs">
          {t('pricealert.onboarding.label')}
        </Text>
      </StyledScrollView>
      <Button mx="m" my="xs" onPress={start} testID="price_alert_onboarding_cta_button">
        {t('pricealert.onboarding.cta')}
      </Button>
    </ScreenContainer>
  );
}
