/*
 * Explains the benefits of notifications and offers two ways on: turning them on, or later.
 * Turning on runs the hook for permission and registration and then leaves the screen; later
 * leaves at once. Both leave by the same path, which is the caller's callback if there is one, and
 * otherwise back or home.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useCheckNotification } from 'modules/shared/screen/useCheckNotification';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { News, Notification, Receive, Shield } from 'packages/icons';
import type { RouteParams } from 'packages/navigation';
import { Box, Button, Image, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useTurnOnNotifications } from './useTurnOnNotifications';

/**
 * The labels are catalogue keys and serve as React keys, too, so they have to differ from each
 * other.
 */
const benefits = [
  { Icon: Notification, label: 'notification.prompt.label.price' },
  { Icon: Receive, label: 'notification.prompt.label.transaction' },
  { Icon: News, label: 'notification.prompt.label.news_promo' },
  { Icon: Shield, label: 'notification.prompt.label.security' },
];

/**
 * Typed with undefined, so that a language without a picture has to be dealt with where it is
 * looked up.
 */
const illustrations: Record<string, number | undefined> = {
  en: require('../assets/notif_illustration.webp'),
  id: require('../assets/notif_illustration_id.webp'),
};

/** Says what messages are good for, before the system asks for the permission. */
export default function NotificationPromptScreen() {
  const { t, i18n } = useTranslation();
  // The screen can be opened without params, hence the empty object. The cast proves nothing at
  // run time, which is why onBack is tested for being a function before it is called.
  const { onBack } = (useRoute().params ?? {}) as NonNullable<RouteParams['NotificationPromptScreen']>;
  const navigation = useNavigation();
  const goBackOrHome = useGoBackOrHome();
  // Where the status is unavailable, the button for turning on is disabled, and later remains as
  // the way out.
  const { status } = useCheckNotification();
  const turnOnNotifications = useTurnOnNotifications();
  const [isBusy, setIsBusy] = useState(false);

  // After a reload in the browser the caller's way on is gone.
  const goOn = () => (typeof onBack === 'function' ? onBack() : goBackOrHome());

  // A refusal in the system's dialog resolves like a consent, so the customer moves on either way.
  // Only a thrown error, such as a failed registration, keeps the screen open.
  const turnOn = async () => {
    // Disables the button until the answer is there, so a second press cannot start another
    // request.
    setIsBusy(true);
    try {
      // Later stays enabled meanwhile. A customer who used it has already moved on, and without
      // the check on focus they would be moved a second time.
      await turnOnNotifications();
      // Whoever did not wait for it is elsewhere by now, and stays there.
      if (navigation.isFocused()) goOn();
    } catch {
      // The customer has been told, and can try again or go on without.
    } finally {
      // Runs after a failure as well; otherwise the button would stay disabled and there would be
      // no second try.
      setIsBusy(false);
    }
  };

  // For a language other than en and id this is undefined. The tinted box keeps its height of 156
  // and stays empty, so the text below does not move.
  const illustration = illustrations[i18n.language];
  return (
    <ScreenContainer testID="turn_on_notif_screen">
      <ScrollView contentContainerStyle={{ padding: 16 }}>
        <Text variant="h2" accessibilityRole="header" mb="l">
          {t('notification.prompt.header')}
        </Text>
        <Box height={156} bg="subduedProduct" borderRadius="s" overflow="hidden">
          {/* Wider than this it would lose its lower half. */}
          {illustration ? (
            <Image
              source={illustration}
              width="100%"
              maxWidth={358}
              height={156}
              alignSelf="center"
              contentFit="cover"
            />
          ) : null}
        </Box>
        <Text variant="label14" color="inkSecondary" my="l">
          {t('notification.prompt.description')}
        </Text>
        <Box gap="m">
          {benefits.map(({ Icon, label }) => (
            <Box key={label} flexDirection="row" alignItems="center" gap="s">
              <Box>
                <Icon width={20} height={20} />
              </Box>
              <Text variant="label14" flexShrink={1}>
                {t(label)}
              </Text>
            </Box>
          ))}
        </Box>
      </ScrollView>
      <Box px="m" py="s" gap="xs">
        <Button
          onPress={() => void turnOn()}
          disabled={isBusy || status === 'unavailable'}
          testID="btn_notification_turn_on"
        >
          {t('notification.prompt.cta.activate')}
        </Button>
        <Button variant="tertiary" onPress={() => void goOn()} testID="btn_notification_skip">
          {t('notification.prompt.cta.later')}
        </Button>
      </Box>
    </ScreenContainer>
  );
}
