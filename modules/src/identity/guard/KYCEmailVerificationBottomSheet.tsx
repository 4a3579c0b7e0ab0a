/*
 * Offers two ways on to a customer who still has to verify an e-mail address: opening the mail
 * app, or having the mail sent again. The caller decides through onClose and onRedirect what
 * happens to the sheet afterwards.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { explain } from 'packages/network';
import { Button, SnackbarService } from 'packages/tessel-ui';
import { MailIllustration } from '../email/MailIllustration';
import { openInbox } from '../email/openInbox';
import { useMutateResendEmail } from '../email/queries';

type Props = { onClose: () => void; onRedirect: () => void };

/** For a customer of Pro whose e-mail is not verified. */
export function KYCEmailVerificationBottomSheet({ onClose, onRedirect }: Props) {
  const { t } = useTranslation();
  const { mutateAsync, isPending } = useMutateResendEmail();

  const resend = async () => {
    try {
      // The mutation shows no error of its own, so both outcomes are reported here. A failure ends
      // in onClose, a success in onRedirect.
      await mutateAsync();
    } catch (error) {
      // The translated text stands in when explain finds nothing to say about the error.
      SnackbarService.show({ type: 'danger', description: explain(error) ?? t('snackbar.failed_resend') });
      return onClose();
    }
    SnackbarService.show({ description: t('snackbar.success_resend') });
    onRedirect();
  };
  const open = () => {
    // The sheet goes first, so it is closed even where no mail app opens.
    onClose();
    void openInbox();
  };

  return (
    <SheetMessage
      image={<MailIllustration width={180} height={144} />}
      title={t('home.onboard_2.title')}
      text={t('home.onboard_2.desc')}
    >
      <Button onPress={open} testID="btn-open-email">
        {t('sign_up.verify.button.open_email')}
      </Button>
      <Button variant="text-button" onPress={() => void resend()} disabled={isPending} testID="btn-resend-email">
        {t('sign_up.verify.button.resend_email')}
      </Button>
    </SheetMessage>
  );
}
