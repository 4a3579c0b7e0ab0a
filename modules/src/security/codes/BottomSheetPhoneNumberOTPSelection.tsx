/*
 * Lets the customer pick the channel for the next code from the channel cards. The sheet keeps no
 * state: it names the channel used so far, describes each card with the shown number, and passes
 * the pick on.
 */
import { ChannelCards } from 'modules/identity/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';

type Props = {
  action?: string;
  close: () => void;
  /**
   * Goes into the text as it is; the cards are not told of it.
   */
  currentChannel: string;
  /** The number as it may be shown. */
  phoneNumber: string;
  onSelectChannel: (channel: string) => void;
};

/** Asks by which way the next code shall come. */
export function BottomSheetPhoneNumberOTPSelection({
  action,
  close,
  currentChannel,
  phoneNumber,
  onSelectChannel,
}: Props) {
  const { t } = useTranslation();
  return (
    <Box px="m" pb="m">
      <Text variant="h3" accessibilityRole="header" testID="lbl-send-otp">
        {t('otp.button.resend_otp_try_other')}
      </Text>
      <Text variant="label14" color="inkSecondary" mt="xxxs" mb="m">
        {t('otp.label.current_method', { channel: currentChannel })}
      </Text>
      <ChannelCards
        action={action}
        describe={(channel) => t('otp.label.send_to', { channel, number: phoneNumber })}
        onSelect={(channel) => {
          // The choice is handed over first, then the sheet closes.
          onSelectChannel(channel);
          close();
        }}
      />
    </Box>
  );
}
