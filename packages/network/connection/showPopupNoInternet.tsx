/*
 * Shows a single no-connection popup and can take it away again. Both functions consult one
 * module-level promise, which is set when the popup opens and cleared when that popup settles.
 */
import { PopupService } from 'packages/components';
import { refreshConnection } from 'packages/platform/connection';
import { hasAppSettings, openAppSettings } from 'packages/platform/settings';
import { Box, Text } from 'packages/tessel-ui';
import type { Translate } from '../errors/serializeErrorMessage';
import { WifiIcon } from './WifiIcon';

let shown: Promise<void> | undefined;

/** Opens it once, however many requests fail while it is there. */
export function showPopupNoInternet(translate: Translate): void {
  if (shown) return;
  // Where the app has settings to open, confirming opens them and the cancel button retries;
  // elsewhere the confirm button itself retries.
  const popup = PopupService.show({
    description: (
      <Box alignItems="center" marginTop="xxl">
        <WifiIcon />
        <Text fontFamily="Inter-SemiBold" variant="label16" textAlign="center" marginTop="xl" marginBottom="xs">
          {translate('general.error.connection.title')}
        </Text>
        <Text variant="label14" lineHeight={22} textAlign="center" marginBottom="m">
          {translate('general.error.connection.label')}
        </Text>
      </Box>
    ),
    confirmText: translate(`general.error.connection.cta.${hasAppSettings ? 'settings' : 'tryagain'}`),
    cancelText: translate('general.error.connection.cta.tryagain'),
    showCancel: hasAppSettings,
    onConfirm: hasAppSettings ? openAppSettings : refreshConnection,
    onCancel: refreshConnection,
  });
  shown = popup;
  const forget = () => {
    if (shown === popup) shown = undefined;
  };
  // A rejected popup is forgotten too, or the early return above would block later ones.
  popup.then(forget, forget);
}

/** Closes the popup, but none that has come in its place: that one waits for the customer's answer. */
export async function hidePopupNoInternet(): Promise<void> {
  const host = await PopupService.getPopup();
  // Read after the wait, because the popup may have been answered in the meantime.
  if (shown) await host.hide();
}
