/*
 * The welcome page before the three steps of switching the authenticator on; its button opens the
 * first of them.
 */
import { useTranslation } from 'packages/i18n';
import { NavigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';
import { GoogleAuthPage } from './GoogleAuthPage';
import { useFittingPage } from './useFittingPage';

export default function GoogleAuthActivateScreen() {
  const { t } = useTranslation();
  // This page is for customers whose authenticator is off. If theirs is on, the hook replaces it
  // with GoogleAuthDisableScreen.
  useFittingPage('off');
  return (
    <GoogleAuthPage
      testID="google_auth_activate_screen"
      title={t('settings.gauth.welcome.title')}
      description={t('settings.gauth.welcome.desc')}
    >
      <Button onPress={() => NavigationService.navigate('GoogleAuthActivateDownloadAppScreen')} testID="btn-start">
        {t('settings.gauth.welcome.button')}
      </Button>
    </GoogleAuthPage>
  );
}
