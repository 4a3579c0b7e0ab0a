/*
 * Tells the customer why a photo of a card was not accepted. A status with texts of its own opens
 * a bottom sheet that offers a new photo or help; another error becomes a snackbar, if there is
 * anything to say. The sheet can also be opened directly with a code, for an upload that succeeded
 * but gave no text.
 */
import { UserFlow, useOpenFaqWebview } from 'modules/shared/maintenance/help';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { type ApiError, explain } from 'packages/network';
import { BottomSheetService, Button, SnackbarService } from 'packages/tessel-ui';

/** The card is not that of this customer. */
const MISMATCH = 417;
/** Nothing could be read on the photo. */
export const UNREADABLE = 422;

/**
 * An entry here is what makes a status open the sheet, so a new one needs nothing but its two
 * keys.
 */
const texts: Record<number, { title: string; text: string } | undefined> = {
  [MISMATCH]: { title: 'kyc.renewal.ktp_mismatch.title', text: 'kyc.renewal.ktp_mismatch.desc' },
  [UNREADABLE]: { title: 'kyc.renewal.ktp.popup_retake.title', text: 'kyc.renewal.ktp.popup_retake.desc' },
};

type Props = { close: () => void; errorCode: number; onRetakePhoto: () => void };

function BottomSheetEKYCPhotoUploadError({ close, errorCode, onRetakePhoto }: Props) {
  const { t } = useTranslation();
  const openHelp = useOpenFaqWebview(UserFlow.RETAIL);
  // The code must have an entry in texts, or this line throws. Failed requests are checked for
  // that before the sheet is opened.
  const { title, text } = texts[errorCode]!;
  // The sheet is closed first, so that it doesn't stay open over the camera or the help page.
  const closeFor = (next: () => void) => () => {
    close();
    next();
  };
  return (
    <SheetMessage title={t(title)} text={t(text)}>
      <Button onPress={closeFor(onRetakePhoto)}>{t('kyc.face.verification.cta.try_again')}</Button>
      <Button variant="secondary" onPress={closeFor(openHelp)}>
        {t('kyc.renewal.ktp.retake.cta_cs')}
      </Button>
    </SheetMessage>
  );
}

/** The photo has to be taken again. */
export const showPhotoError = (errorCode: number, onRetakePhoto: () => void): void =>
  void BottomSheetService.show({
    renderContent: ({ close }) => (
      <BottomSheetEKYCPhotoUploadError close={close} errorCode={errorCode} onRetakePhoto={onRetakePhoto} />
    ),
  });

type Failure = { error: unknown; onRetakePhoto: () => void };

/** Why the exchange has not taken a card that was photographed anew. */
export function showBottomSheetEKYCPhotoUploadError({ error, onRetakePhoto }: Failure): void {
  // Whoever has no connection has been told so.
  const { response, message = '' } = (error ?? {}) as Partial<ApiError>;
  if (response?.status === 401 || message.includes('Network Error')) return;
  const description = explain(error);
  // A 417 opens the sheet, whereas a 500, which has no entry, goes on to the snackbar. With no
  // description either, nothing is shown.
  if (response && texts[response.status]) showPhotoError(response.status, onRetakePhoto);
  else if (description) SnackbarService.show({ type: 'danger', description });
}
