import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button } from 'packages/tessel-ui';
import { ProviderButtons } from './ProviderButtons';
import { SignInPage } from './SignInPage';
import { TermsLine } from './TermsLine';

/** Where a guest opens an account; it also stands in for every page that needs one. */
export default function RegisterScreen() {
  const { t } = useTranslation();
  return (
    <SignInPage
      isChoice
      testID="register_screen"
      title={t('sign_up.title.register')}
      titleTestID="lbl-signUp"
      footer={
        <Button variant="text-button" testID="btn-login" onPress={() => void navigationService.navigate('LoginScreen')}>
          {t('intro.button.log_in')}
        </Button>
      }
    >
      <ProviderButtons isSignUp />
      <Button testID="btn-signup-email" onPress={() => void navigationService.navigate('RegisterEmailScreen')}>
        {t('login.create.cta')}
      </Button>
      <Box mt="m">
        <TermsLine />
      </Box>
    </SignInPage>
  );
}
