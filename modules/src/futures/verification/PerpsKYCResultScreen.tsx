/*
 * Shows the outcome of the futures verification from the route's params alone, without loading
 * anything. The status picks the picture and texts, and decides between one button that leaves and
 * a pair that also offers a new attempt. The main form screen opens it with pending or approved
 * and no reason; the reason box appears only when a text is passed.
 */
import { useRoute } from '@react-navigation/native';
import { KYCSuccessIcon, VerifyIDReject } from 'modules/identity/ekyc/form/public';
import { KYCInProgressIllustration } from 'modules/identity/public';
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { useTranslation } from 'packages/i18n';
import { navigationService, type RouteParams } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';

/**
 * Keyed by the values of `bankStatus`, so a new status needs an entry here to get texts of its
 * own.
 */
const results = {
  approved: {
    Mark: KYCSuccessIcon,
    title: 'pro.futures.kyc.verification.successful.title',
    text: 'pro.futures.kyc.verification.successful.desc',
  },
  pending: {
    Mark: KYCInProgressIllustration,
    title: 'pro.futures.kyc.verification.progress.title',
    text: 'pro.futures.kyc.verification.progress.desc',
  },
  rejected: {
    Mark: VerifyIDReject,
    title: 'pro.futures.kyc.verification.failed.title',
    text: 'pro.futures.kyc.verification.failed.desc',
  },
};

/** What the exchange says of the data for futures. */
export default function PerpsKYCResultScreen() {
  const { t } = useTranslation();
  const { bankStatus, rejectedReason } = useRoute().params as RouteParams['PerpsKYCResultScreen'];
  // A status without an entry is shown as in progress, which promises neither success nor failure.
  const { Mark, title, text } = results[bankStatus] ?? results.pending;
  // Resets instead of going back, so the finished form isn't what the customer returns to.
  const leave = () => void navigationService.resetToFeatureStack();
  return (
    <ResultScreen
      isQuiet
      mark={<Mark />}
      title={t(title)}
      text={t(text)}
      detail={
        rejectedReason ? (
          <Box alignSelf="stretch" bg="canvasSecondary" borderRadius="s" p="m" mt="xl">
            <Text variant="label14">{rejectedReason}</Text>
          </Box>
        ) : undefined
      }
      testID="perps_kyc_result_screen"
    >
      {bankStatus === 'rejected' ? (
        <Box gap="xs">
          <Button
            onPress={() => void navigationService.resetWithFeatureStack('PerpsKYCIntroScreen')}
            testID="btn-retry-verification"
          >
            {t('pro.futures.kyc.verification.failed.cta1')}
          </Button>
          <Button variant="secondary" onPress={leave} testID="btn-rejected-cta">
            {t('pro.futures.kyc.verification.failed.cta2')}
          </Button>
        </Box>
      ) : (
        <Button onPress={leave} testID="btn-progress-cta">
          {t('kyc.verification.cta.progress')}
        </Button>
      )}
    </ResultScreen>
  );
}
