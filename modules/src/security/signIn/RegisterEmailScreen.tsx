import { useMutateFetchMe } from 'packages/account';
import { useAuthBoundStore } from 'packages/auth';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { whenUncovered } from 'packages/platform/layer/topmost';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_REGISTER_USING_EMAIL } from 'packages/tracking/events';
import { useState } from 'react';
import type { EmailCredentials } from './api';
import { useMutateRegisterEmail } from './queries';
import { RegisterForm } from './RegisterForm';
import { SignInPage } from './SignInPage';

export default function RegisterEmailScreen() {
  const { t } = useTranslation();
  const tracking = useTracking();
  const { mutateAsync: register } = useMutateRegisterEmail();
  const { mutateAsync: loadUser } = useMutateFetchMe();
  const [isLoading, setIsLoading] = useState(false);
  useLoadingPopup(isLoading);

  const onRegister = async (credentials: EmailCredentials) => {
    setIsLoading(true);
    try {
      await register(credentials);
      tracking.logEvent(K_TRACKING_DOVRA_REGISTER_USING_EMAIL);
      useAuthBoundStore.getState().auth.setJustFinishRegister(true);
      // The account exists. If its record does not arrive, another sign-up would only be told that the e-mail is taken.
      await loadUser().catch(() => {});
      if (useAuthBoundStore.getState().auth.isLoggedIn) return;
      setIsLoading(false);
      // As it goes, the popup takes the focus from the next page's first field, which would then complain of being empty.
      await new Promise<void>((resolve) => void whenUncovered(resolve));
      SnackbarService.show({ type: 'dark', description: t('sign_up.account_ready.snackbar') });
      void navigationService.replace('LoginEmailScreen');
    } catch {
      // The request has told the customer why; what was typed stays.
    } finally {
      setIsLoading(false);
    }
  };

  return (
    <SignInPage testID="register_email_screen" title={t('sign_up.title')} titleTestID="lbl-create-account">
      <RegisterForm isLoading={isLoading} onRegister={onRegister} />
    </SignInPage>
  );
}
