import i18n from 'packages/i18n';
import { copyText } from 'packages/platform/clipboard';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';

type SnackbarOptions = Partial<Parameters<typeof SnackbarService.show>[0]>;

let copies = 0;

/** How often something was copied here: whoever looks at the clipboard later knows whether it can still be theirs. */
export const copiesMade = () => copies;

/** Copies a text and says so; true once it is on the clipboard. It may be a secret, so the event does not carry it. */
export function useClipboard() {
  const tracking = useTracking();
  return {
    async save(text: string | null | undefined, options?: SnackbarOptions): Promise<boolean> {
      if (!text) return false;
      copies += 1;
      if (!(await copyText(text))) {
        SnackbarService.show({ type: 'danger', description: i18n.t('snackbar.copy_failed') });
        return false;
      }
      tracking.logEvent('Copy to clipboard');
      SnackbarService.show({ ...options, description: options?.description ?? i18n.t('snackbar.copy_clipboard') });
      return true;
    },
  };
}
