/*
 * Closes the activation with a result page. Its one button resets navigation to the feature stack,
 * so the customer does not go back through the steps that are done.
 */
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';

export default function GoogleAuthActivateSuccessScreen() {
  const { t } = useTranslation();
  return (
    <ResultScreen
      safeAreaTop={false}
      title={t('settings.gauth.success.title')}
      text={t('settings.gauth.success.desc')}
      testID="google_auth_success_screen"
    >
      <Button
        buttonColor="staticLight"
        textColor="staticDark"
        onPress={() => void navigationService.resetToFeatureStack()}
        testID="btn-finish"
      >
        {t('settings.gauth.success.button')}
      </Button>
    </ResultScreen>
  );
}
