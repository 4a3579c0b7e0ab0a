/*
 * The first of the three steps to an authenticator: it offers the app's page on Google Play and
 * leads on to the page with the key. Nothing here checks that the app is installed, so the button
 * to go on works at once.
 */
import { useTranslation } from 'packages/i18n';
import { DownloadButtonGooglePlay } from 'packages/icons';
import { NavigationService } from 'packages/navigation';
import { openAddress } from 'packages/platform/addresses';
import { Text, TouchableOpacity } from 'packages/tessel-ui';
import { StepPage } from './StepPage';

/**
 * Opened by the press on the badge below. A failure to open it is swallowed there, and the
 * customer stays on this step.
 */
const AUTHENTICATOR_APP =
  'https://play.google.com/store/apps/details?id=com.google.android.apps.authenticator2&hl=en&gl=US';

export default function GoogleAuthActivateDownloadAppScreen() {
  const { t } = useTranslation();
  return (
    <StepPage
      step={1}
      testID="google_auth_download_screen"
      caption={t('settings.gauth.step1')}
      title={t('settings.gauth.step1.title')}
      onContinue={() => NavigationService.navigate('GoogleAuthActivateSecretKeyScreen')}
    >
      <Text variant="label14" color="inkSecondary">
        {t('settings.gauth.step1.desc')}
      </Text>
      <TouchableOpacity
        alignSelf="flex-start"
        accessibilityRole="link"
        accessibilityLabel="Google Play"
        onPress={() => void openAddress(AUTHENTICATOR_APP).catch(() => {})}
        testID="btn-google-play"
      >
        <DownloadButtonGooglePlay />
      </TouchableOpacity>
    </StepPage>
  );
}
