/*
 * Registers a prompt that is due while the notification check reports 'blocked', and shows it as a
 * popup with two answers. Both answers leave the screen that called the hook; confirming also
 * opens the app's settings.
 */
import { useCheckNotification } from 'modules/shared/screen/useCheckNotification';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Notification } from 'packages/icons';
import { openAppSettings } from 'packages/platform/settings';
import { usePrompt } from 'packages/prompts';
import { useTheme } from 'packages/tessel-ui';

/** Whoever has forbidden notifications would wait for an alert in vain: they allow them first, or leave. */
export function useNeedNotifications() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { status } = useCheckNotification();
  const goBack = useGoBackOrHome();
  usePrompt({
    kind: 'guide',
    isDue: status === 'blocked',
    open: () =>
      PopupService.show({
        image: <Notification width={82} height={82} color={colors.inkPrimary} opacity={0.5} />,
        title: t('pricealert.popup.allownotification.title'),
        description: t('pricealert.popup.allownotification.label'),
        confirmText: t('pricealert.popup.allownotification.cta.settings'),
        cancelText: t('pricealert.popup.allownotification.cta.notnow'),
        onCancel: goBack,
        // The screen is left before the settings open, so it is no longer in front when the
        // customer comes back to the app. An alert screen left open there would still belong to
        // someone whose notifications may be blocked.
        onConfirm: () => {
          goBack();
          void openAppSettings();
        },
      }),
  });
}
