import { useCheckNotification } from 'modules/shared/screen/useCheckNotification';
import { useTranslation } from 'packages/i18n';
import { Close, Notification } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { defaultKVStore } from 'packages/storage';
import { Box, IconButton, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';

/** Spelled as devices have it. It stays with them: whoever closed the card doesn't want it back after a log-out. */
const K_DCA_HAS_CLOSED_NOTIFICATION = 'dca_has_closed_notifcation';

/** Offers the system's settings to whoever would not hear of a purchase. */
export function DCANotificationCard() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { status } = useCheckNotification();
  const [isClosed, setIsClosed] = useState(() => defaultKVStore.getBoolean(K_DCA_HAS_CLOSED_NOTIFICATION) ?? false);
  // Where there are no notifications at all, there is nothing to allow.
  const canAllow = status === 'denied' || status === 'blocked';
  if (isClosed || !canAllow) return null;
  const close = () => {
    defaultKVStore.set(K_DCA_HAS_CLOSED_NOTIFICATION, true);
    setIsClosed(true);
  };
  return (
    <Box flexDirection="row" alignItems="center" borderWidth={0.5} borderColor="borderSecondary" borderRadius="s" m="m">
      <TouchableOpacity
        flex={1}
        flexDirection="row"
        alignItems="center"
        gap="s"
        p="s"
        onPress={() => void navigationService.push('AppSettingsScreen')}
        testID="btn-dca-notification-card"
      >
        <Notification color={colors.inkPrimary} aria-hidden />
        <Box flex={1}>
          <Text fontFamily="Inter-SemiBold">{t('dca.schedule.notification.title')}</Text>
          <Text variant="label12" color="inkSecondary">
            {t('dca.schedule.notification.desc')}
          </Text>
        </Box>
      </TouchableOpacity>
      <IconButton
        accessibilityLabel={t('general.label.close')}
        hitSlop={{ top: 14, bottom: 14 }}
        onPress={close}
        testID="btn-close"
      >
        <Close width={24} height={24} color={colors.inkTertiary} />
      </IconButton>
    </Box>
  );
}
