import { useAuth, useAuthActions } from 'packages/auth';
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';
import { useState } from 'react';
import { ProcessIcon } from './ProcessIcon';

/** The customer leaves the account, which goes on to exist until support has done its part. */
export default function RequestDeleteAccountSuccessScreen() {
  const { t } = useTranslation();
  const { user } = useAuth();
  const { logout } = useAuthActions();
  // Signed out, there is no name any more while the text is still to be read.
  const [firstName] = useState(() => user?.fullname?.split(' ')[0] ?? '');

  const leave = async () => {
    await logout();
    await navigationService.reset('LoginScreen');
  };
  return (
    <ResultScreen
      isQuiet
      mark={<ProcessIcon />}
      title={t('delete.process.title')}
      text={firstName ? t('delete.process.desc', { first_name: firstName }) : t('delete.process.nameless.desc')}
      testID="delete_account_success_screen"
    >
      <Button onPress={() => void leave()} testID="btn-done">
        {t('delete.process.cta')}
      </Button>
    </ResultScreen>
  );
}
