/*
 * Introduces the identity verification with a timeline of three steps and a note on security, then
 * lets the customer start or leave. The steps and the note scroll, while the two buttons stay
 * below the scroll view and remain in reach on a short screen. Both choices are logged before the
 * navigation begins.
 */
import { useNavigation } from '@react-navigation/native';
import { useAuthBoundStore } from 'packages/auth';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { Clock } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_KYC_INTRO_CTA_SKIP, K_TRACKING_DOVRA_KYC_INTRO_CTA_VERIFY } from 'packages/tracking/events';
import { KTPIllustration } from '../illustrations/KTPIllustration';
import { SecureNote } from '../SecureNote';
import { KYCIntroIcon, SparkleIcon } from './drawings';
import { TimelineView } from './TimelineView';

/**
 * Built once, outside the component, so the list holds translation keys and not finished texts.
 * The last step has no separatorHeight, as no step follows it.
 */
const steps = [
  {
    icon: <KTPIllustration />,
    title: 'kyc.verification.intro.step_1.title',
    description: 'kyc.verification.intro.step_1.desc',
    separatorHeight: 20,
  },
  { icon: <Clock width={20} height={20} />, title: 'kyc.verification.intro.step_2.title', separatorHeight: 10 },
  {
    icon: <SparkleIcon />,
    title: 'kyc.verification.intro.step_3.title',
    description: 'kyc.verification.intro.step_3.desc',
  },
];

/** The door to the identity verification: what it takes, and what comes of it. */
export default function KYCIntroScreen() {
  const { t } = useTranslation();
  const tracking = useTracking();
  // Connects this screen's navigation object with the shared header.
  useNavigationHeader({ navigation: useNavigation() });

  const start = () => {
    tracking.logEvent(K_TRACKING_DOVRA_KYC_INTRO_CTA_VERIFY);
    // Read from the store at the moment of the press, so the screen does not rerender when the
    // value changes and the handler still sees the current one.
    const { hasRegisterPhoneNumber } = useAuthBoundStore.getState().auth;
    // With a registered phone number the customer goes straight to EKYCIdentityScreen; a false or
    // absent value leads to EKYCPhoneScreen first.
    void navigationService.navigate(hasRegisterPhoneNumber ? 'EKYCIdentityScreen' : 'EKYCPhoneScreen');
  };
  // Goes back to wherever the customer came from, since several guards and sheets lead here.
  const leave = () => {
    tracking.logEvent(K_TRACKING_DOVRA_KYC_INTRO_CTA_SKIP);
    void navigationService.back();
  };

  return (
    <ScreenContainer safeAreaTop={false} testID="kyc_intro_screen">
      {/* Holds nothing to press: on a short phone the keyboard scrolls it by itself. */}
      <StyledScrollView tabIndex={0} contentContainerStyle={{ flexGrow: 1, padding: 16 }}>
        <Box alignItems="center" mb="xl">
          <KYCIntroIcon />
        </Box>
        <Text variant="h1" accessibilityRole="header" maxFontSizeMultiplier={1.5} mb="xl">
          {t('kyc.verification.intro.title')}
        </Text>
        <TimelineView data={steps} />
        <Box flex={1} minHeight={24} />
        <SecureNote text={t('kyc.verification.intro.secure.desc')} />
      </StyledScrollView>
      <Box px="m" pb="xs" pt="xs">
        <Button onPress={start} testID="btn-kyc-intro-start">
          {t('kyc.verification.button.start')}
        </Button>
        <Button variant="tertiary" mt="xxs" onPress={leave} testID="btn-kyc-intro-later">
          {t('kyc.verification.button.later')}
        </Button>
      </Box>
    </ScreenContainer>
  );
}
