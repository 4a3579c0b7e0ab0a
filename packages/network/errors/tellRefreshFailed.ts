import i18n from 'packages/i18n';
import { SnackbarService } from 'packages/tessel-ui';
import { showPopupNoInternet } from '../connection/showPopupNoInternet';

/** For a refresh that the customer has asked for: what is on the screen is still the old. */
export function tellRefreshFailed(error: unknown): void {
  const reason = (error as Error | undefined)?.message ?? '';
  if (reason.includes('Network Error')) showPopupNoInternet((key) => i18n.t(key));
  else SnackbarService.show({ type: 'danger', description: i18n.t('error.refresh_failed') });
}
