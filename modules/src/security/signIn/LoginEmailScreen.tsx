/*
 * Shows the e-mail log-in page and runs the request behind it. LoginForm hands over credentials
 * that passed its schema; onSubmit stores the e-mail, awaits the mutation, then reports either the
 * failure or the success. Nothing here shows an error text or moves on after a log-in.
 */
import { getDeviceIdWithFallback } from 'packages/auth/user';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { defaultKVStore, K_STORAGE_USER_EMAIL } from 'packages/storage';
import { Box } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_LOG_IN_USING_EMAIL } from 'packages/tracking/events';
import type { EmailCredentials } from './api';
import { LoginForm } from './LoginForm';
import { useMutateLoginEmail } from './queries';
import { SignInPage } from './SignInPage';
import { TermsLine } from './TermsLine';
import { useTrackFailedLogin } from './useTrackFailedLogin';

export default function LoginEmailScreen() {
  const { t } = useTranslation();
  const tracking = useTracking();
  const trackFailure = useTrackFailedLogin();
  const { mutateAsync: login, isPending } = useMutateLoginEmail();
  useLoadingPopup(isPending);

  const onSubmit = async (credentials: EmailCredentials) => {
    // The server learns from it who tries to log in.
    defaultKVStore.set(K_STORAGE_USER_EMAIL, credentials.email);
    try {
      await login(credentials);
    } catch (error) {
      // mutateAsync rejects when the request fails, so the error has to be caught here. The return
      // keeps the success event below from being logged, and void lets the form finish without
      // waiting for the report.
      return void trackFailure({ type: 'email', email: credentials.email, error });
    }
    // Stands outside the try, so that an exception thrown here would not be reported as a failed
    // log-in.
    tracking.logEvent(K_TRACKING_DOVRA_LOG_IN_USING_EMAIL, { deviceId: getDeviceIdWithFallback() });
  };

  return (
    <SignInPage testID="login_email_screen" title={t('log_in.title_email')} titleTestID="lbl-login">
      <LoginForm
        onSubmit={onSubmit}
        onForgetPassword={(email) => void navigationService.navigate('ForgetPasswordScreen', { email })}
      />
      <Box mt="m">
        <TermsLine />
      </Box>
    </SignInPage>
  );
}
