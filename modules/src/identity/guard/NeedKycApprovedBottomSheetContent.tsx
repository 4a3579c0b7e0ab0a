/*
 * Chooses one of three sheets by the verification status: an invitation when there is none, the
 * reason and a retry after a rejection, and a notice while it is pending. useKYCActions loads it
 * lazily, which is why it is the default export.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';
import { KYCIcon, KYCInProgressIllustration, VerifyIDReject } from '../illustrations/identityCards';
import { Rejection } from './prompts';

/**
 * Without a statusReason an empty string is used, because Rejection requires a string.
 */
type Props = { close: () => void; status?: string; statusReason?: string };

/** What is missing until money can leave, or the web3 area opens. */
export default function NeedKycApprovedBottomSheetContent({ close, status, statusReason = '' }: Props) {
  const { t } = useTranslation();
  const verify = () => {
    void navigationService.navigate('KYCIntroScreen');
    close();
  };
  // No status means that the verification has not begun, so this comes before the named ones.
  if (!status) {
    return (
      <SheetMessage
        image={<KYCIcon />}
        title={t('withdraw.verification_needed.title')}
        text={t('withdraw.verification_needed.desc')}
      >
        <Button onPress={verify}>{t('withdraw.verification_needed.cta1')}</Button>
        <Button variant="tertiary" onPress={close}>
          {t('withdraw.verification_needed.cta2')}
        </Button>
      </SheetMessage>
    );
  }
  if (status === 'rejected') {
    return (
      <SheetMessage
        image={<VerifyIDReject />}
        title={t('withdraw.verification_needed.title')}
        detail={<Rejection reason={statusReason} />}
      >
        <Button onPress={verify}>{t('home.kyc_popup.rejected.retry')}</Button>
        <Button variant="tertiary" onPress={close}>
          {t('home.kyc_popup.rejected.maybelater')}
        </Button>
      </SheetMessage>
    );
  }
  // Other values draw nothing: 'approved' would give an empty sheet. handleKYCStatus returns
  // before opening one in that case, and another caller has to do the same.
  if (status !== 'pending') return null;
  return (
    <SheetMessage
      image={<KYCInProgressIllustration />}
      title={t('withdraw.verification_progress.title')}
      text={t('withdraw.verification_progress.desc')}
    >
      <Button onPress={close}>{t('buy.price_change_popup.button')}</Button>
    </SheetMessage>
  );
}
