/*
 * Shows a modal that sends a new customer to their inbox and lets them ask for the mail again.
 * Whether it is open comes from the popup provider, and every way of closing it calls the same
 * hide. A successful resend starts a countdown that locks the resend button and is shown in its
 * label.
 */
import { useCountdown } from 'modules/shared/controls/useCountdown';
import { ModalHeader } from 'modules/shared/header/ModalHeader';
import { useAuth } from 'packages/auth';
import { Modal } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { explain } from 'packages/network';
import { Box, Button, MarkedText, Text, useSnackbar, useTheme, withSnackbar } from 'packages/tessel-ui';
import { ScrollView, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MailIllustration } from './MailIllustration';
import { openInbox } from './openInbox';
import { useMutateResendEmail } from './queries';
import { useVerifyEmailAddressPopup } from './VerifyEmailAddressModalProvider';

/**
 * Seconds to wait after a successful resend.
 */
const RESEND_PAUSE_S = 60;

const twoDigits = (value: number) => String(value).padStart(2, '0');
/**
 * Formats the time left as minutes and seconds: 60 gives "(01 : 00)" and 59 gives "(00 : 59)".
 */
const asClock = (seconds: number) => `(${twoDigits(Math.floor(seconds / 60))} : ${twoDigits(seconds % 60)})`;

const Content = withSnackbar(function Content() {
  const { t } = useTranslation();
  const snackbar = useSnackbar();
  const email = useAuth().user?.email;
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // Starts at zero, so the first resend is possible as soon as the modal opens.
  const { seconds, restart } = useCountdown(0);
  const { mutate: resend, isPending } = useMutateResendEmail();

  // The button is locked while the request runs and then, if it succeeded, until the countdown
  // ends, so there is no gap in between for a second request.
  const onResend = () =>
    resend(undefined, {
      onSuccess: () => {
        // The pause begins only on success. After a failure the customer may try again at once.
        restart(RESEND_PAUSE_S);
        snackbar.show({ type: 'success', description: t('snackbar.success_resend') });
      },
      onError: (error) => {
        // Prefers the explanation that belongs to the error and falls back to a general text when
        // there is none.
        snackbar.show({ type: 'danger', description: explain(error) ?? t('snackbar.failed_resend') });
      },
    });

  // Leaves 16 on each side and stops growing at 360: a window 390 wide gives a picture of 358, one
  // 500 wide gives 360. The height of 0.8 times that keeps the drawing's proportions.
  const picture = Math.min(width - 32, 360);
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <Box flex={1} px="m" pt="m" gap="s" style={{ paddingBottom: bottom + 16 }}>
        <Text variant="h1" accessibilityRole="header">
          {t('sign_up.title.verify_email')}
        </Text>
        <MarkedText
          i18nKey="sign_up.verify.description"
          values={{ email }}
          marks={['strong']}
          variant="label14"
          color="inkSecondary"
        />
        <Box flex={1} alignItems="center" justifyContent="center">
          <MailIllustration width={picture} height={picture * 0.8} />
        </Box>
        <Button onPress={() => void openInbox()} testID="btn-open-email">
          {t('sign_up.verify.button.open_email')}
        </Button>
        <Button variant="secondary" onPress={onResend} disabled={seconds > 0 || isPending} testID="btn-resend-email">
          {`${t('sign_up.verify.button.resend_email', 'Resend Email')} ${seconds > 0 ? asClock(seconds) : ''}`}
        </Button>
      </Box>
    </ScrollView>
  );
});

/** Asks a new customer to open the mail that proves the address. */
export function VerifyEmailAddressModal() {
  const { colors } = useTheme();
  // The same hide serves the back button, the backdrop, the swipe down and the header.
  const { isVisible, hide } = useVerifyEmailAddressPopup();
  return (
    <Modal
      isVisible={isVisible}
      onBackButtonPress={hide}
      onBackdropPress={hide}
      onSwipeComplete={hide}
      swipeDirection="down"
      swipeThreshold={50}
      style={{ margin: 0, backgroundColor: colors.canvasPrimary }}
    >
      <ModalHeader onClose={hide} />
      <Content />
    </Modal>
  );
}
