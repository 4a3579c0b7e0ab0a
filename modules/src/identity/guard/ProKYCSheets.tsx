/*
 * Three sheets for the states short of an approved identity: not begun, in progress and denied.
 * BottomSheetKYCGuard and useProAuthGuardCallback choose among them by status. The first and the
 * last lead to KYCIntroScreen, while the one in progress can only be closed.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { ProductType } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';
import { KYCIcon, KYCInProgressIllustration, VerifyIDReject } from '../illustrations/identityCards';
import { Rejection } from './prompts';

/**
 * Takes the sheet's close function and returns the press handler, so verifyAnd(close) in the
 * markup does not navigate during rendering.
 */
const verifyAnd = (close: () => void) => () => {
  void navigationService.navigate('KYCIntroScreen');
  close();
};

/**
 * Pro has a text of its own. For another product the shared text is used, with the product's value
 * filled in.
 */
export function ProKYCVerifyID({ close, product }: { close: () => void; product: ProductType }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      image={<KYCIcon />}
      title={t('kyc-blocker.tray.title')}
      text={
        product === ProductType.PRO ? t('pro.futures.kyc-blocker.tray.desc') : t('kyc-blocker.tray.desc', { product })
      }
    >
      <Button onPress={verifyAnd(close)} testID="btn-kyc-sheet">
        {t('kyc-blocker.button.verify')}
      </Button>
      <Button variant="text-button" onPress={close} testID="btn-kyc-sheet-later">
        {t('kyc-blocker.button.later')}
      </Button>
    </SheetMessage>
  );
}

/**
 * There is nothing for the customer to do while waiting, so the single button closes the sheet. It
 * carries the same test id as the main button of the other two.
 */
export function ProKYCVerifyInProgress({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      image={<KYCInProgressIllustration />}
      title={t('kyc.verification.title.progress')}
      text={t('kyc.verification.desc.progress')}
    >
      <Button onPress={close} testID="btn-kyc-sheet">
        {t('kyc.verification.cta.progress')}
      </Button>
    </SheetMessage>
  );
}

/**
 * The reason goes to Rejection, which sets it apart from the translated sentence around it.
 * Retrying starts again from the introduction.
 */
export function ProKYCVerifyDenied({ close, reason }: { close: () => void; reason: string }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      image={<VerifyIDReject />}
      title={t('home.kyc_popup.rejected.title')}
      detail={<Rejection reason={reason} />}
    >
      <Button onPress={verifyAnd(close)} testID="btn-kyc-sheet">
        {t('home.kyc_popup.rejected.retry')}
      </Button>
      <Button variant="text-button" onPress={close} testID="btn-kyc-sheet-later">
        {t('home.kyc_popup.rejected.maybelater')}
      </Button>
    </SheetMessage>
  );
}
