/*
 * Fills GuestSheet with the texts, test ids and tracking events of the blocker, and offers
 * showAuthBlocker to open it from code that renders nothing. The service hands its close function
 * to the sheet, which calls it when a button is pressed.
 */
import { useTranslation } from 'packages/i18n';
import { BottomSheetService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_LOGIN_REGISTER_NAVBAR_POPUP_CLICK_REGISTER,
  K_TRACKING_DOVRA_PAGE_REGISTER_NAVBAR_POPUP_CLICK_LOGIN,
} from 'packages/tracking/events';
import { GuestSheet } from './GuestSheet';

const testIDs = { register: 'btn-register', login: 'btn-login' };
/**
 * Keyed by the route names that GuestSheet passes to onOpen: 'LoginScreen' picks the login event.
 * A new route there needs an entry here.
 */
const events = {
  RegisterScreen: K_TRACKING_DOVRA_PAGE_LOGIN_REGISTER_NAVBAR_POPUP_CLICK_REGISTER,
  LoginScreen: K_TRACKING_DOVRA_PAGE_REGISTER_NAVBAR_POPUP_CLICK_LOGIN,
};

/** For a guest who wants to do something with money. */
export function AuthBlockerBottomSheet({ close }: { close: () => void }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  return (
    <GuestSheet
      close={close}
      title={t('home.nudge.blocker.title')}
      text={t('home.nudge.blocker.desc')}
      onOpen={(route) => logEvent(events[route])}
      testIDs={testIDs}
    />
  );
}

export const showAuthBlocker = () =>
  void BottomSheetService.show({ renderContent: ({ close }) => <AuthBlockerBottomSheet close={close} /> });
