/*
 * Bottom sheet that lists the ways to send a code and reports the chosen one. The cards load the
 * channels themselves; their labels are shown unchanged here.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { ChannelCards } from './ChannelCards';

type Props = { close: () => void; onSelectChannel: (channel: string) => void };

/** Asks by which way the code shall come that proves the number. */
export function BottomSheetOTPChannel({ close, onSelectChannel }: Props) {
  const { t } = useTranslation();
  return (
    <Box px="m" pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header" mb="m" testID="lbl-send-otp">
        {t('kyc.verification.label.send_code_to')}
      </Text>
      <ChannelCards
        action="phone-number"
        describe={(channel) => channel}
        onSelect={(channel) => {
          // The sheet is told to close before the caller starts its work with the channel.
          close();
          onSelectChannel(channel);
        }}
      />
    </Box>
  );
}
