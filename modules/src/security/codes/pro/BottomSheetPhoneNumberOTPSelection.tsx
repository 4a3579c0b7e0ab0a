/*
 * Shows the channel cards in a bottom sheet and reports the one that is picked. It sends nothing
 * itself: the hook that opened the sheet passes in `onSelectChannel`, which starts the sending,
 * and `close`.
 */
import { ChannelCards } from 'modules/identity/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';

type Props = { action?: string; close: () => void; onSelectChannel: (channel: string) => void };

/** Asks by which way the next Pro code shall come. */
export function BottomSheetPhoneNumberOTPSelection({ action, close, onSelectChannel }: Props) {
  const { t } = useTranslation();
  return (
    <Box px="m" pb="m">
      <Text variant="h3" accessibilityRole="header" testID="lbl-send-otp">
        {t('kyc.verification.label.send_again')}
      </Text>
      <Text variant="label14" color="inkSecondary" mt="xxxs" mb="m">
        {t('otp.resend.bottom_sheet.desc')}
      </Text>
      <ChannelCards
        action={action}
        describe={(channel) => channel}
        onSelect={(channel) => {
          // The choice is handed over first, and the sheet then closes without waiting for the
          // code to be sent.
          onSelectChannel(channel);
          close();
        }}
      />
    </Box>
  );
}
