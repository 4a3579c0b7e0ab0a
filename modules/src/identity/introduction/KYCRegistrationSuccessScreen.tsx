/*
 * Shows the result of a finished verification: a translated title and text, with one button below
 * them. The button resets navigation to the feature stack, and the screen keeps no state and makes
 * no request of its own.
 */
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';

/** The customer's data have arrived. */
export default function KYCRegistrationSuccessScreen() {
  const { t } = useTranslation();
  return (
    <ResultScreen
      title={t('kyc.complete.title')}
      text={t('kyc.complete.desc')}
      testID="kyc_registration_success_screen"
    >
      <Button
        variant="tertiary"
        textColor="staticLight"
        highlightColor="highlightProduct"
        onPress={() => void navigationService.resetToFeatureStack()}
        testID="btn-kyc-complete"
      >
        {t('kyc.complete.button.confirm')}
      </Button>
    </ResultScreen>
  );
}
