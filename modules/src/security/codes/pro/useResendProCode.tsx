/*
 * Keeps the channel and the countdown for sending a Pro code again. `resend` either calls
 * `request` directly or opens the sheet, whose choice ends in `request` too. From there the code
 * is sent by `resendFn` if there is one, otherwise by the mutation, which restarts the countdown
 * when it succeeds.
 */
import { useTranslation } from 'packages/i18n';
import type { ApiError } from 'packages/network';
import { BottomSheetService, SnackbarService } from 'packages/tessel-ui';
import { useState } from 'react';
import { useCountdown } from '../useCountdown';
import { BottomSheetPhoneNumberOTPSelection } from './BottomSheetPhoneNumberOTPSelection';
import { K_OTP_TIMER_SECOND, OTPChannel } from './constants';
import { useMutateResendWithdrawalOTP } from './useMutateResendWithdrawalOTP';

type Options = {
  action?: string;
  channel?: string;
  /** Seconds before the first code may be sent again. */
  firstWait?: number;
  resendFn?: (choice: { channel: string }) => unknown;
};

/** Sends another Pro code: by e-mail at once, otherwise by the way that is chosen. */
export function useResendProCode({ action, channel: first, firstWait = K_OTP_TIMER_SECOND, resendFn }: Options) {
  const { t } = useTranslation();
  const [channel, setChannel] = useState(first);
  // The countdown begins with `firstWait`. `resend` doesn't look at `seconds`, so holding the
  // button back until 0 is up to the caller.
  const { seconds, restart } = useCountdown(firstWait);
  const { mutate } = useMutateResendWithdrawalOTP({
    // The channel comes from the variables of this very request, so the message names the way this
    // code went.
    onSuccess: (_answer, { channel: sentBy }) => {
      SnackbarService.show({ description: t('snackbar.otp_resend_to', { channel: sentBy }) });
      restart(K_OTP_TIMER_SECOND);
    },
    onError: (error) => {
      // An error without a response body gives an empty object here, and then no snackbar is
      // shown.
      const { reason, message } = ((error as ApiError)?.response?.data ?? {}) as {
        reason?: unknown;
        message?: unknown;
      };
      // `reason` goes before `message`, and either may be more than a string: { code: 1 } is shown
      // as {"code":1}.
      const text = reason ?? message;
      if (text)
        SnackbarService.show({ type: 'danger', description: typeof text === 'string' ? text : JSON.stringify(text) });
    },
  });

  const request = (next: string) => {
    setChannel(next);
    if (resendFn) resendFn({ channel: next.toLowerCase() });
    else mutate({ channel: next });
  };
  const resend = () => {
    // The match is exact: another spelling, or no channel at all, opens the sheet.
    if (channel === OTPChannel.email) return request(channel);
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <BottomSheetPhoneNumberOTPSelection action={action} close={close} onSelectChannel={request} />
      ),
    });
  };
  return { channel, seconds, resend };
}
