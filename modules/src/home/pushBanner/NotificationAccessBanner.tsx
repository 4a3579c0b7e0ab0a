/*
 * Shows a card that asks the customer to turn on notifications. It needs a log-in, a system that
 * can still ask, and a stored status that says it is due. A press on the card leads through
 * permission and token to the registration of the device. The cross instead stores a new status,
 * after which the query reads it again and the card goes.
 */
import { useMutateRegisterDevice } from 'modules/security/public';
import { BellPicture } from 'modules/shared/pictures/BellPicture';
import { useCheckNotification } from 'modules/shared/screen/useCheckNotification';
import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons';
import { useToken } from 'packages/push';
import { Box, IconButton, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { isDue, putAway, useMutateNotificationBannerShowStatus, useQueryNotifBannerStatus } from './bannerStatus';

/** Invites to turn notifications on, for as long as the system can still ask for them. */
export function NotificationAccessBanner() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isLoggedIn } = useAuth();
  const { canShowNotification } = useCheckNotification();
  const { data: status } = useQueryNotifBannerStatus();
  // Called by the cross alone. Turning notifications on doesn't count as putting the card away.
  const { mutate: save } = useMutateNotificationBannerShowStatus();
  const { requestNotification, requestToken } = useToken();
  const { mutate: register } = useMutateRegisterDevice();
  // Until the status has been read there is none, and the card stays hidden rather than flash up
  // for somebody who put it away.
  if (!isLoggedIn || !canShowNotification || !status || !isDue(status)) return null;

  const turnOn = async () => {
    // The order matters: permission first, then the token, then the registration that needs the
    // token.
    const permission = await requestNotification();
    // Limited permission is enough to go on. With any other answer no token is asked for and the
    // device isn't registered.
    if (permission.status !== 'granted' && permission.status !== 'limited') return;
    register({ fcmToken: await requestToken() });
  };
  return (
    <Box flexDirection="row" alignItems="center" bg="subduedProduct" borderRadius="s" mx="m" mb="m">
      <TouchableOpacity flex={1} p="m" gap="xxxs" onPress={() => void turnOn()} testID="turn-on-notif-cta">
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {t('home.notification.card.title')}
        </Text>
        <Text variant="label12" color="inkSecondary">
          {t('home.notification.card.description')}
        </Text>
        <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary" mt="xxxs">
          {t('home.notification.card.cta')}
        </Text>
      </TouchableOpacity>
      <BellPicture width={123} height={87} />
      <Box position="absolute" top={0} right={0}>
        <IconButton
          onPress={() => save(putAway(status))}
          accessibilityLabel={t('home.notification.card.close')}
          testID="btn-close-notif-banner"
        >
          <Close width={20} height={20} color={colors.inkTertiary} />
        </IconButton>
      </Box>
    </Box>
  );
}
