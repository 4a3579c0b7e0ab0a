/*
 * Reports that the face check failed and offers one way on, another try. The screen knows nothing
 * of how a try works: the caller hands it over as onRetry in the route params.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useCloseItself } from 'modules/shared/screen/useCloseItself';
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { useTranslation } from 'packages/i18n';
import type { RouteParams } from 'packages/navigation';
import { Button, useNavigationHeader } from 'packages/tessel-ui';
import { FaceVerificationFailedIcon } from './FaceVerificationFailedIcon';

/** Nobody could tell whether a living face was in front of the camera. */
export default function FaceVerificationErrorScreen() {
  const { t } = useTranslation();
  // The params are required here; without them the destructuring would throw.
  const { onRetry } = useRoute().params as RouteParams['FaceVerificationErrorScreen'];
  const close = useCloseItself();
  useNavigationHeader({ navigation: useNavigation() });
  return (
    <ResultScreen
      isQuiet
      isOnTheWay
      safeAreaTop={false}
      mark={<FaceVerificationFailedIcon />}
      title={t('kyc.face.verification.title.fail')}
      text={t('kyc.face.verification.desc.fail')}
    >
      <Button
        onPress={() => {
          // This screen leaves first, because onRetry starts a whole new try, which may open the
          // camera or lead to another result.
          close();
          onRetry();
        }}
      >
        {t('kyc.face.verification.cta.try_again')}
      </Button>
    </ResultScreen>
  );
}
