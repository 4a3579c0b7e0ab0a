import { useTranslation } from 'packages/i18n';
import { GuestSheet } from './GuestSheet';

const testIDs = { register: 'btn-tray-register', login: 'btn-tray-login' };

/** For a guest who touched something that needs an account. */
export function BottomSheetAuthGuardContent({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <GuestSheet
      close={close}
      title={t('earn.wallet_tab.not_logged_in.tray.title')}
      text={t('earn.wallet_tab.not_logged_in.tray.desc')}
      testIDs={testIDs}
    />
  );
}
