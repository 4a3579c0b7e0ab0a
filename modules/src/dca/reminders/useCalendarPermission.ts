import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { requestCalendarPermission } from 'packages/platform/calendar';
import { openAppSettings } from 'packages/platform/settings';
import { usePrompt } from 'packages/prompts';
import { useEffect, useState } from 'react';

/** Asks for the calendar as the page opens. Gives the way to the settings, for who has refused it for good. */
export function useCalendarPermission() {
  const { t } = useTranslation();
  const leave = useGoBackOrHome();
  const [isRefused, setRefused] = useState(false);
  const offerSettings = () =>
    PopupService.show({
      title: t('dca.create_reminder.permission.title'),
      description: t('dca.create_reminder.permission.desc'),
      confirmText: t('dca.create_reminder.permission.button_allow'),
      cancelText: t('dca.create_reminder.permission.button_later'),
      onConfirm: () => {
        leave();
        void openAppSettings();
      },
      onCancel: leave,
    });
  useEffect(() => {
    void requestCalendarPermission().then((permission) => setRefused(permission === 'blocked'));
  }, []);
  usePrompt({
    kind: 'guide',
    isDue: isRefused,
    open: () => {
      // Who comes back from the next page may have allowed it by then.
      setRefused(false);
      return offerSettings();
    },
  });
  return () => void offerSettings();
}
