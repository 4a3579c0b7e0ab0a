/*
 * Tells the customer that no more face tries are possible for now, and offers the way home or the
 * support chat. The terms step resets the navigation to it when the selfie upload is answered with
 * the limit status, and passes along the reason it got.
 */
import { useRoute } from '@react-navigation/native';
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { useTranslation } from 'packages/i18n';
import { navigationService, type RouteParams } from 'packages/navigation';
import { Box, Button } from 'packages/tessel-ui';
import { BlockerIcon } from './BlockerIcon';

/** The tries with a face are used up for now. */
export default function FaceVerificationLimitScreen() {
  const { t } = useTranslation();
  // Missing params are read as an empty object. A missing or empty message then gives way to the
  // translated text below.
  const { message } = (useRoute().params ?? {}) as NonNullable<RouteParams['FaceVerificationLimitScreen']>;
  return (
    <ResultScreen
      isQuiet
      mark={<BlockerIcon />}
      title={t('kyc.liveliness.title.limit')}
      text={message || t('kyc.liveliness.desc.limit')}
    >
      <Box gap="xs">
        <Button onPress={() => void navigationService.resetToFeatureStack()} testID="btn-back-home">
          {t('kyc.liveliness.cta.back')}
        </Button>
        <Button
          variant="tertiary"
          onPress={() => void navigationService.navigate('ChatSupportScreen')}
          testID="btn-contact-support"
        >
          {t('kyc.liveliness.cta.help')}
        </Button>
      </Box>
    </ResultScreen>
  );
}
