/*
 * Lets a customer switch the authenticator off. The button first checks the security level, then
 * asks for confirmation in a popup, and only a confirmed popup starts the protection change. That
 * change opens the code page with the disabling request and, once made, records the new state for
 * Braze and resets navigation.
 */
import { SECURITY_LEVEL_MAX_MFA } from 'packages/auth/user';
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button, SnackbarService } from 'packages/tessel-ui';
import { BrazeAnalytics } from 'packages/tracking';
import { GAUTH_ENABLED_PROPERTY_KEY } from 'packages/tracking/events';
import { disableGoogleAuthFetchParams } from '../codes/protection';
import { useProtectionChange } from '../codes/useProtectionChange';
import { useQueryAccountSecurityLevel } from '../level/useQueryAccountSecurityLevel';
import { GoogleAuthPage } from './GoogleAuthPage';
import { useFittingPage } from './useFittingPage';

export default function GoogleAuthDisableScreen() {
  const { t } = useTranslation();
  const change = useProtectionChange();
  const level = useQueryAccountSecurityLevel();
  // The counterpart of the welcome page: if the user's data says the authenticator is off, this
  // page is replaced by GoogleAuthActivateScreen.
  useFittingPage('on');

  const deactivate = () =>
    void change({
      // Compares with false itself, so user data without gauth does not pass for a finished
      // deactivation.
      isMade: ({ gauth }) => gauth?.enabled === false,
      onMade: () => {
        BrazeAnalytics.setBrazeCustomAttribute(GAUTH_ENABLED_PROPERTY_KEY, false);
        void navigationService.resetToFeatureStack();
      },
      ask: (outcome) => navigationService.push('GOTPScreen', { fetchParams: disableGoogleAuthFetchParams, ...outcome }),
    });

  const askFirst = () => {
    // At this level MFA has to be switched off first, so the customer gets a message and neither
    // the popup nor the request follows.
    if (level === SECURITY_LEVEL_MAX_MFA) {
      SnackbarService.show({ type: 'danger', description: 'Must disable MFA first to disable GAuth' });
      return;
    }
    void PopupService.show({
      type: 'danger',
      title: t('gauth.popup_warning.title'),
      description: t('gauth.popup_warning.desc'),
      confirmText: t('gauth.popup_warning.button_delete'),
      cancelText: t('general.button.cancel'),
      onConfirm: deactivate,
    });
  };

  return (
    <GoogleAuthPage
      testID="google_auth_disable_screen"
      title={t('settings.gauth_active.title')}
      description={t('settings.gauth_active.desc')}
    >
      <Button variant="text-button" textColor="dangerPrimary" onPress={askFirst} testID="btn-deactivate">
        {t('settings.gauth_active.button_deactivate')}
      </Button>
    </GoogleAuthPage>
  );
}
