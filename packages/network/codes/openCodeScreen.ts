import { navigationService } from 'packages/navigation/navigationService';
import type { AnyFetchConfig } from '../types';
import { OTPStrategies } from './OTPStrategies';

/** What a screen that asks for a code gets: the request to send again with the code, and where the code went. */
export type OTPChallengeParams = {
  fetchParams: AnyFetchConfig;
  channel?: string;
  maskedIdentifier?: string;
  email?: string;
  phoneNumber?: string;
  action?: string;
  /** The refusal that asked for the code. */
  errorCode?: string;
  resendFn?: (choice: { channel?: string }) => Promise<unknown>;
  /** Keeps the screen open after the right code; whoever opened it moves on. */
  disableBackOnSuccess?: boolean;
  /** Takes the answer to the request that was sent with the code. */
  onSuccess: (answer: unknown) => void;
  /**
   * Takes a failure that no other code can undo: the answer to the request was lost, and it may have been carried out. The
   * screen closes then; without this it lets the customer try again.
   */
  onFailure?: (error: unknown) => void;
  /** Runs whenever the screen closes, also after a success. */
  onCancel?: () => void;
};

export type CodeRequest = Omit<OTPChallengeParams, 'onSuccess' | 'onFailure' | 'onCancel'>;

/**
 * Asks the customer for a code and waits: resolves with the answer to the request that carried it, rejects
 * with the failure when that answer is lost, and without a reason when the customer leaves.
 */
export function openCodeScreen(
  route: 'OTPScreen' | 'GOTPScreen' | 'MFAGAuthOTPScreen',
  request: CodeRequest,
): Promise<unknown> {
  return new Promise((resolve, reject) => {
    const params: OTPChallengeParams = {
      ...request,
      onSuccess: resolve,
      // Nobody is harmed by a log-in that happens twice.
      onFailure: request.fetchParams.otpStrategy === OTPStrategies.LOGIN_API ? undefined : reject,
      // After the right code the screen may close first and tell of the success a moment later.
      onCancel: () => void setTimeout(reject, 0),
    };
    // A screen of its own for each call: to navigate to a screen that is open would take it from the call before.
    navigationService.pushEach(route, params).catch(reject);
  });
}
