/*
 * Offers the ways to log in, through a provider or by e-mail, and a way to sign-up for newcomers.
 * ProviderButtons stands here without isSignUp, so it takes the log-in texts and events and leaves
 * the just-registered flag alone. The other two buttons only navigate.
 */
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button } from 'packages/tessel-ui';
import { ProviderButtons } from './ProviderButtons';
import { StartPage } from './StartPage';

export default function LoginScreen() {
  const { t } = useTranslation();
  return (
    <StartPage testID="login_screen" title={t('log_in.title')} titleTestID="lbl-welcome">
      <ProviderButtons />
      <Button testID="btn-login-with-email" onPress={() => void navigationService.navigate('LoginEmailScreen')}>
        {t('login.login.cta')}
      </Button>
      <Box height={16} />
      <Button
        variant="text-button"
        testID="btn-create-account"
        onPress={() => void navigationService.navigate('RegisterScreen')}
      >
        {t('log_in.button.create_account')}
      </Button>
    </StartPage>
  );
}
