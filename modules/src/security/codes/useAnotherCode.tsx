import { useMutation } from '@tanstack/react-query';
import { useCountdown } from 'modules/shared/controls/useCountdown';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, SnackbarService } from 'packages/tessel-ui';
import { type ReactNode, useState } from 'react';

type Choice = { close: () => void; currentChannel: string; onSelectChannel: (channel: string) => void };

type Options = {
  /** Where the last code went. */
  channel?: string;
  /** Seconds between two codes. */
  pause: number;
  firstPause?: number;
  /** Tells the customer itself when it fails. */
  send: (choice: { channel: string }) => Promise<unknown>;
  renderChoice: (choice: Choice) => ReactNode;
  sentText?: string;
  onSent?: () => void;
};

/** Sends another code once the last one has had its time: by e-mail at once, otherwise by the way that is chosen. */
export function useAnotherCode({
  channel: first = '',
  pause,
  firstPause = pause,
  send,
  renderChoice,
  sentText = 'snackbar.otp_resend_to',
  onSent,
}: Options) {
  const { t } = useTranslation();
  const [channel, setChannel] = useState(first);
  const { seconds, restart } = useCountdown(firstPause);
  const { mutateAsync, isPending } = useMutation({ mutationFn: send });
  useLoadingPopup(isPending);

  const sendBy = async (next: string) => {
    try {
      await mutateAsync({ channel: next });
    } catch {
      return;
    }
    // Only now is there a code to look for.
    setChannel(next);
    SnackbarService.show({ description: t(sentText, { channel: next }) });
    restart(pause);
    onSent?.();
  };

  const sendAnother = () => {
    if (channel === 'email') return void sendBy(channel);
    void BottomSheetService.show({
      renderContent: ({ close }) =>
        renderChoice({ close, currentChannel: channel, onSelectChannel: (next) => void sendBy(next) }),
    });
  };

  return { channel, seconds, sendAnother };
}
