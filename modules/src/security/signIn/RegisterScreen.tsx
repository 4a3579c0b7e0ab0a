/*
 * Offers sign-up through a provider or by e-mail, with the terms below and a way to the log-in
 * page. isSignUp makes ProviderButtons use the sign-up events and set the just-registered flag on
 * success. AuthGuard renders this screen without props or a route of its own, so it must not come
 * to depend on either.
 */
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button } from 'packages/tessel-ui';
import { ProviderButtons } from './ProviderButtons';
import { StartPage } from './StartPage';
import { TermsLine } from './TermsLine';

/** Where a guest opens an account; it also stands in for every page that needs one. */
export default function RegisterScreen() {
  const { t } = useTranslation();
  return (
    <StartPage testID="register_screen" title={t('sign_up.title.register')} titleTestID="lbl-signUp">
      <ProviderButtons isSignUp />
      <Button testID="btn-signup-email" onPress={() => void navigationService.navigate('RegisterEmailScreen')}>
        {t('login.create.cta')}
      </Button>
      <Box mt="m">
        <TermsLine />
      </Box>
      <Box height={16} />
      <Button variant="text-button" testID="btn-login" onPress={() => void navigationService.navigate('LoginScreen')}>
        {t('intro.button.log_in')}
      </Button>
    </StartPage>
  );
}
