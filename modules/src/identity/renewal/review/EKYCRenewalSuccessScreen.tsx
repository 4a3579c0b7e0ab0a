/*
 * Shows the closing message of a renewal with a single button. The confirmation screen resets the
 * navigation to it after a received submission, and the button resets once more, to the feature
 * stack.
 */
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';
import { KYCSuccessIcon } from '../../illustrations/identityCards';

/** The customer's data are up to date again. */
export default function EKYCRenewalSuccessScreen() {
  const { t } = useTranslation();
  return (
    <ResultScreen
      isQuiet
      mark={<KYCSuccessIcon />}
      title={t('kyc.renewal.title.success')}
      text={t('kyc.renewal.desc.success')}
    >
      <Button onPress={() => void navigationService.resetToFeatureStack()}>{t('general.cta.understand')}</Button>
    </ResultScreen>
  );
}
