/*
 * Tells the customer that the request for a new number has been submitted, and offers one way on.
 * The button resets the navigation instead of going back, so the finished request is no longer
 * behind the customer. It leads to the main stack with a login and to the login screen without
 * one.
 */
import { useAuth } from 'packages/auth';
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';

export default function RequestChangeNumberSuccessScreen() {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  return (
    <ResultScreen
      title={t('account.phone_change.submitted.title')}
      text={t('account.phone_change.submitted.desc')}
      testID="change_number_success_screen"
    >
      <Button
        buttonColor="staticLight"
        textColor="staticDark"
        onPress={() => void navigationService.reset(isLoggedIn ? 'MainStack' : 'LoginScreen')}
        testID="btn-done"
      >
        {t('account.phone_change.submitted.cta')}
      </Button>
    </ResultScreen>
  );
}
