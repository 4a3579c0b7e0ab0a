/*
 * Fills a bottom sheet with an illustration, a message and two buttons, one leading to
 * registration and one to log-in. The caller owns the sheet and lends its `close`.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';
import { UnauthenticatedImage } from './UnauthenticatedImage';

/** Invites a guest who touched something that needs an account. */
export function BottomSheetAuthGuardContent({ close }: { close: () => void }) {
  const { t } = useTranslation();
  // Takes the route first and returns the press handler, so calling open('LoginScreen') while
  // rendering navigates nowhere yet.
  const open = (route: 'RegisterScreen' | 'LoginScreen') => () => {
    // The sheet is told to close first, so that it does not stay over the page being opened.
    close();
    void navigationService.navigate(route);
  };
  return (
    <SheetMessage
      image={<UnauthenticatedImage />}
      title={t('earn.wallet_tab.not_logged_in.tray.title')}
      text={t('earn.wallet_tab.not_logged_in.tray.desc')}
    >
      <Button onPress={open('RegisterScreen')} testID="btn-tray-register">
        {t('earn.wallet_tab.not_logged_in.tray.cta1')}
      </Button>
      <Button variant="secondary" onPress={open('LoginScreen')} testID="btn-tray-login">
        {t('earn.wallet_tab.not_logged_in.tray.cta2')}
      </Button>
    </SheetMessage>
  );
}
