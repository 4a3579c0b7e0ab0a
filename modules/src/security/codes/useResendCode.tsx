import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import i18n, { useTranslation } from 'packages/i18n';
import { type ApiError, type OTPChallengeParams, serializeErrorMessage } from 'packages/network';
import { BottomSheetService, SnackbarService } from 'packages/tessel-ui';
import { useState } from 'react';
import { BottomSheetPhoneNumberOTPSelection } from './BottomSheetPhoneNumberOTPSelection';
import { useCountdown } from './useCountdown';
import { useMutateSendOTP } from './useMutateSendOTP';

const RESEND_AFTER_S = 30;

type Options = Pick<OTPChallengeParams, 'action' | 'channel' | 'maskedIdentifier' | 'resendFn'> & {
  /** Key of what the customer reads when the new code is on its way. */
  sentText: string;
  onSent: () => void;
};

function reasonOf(error: ApiError | undefined): string {
  const body = error?.response?.data;
  const reason: unknown = body?.message ?? body?.error?.message?.[i18n.language as 'en' | 'id'] ?? error?.message;
  const text = typeof reason === 'string' ? reason : (JSON.stringify(reason) ?? '');
  return serializeErrorMessage(text, (key) => i18n.t(key));
}

/** Sends another code once the last one has had its time: by e-mail at once, otherwise by the way that is chosen. */
export function useResendCode({ action, channel: first, maskedIdentifier = '', resendFn, sentText, onSent }: Options) {
  const { t } = useTranslation();
  const [channel = '', setChannel] = useState(first);
  const { seconds, restart } = useCountdown(RESEND_AFTER_S);
  const { mutateAsync: send, isPending } = useMutateSendOTP();
  useLoadingPopup(isPending);

  const request = async (next: string) => {
    setChannel(next);
    try {
      await (resendFn ?? send)({ channel: next });
    } catch (caught) {
      const error = caught as ApiError | undefined;
      // The request that sends the code is itself answered with the wish for one.
      if (error?.response?.data?.code !== 'err_request_need_otp') {
        SnackbarService.show({ type: 'danger', description: reasonOf(error) });
        return;
      }
    }
    SnackbarService.show({ description: t(sentText, { channel: next }) });
    restart(RESEND_AFTER_S);
    onSent();
  };

  const resend = () => {
    if (channel === 'email') return void request(channel);
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <BottomSheetPhoneNumberOTPSelection
          action={action}
          close={close}
          currentChannel={channel}
          phoneNumber={maskedIdentifier}
          onSelectChannel={(next) => void request(next)}
        />
      ),
    });
  };

  return { channel, seconds, resend };
}
