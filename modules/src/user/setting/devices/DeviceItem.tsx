/*
 * Shows one device as a card with its name, its last log-in and, if `onDelete` is given, a button
 * to remove it. It holds no state and deletes nothing itself: a press only calls the handler.
 * UserDeviceScreen passes one for the other devices but not for the phone in hand.
 */
import { useTranslation } from 'packages/i18n';
import { Trash } from 'packages/icons';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import { DeviceIcon } from './DeviceIcon';
import { type Device, formatLastLogin } from './logic';

/** A device on the account; without `onDelete` it cannot be removed. */
export function DeviceItem({ device, onDelete }: { device: Device; onDelete?: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // `undefined` for a time that is absent or unreadable, and the line is then left out, so
  // "Invalid Date" never reaches the card.
  const lastLogin = formatLastLogin(device.last_login);
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="m"
      minHeight={72}
      px="m"
      py="s"
      bg="canvasElevation"
      borderRadius="s"
      borderWidth={1}
      borderColor="outline"
      shadowVariant="shadowXs"
    >
      <Box width={24} height={24}>
        <DeviceIcon />
      </Box>
      <Box flex={1}>
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {device.device_name}
        </Text>
        {lastLogin ? (
          <Text variant="label12" color="alertSuccess" mt={2}>
            {`Terhubung pada ${lastLogin}`}
          </Text>
        ) : null}
      </Box>
      {onDelete ? (
        <IconButton
          onPress={onDelete}
          accessibilityLabel={t('settings.device_list.remove.label', { device: device.device_name })}
          testID="btn-delete-device"
        >
          <Trash color={colors.inkTertiary} />
        </IconButton>
      ) : null}
    </Box>
  );
}
