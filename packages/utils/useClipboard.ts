import i18n from 'packages/i18n';
import { copyText } from 'packages/platform/clipboard';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';

type SnackbarOptions = Partial<Parameters<typeof SnackbarService.show>[0]>;

/** Copies a text and says so. What was copied may be a secret, so the event does not carry it. */
export function useClipboard() {
  const tracking = useTracking();
  return {
    async save(text: string | null | undefined, options?: SnackbarOptions): Promise<void> {
      if (!text) return;
      if (!(await copyText(text))) {
        SnackbarService.show({ type: 'danger', description: i18n.t('snackbar.copy_failed') });
        return;
      }
      tracking.logEvent('Copy to clipboard');
      SnackbarService.show({ ...options, description: options?.description ?? i18n.t('snackbar.copy_clipboard') });
    },
  };
}
