/*
 * Draws the red row for logging out and asks in a popup before anything happens. The press logs an
 * event and opens the popup; only its confirmation ends the session and then runs the caller's
 * follow-up.
 */
import { useAuthActions } from 'packages/auth';
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Exit } from 'packages/icons';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_SETTING_LOG_OUT } from 'packages/tracking/events';
import { MenuRow } from './MenuRow';

type Props = {
  label: string;
  /** The customer stays where they are, now as a guest. */
  stay?: () => unknown;
};

export function LogOutRow({ label, stay }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { logout } = useAuthActions();

  const logOut = async () => {
    // The follow-up has to wait for the end of the session, or it would still meet a signed-in
    // customer. If logging out fails, it does not run.
    await logout();
    await stay?.();
  };
  const confirm = () => {
    // Counts the press on the row, so a customer who then cancels is counted, too.
    logEvent(K_TRACKING_DOVRA_PAGE_SETTING_LOG_OUT);
    void PopupService.show({
      title: t('logout_popup.title'),
      confirmText: t('logout_popup.button.logout'),
      cancelText: t('logout_popup.button.cancel'),
      onConfirm: () => void logOut(),
    });
  };
  return (
    <MenuRow
      Icon={Exit}
      iconColor="dangerPrimary"
      textColor="alertDanger"
      label={label}
      testID="btn-logout-menu"
      textTestID="btn-logout"
      onPress={confirm}
    />
  );
}
