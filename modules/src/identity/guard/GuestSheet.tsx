/*
 * Lays out the sheet that the guest guards share: an image, the caller's title and text, and one
 * button each for registering and signing in. The button labels are the same for all callers,
 * while test ids and the optional onOpen are theirs.
 */
import { UnauthenticatedImage } from 'modules/shared/pictures/UnauthenticatedImage';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';

type Props = {
  close: () => void;
  title: string;
  text: string;
  onOpen?: (route: 'RegisterScreen' | 'LoginScreen') => void;
  testIDs: { register: string; login: string };
};

/** Invites a guest to come in. */
export function GuestSheet({ close, title, text, onOpen, testIDs }: Props) {
  const { t } = useTranslation();
  // Builds one press handler per route. The sheet closes first, and navigation is not awaited, so
  // onOpen runs without waiting for the new screen.
  const open = (route: 'RegisterScreen' | 'LoginScreen') => () => {
    close();
    void navigationService.navigate(route);
    onOpen?.(route);
  };
  return (
    <SheetMessage image={<UnauthenticatedImage />} title={title} text={text}>
      <Button onPress={open('RegisterScreen')} testID={testIDs.register}>
        {t('earn.wallet_tab.not_logged_in.tray.cta1')}
      </Button>
      <Button variant="secondary" onPress={open('LoginScreen')} testID={testIDs.login}>
        {t('earn.wallet_tab.not_logged_in.tray.cta2')}
      </Button>
    </SheetMessage>
  );
}
