import i18n from 'packages/i18n';
import { SnackbarService } from 'packages/tessel-ui';
import { appHeaders } from '../call/appHeaders';
import { currentSignIn } from '../call/signIn';
import { withDefaults } from '../call/withDefaults';
import { fetch } from '../client';
import { explain } from '../errors/reasonOf';
import type { AnyFetchConfig, ApiError } from '../types';

const LIMIT_SNACKBAR_MS = 5000;

/** There are no more codes for now. */
export const tellCodeLimit = () =>
  SnackbarService.show({ type: 'danger', description: i18n.t('snackbar.otp_limit'), duration: LIMIT_SNACKBAR_MS });

/**
 * Has another code sent while the customer stands before the page for it. This goes past the pipeline, which would open one
 * more code page: the request that sends a code may itself be answered with the wish for one. The customer has waited for a
 * message by then, and other requests may have brought a newer token.
 */
export async function sendCode(request: AnyFetchConfig): Promise<void> {
  const signIn = currentSignIn();
  try {
    signIn.renewToken(await fetch(withDefaults(request), appHeaders(signIn.token)));
  } catch (error) {
    const { response } = error as ApiError;
    signIn.renewToken(response);
    const code = response?.data?.code;
    if (code === 'err_request_need_otp') return;
    if (code === 'err_limit_send_otp') tellCodeLimit();
    else SnackbarService.show({ type: 'danger', description: explain(error) ?? '' });
    throw error;
  }
}
