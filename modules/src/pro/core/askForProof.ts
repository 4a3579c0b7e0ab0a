import i18n from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import type { Answer } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import type { ProAnswer, ProFetchParams } from './types';
import type { VerificationLevel } from './VerificationLevel';

/** What a Pro code screen gets. For a withdrawal it stands in the place of the screen that asked. */
export type ProStepUpParams = {
  fetchParams: ProFetchParams;
  /** The withdrawal that the codes confirm. */
  withdrawalId?: string;
  channel?: string;
  action?: string;
  resendFn?: (choice: { channel: string }) => unknown;
  onSuccess: (answer: unknown) => void;
  /** Takes the failure of a request whose answer was lost; the screen closes then. */
  onFailure?: (error: unknown) => void;
  onCancel?: () => void;
};

const screens = { LEVEL1: 'MFAOTPScreen', LEVEL2: 'MFAGauthScreen', LEVEL3: 'MFAGauthOTPScreen' } as const;

/** Whether the request has brought codes already: they were wrong if it is asked for more. */
export const areCodesIn = ({ data }: ProFetchParams): boolean =>
  Boolean(data?.params?.otp_code || data?.params?.authenticator_code);

/**
 * Opens the screen for the wanted codes, and waits: resolves with the answer to the request that carried them, rejects with
 * the failure when that answer is lost, and without a reason when the customer leaves. After a withdrawal nobody comes back
 * to the form; to all else they do. `askedOn` is the page that was in view when the request went out: whoever has gone on
 * from there keeps the page that they are on.
 */
export function askForProof<Data>(
  fetchParams: ProFetchParams<Data>,
  level: VerificationLevel,
  askedOn: string | undefined,
  withdrawalId?: string,
): Promise<Answer<ProAnswer<Data>>> {
  if (areCodesIn(fetchParams)) {
    SnackbarService.show({ type: 'danger', description: i18n.t('kyc.verification.snackbar.otp_wrong') });
  }
  return new Promise((resolve, reject) => {
    const params: ProStepUpParams = {
      fetchParams,
      withdrawalId,
      onSuccess: (answer) => resolve(answer as Answer<ProAnswer<Data>>),
      onFailure: reject,
      onCancel: () => void setTimeout(reject, 0),
    };
    const screen = screens[level];
    const isStillThere = navigationService.currentRoute()?.key === askedOn;
    if (withdrawalId && !isStillThere) void navigationService.closeBeneath(askedOn ?? '');
    if (!withdrawalId || !isStillThere) navigationService.pushEach(screen, params).catch(reject);
    else if (fetchParams.fromOutsidePro) void navigationService.replace('ProStack', { screen, params });
    else void navigationService.replace(screen, params);
  });
}
