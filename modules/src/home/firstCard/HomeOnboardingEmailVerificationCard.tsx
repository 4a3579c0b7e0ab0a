/*
 * Asks the customer to prove their email address, with one button that opens the inbox and one
 * that has the mail sent again. The card keeps no state of its own: how the sending went is told
 * in a snackbar.
 */
import { MailIllustration, openInbox, useMutateResendEmail } from 'modules/identity/public';
import { useTranslation } from 'packages/i18n';
import { explain } from 'packages/network';
import { Button, SnackbarService } from 'packages/tessel-ui';
import { StepCard } from './StepCard';

export function HomeOnboardingEmailVerificationCard() {
  const { t } = useTranslation();
  const { mutate: resend } = useMutateResendEmail();
  const askAgain = () =>
    resend(undefined, {
      // On failure the reason that explain finds in the error goes first, and the general text
      // stands in when it finds none.
      onSuccess: () => SnackbarService.show({ type: 'success', description: t('snackbar.success_resend') }),
      onError: (error) =>
        SnackbarService.show({ type: 'danger', description: explain(error) ?? t('snackbar.failed_resend') }),
    });
  return (
    <StepCard
      step={0}
      picture={<MailIllustration width={190} height={165} />}
      title={t('home.onboard_2.title')}
      text={t('home.onboard_2.desc')}
    >
      <Button onPress={() => void openInbox()}>{t('sign_up.verify.button.open_email')}</Button>
      <Button variant="tertiary" onPress={askAgain}>
        {t('sign_up.verify.button.resend_email')}
      </Button>
    </StepCard>
  );
}
