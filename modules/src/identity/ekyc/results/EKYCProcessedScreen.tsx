/*
 * Shows that the verification is in progress, with the service note and a single button. It reads
 * no status itself: the terms step resets the navigation to it once a submission counts as
 * received. The button resets the navigation again and doesn't lead back into the form.
 */
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button } from 'packages/tessel-ui';
import { KYCInProgressIllustration } from '../../illustrations/identityCards';
import { ServiceNote } from './ServiceNote';

/** The exchange has the customer's data, and looks at them. */
export default function EKYCProcessedScreen() {
  const { t } = useTranslation();
  return (
    <ResultScreen
      isQuiet
      mark={<KYCInProgressIllustration />}
      title={t('kyc.verification.title.progress')}
      text={t('kyc.verification.desc.progress')}
    >
      <Box gap="m">
        <ServiceNote />
        <Button onPress={() => void navigationService.resetToFeatureStack()}>
          {t('kyc.verification.cta.progress')}
        </Button>
      </Box>
    </ResultScreen>
  );
}
