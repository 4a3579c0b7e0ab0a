/*
 * Fits `useAnotherCode` to Pro codes: it supplies the pause, the request and the sheet with the
 * channels, and passes the countdown and `sendAnother` back unchanged.
 */
import type { ProStepUpParams } from 'modules/pro/core/public';
import { useAnotherCode } from '../useAnotherCode';
import { BottomSheetPhoneNumberOTPSelection } from './BottomSheetPhoneNumberOTPSelection';
import { K_OTP_TIMER_SECOND } from './constants';
import { useMutateResendWithdrawalOTP } from './useMutateResendWithdrawalOTP';

type Options = Partial<Pick<ProStepUpParams, 'action' | 'channel' | 'resendFn'>> & { firstPause?: number };

/** Sends another Pro code. */
export function useAnotherProCode({ action, resendFn, ...options }: Options) {
  // `mutateAsync` rather than `mutate`, because `useAnotherCode` awaits the sending and changes
  // the channel and countdown only if it succeeds.
  const { mutateAsync } = useMutateResendWithdrawalOTP();
  return useAnotherCode({
    ...options,
    pause: K_OTP_TIMER_SECOND,
    // Only the request gets the lower-case name: 'SMS' is sent as 'sms', while the hook's state
    // keeps 'SMS'.
    send: async ({ channel }) => (resendFn ?? mutateAsync)({ channel: channel.toLowerCase() }),
    renderChoice: ({ close, onSelectChannel }) => (
      <BottomSheetPhoneNumberOTPSelection action={action} close={close} onSelectChannel={onSelectChannel} />
    ),
  });
}
