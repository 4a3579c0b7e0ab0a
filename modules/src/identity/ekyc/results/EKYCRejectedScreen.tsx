/*
 * Shows a failed verification in one of two forms, chosen by whether the KYC record carries a
 * reason. With a reason, its text stands in a box; without one, the description changes and a
 * button to the support chat takes the place of the box. Below that, the customer can try again or
 * leave, and where the new try begins depends on the registered phone number.
 */
import { useNavigation } from '@react-navigation/native';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { useAuthBoundStore, useKYC } from 'packages/auth';
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text, useNavigationHeader } from 'packages/tessel-ui';
import { VerifyIDReject } from '../../illustrations/identityCards';
import { ServiceNote } from './ServiceNote';

/** Why the last verification failed, and the way to try again. */
export default function EKYCRejectedScreen() {
  const { t } = useTranslation();
  // An empty reason counts as none, since both checks below test for truthiness: no empty box
  // appears, but the no_reason text and the support button.
  const { statusReason } = useKYC();
  // Picks the start of the retry: EKYCIdentityScreen when a number is registered, EKYCPhoneScreen
  // otherwise.
  const hasPhoneNumber = useAuthBoundStore((state) => state.auth.hasRegisterPhoneNumber);
  const goBack = useGoBackOrHome();
  useNavigationHeader({ navigation: useNavigation() });
  return (
    <ResultScreen
      isQuiet
      isOnTheWay
      safeAreaTop={false}
      mark={<VerifyIDReject />}
      title={t('kyc.verification.title.fail')}
      text={t(statusReason ? 'kyc.verification.desc.fail' : 'kyc.verification.desc.fail.no_reason')}
      detail={
        statusReason ? (
          <Box alignSelf="stretch" bg="canvasSecondary" borderRadius="s" minHeight={52} p="m" mt="xl">
            <Text variant="label14">{statusReason}</Text>
          </Box>
        ) : (
          <Button
            variant="text-button"
            mt="xs"
            onPress={() => void navigationService.navigate('ChatSupportScreen')}
            testID="btn-contact-support"
          >
            {t('kyc.liveliness.cta.help')}
          </Button>
        )
      }
    >
      <Box gap="xs">
        <ServiceNote />
        <Button
          mt="xs"
          onPress={() => void navigationService.navigate(hasPhoneNumber ? 'EKYCIdentityScreen' : 'EKYCPhoneScreen')}
        >
          {t('kyc.verification.cta.fail.retry')}
        </Button>
        <Button variant="secondary" onPress={goBack}>
          {t('kyc.verification.cta.fail.later')}
        </Button>
      </Box>
    </ResultScreen>
  );
}
