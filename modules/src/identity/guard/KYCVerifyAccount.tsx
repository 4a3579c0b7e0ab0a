/*
 * Explains that the identity has to be verified before the authenticator can be set up, and leads
 * to KYCIntroScreen or closes. BottomSheetKYCGuard shows it when there is no status yet and
 * isSecuritySetup is set.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';
import { KYCIcon } from '../illustrations/identityCards';

/** The authenticator protects an account whose owner is known. */
export function KYCVerifyAccount({ close }: { close: () => void }) {
  const { t } = useTranslation();
  // Navigation is started but not awaited, so the sheet closes at once. The second button closes
  // it without going anywhere.
  const verify = () => {
    void navigationService.navigate('KYCIntroScreen');
    close();
  };
  return (
    <SheetMessage
      image={<KYCIcon />}
      title={t('account.verify_account.google_authenticator.title')}
      text={t('account.verify_account.google_authenticator.desc')}
    >
      <Button onPress={verify} testID="btn-verify-account">
        {t('account.verify_account.google_authenticator.cta1')}
      </Button>
      <Button variant="text-button" onPress={close} testID="btn-verify-account-later">
        {t('account.verify_account.google_authenticator.cta2')}
      </Button>
    </SheetMessage>
  );
}
