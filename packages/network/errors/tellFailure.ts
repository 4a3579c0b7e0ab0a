import i18n from 'packages/i18n';
import { SnackbarService } from 'packages/tessel-ui';
import { showPopupNoInternet } from '../connection/showPopupNoInternet';

/** For a customer who waits for an answer that a quiet request did not get. */
export function tellFailure(error: unknown, description: string): void {
  const reason = (error as Error | null)?.message ?? '';
  if (reason.includes('Network Error')) showPopupNoInternet((key) => i18n.t(key));
  else SnackbarService.show({ type: 'danger', description });
}
