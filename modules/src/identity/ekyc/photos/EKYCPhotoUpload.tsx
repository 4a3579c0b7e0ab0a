/*
 * Takes a photo of the customer's paper, has it approved and uploads it by one of three routes: a
 * passport, a card for the first time, or a card that is renewed. A new picture is cropped or
 * scaled, saved with the draft and put in state, which switches PhotoStep from guide to photo.
 * Only the first-time card brings back text, which is written to the draft before the next step
 * opens. A photo on which nothing was read leads to a sheet that starts the camera again.
 */
import { useMutation } from '@tanstack/react-query';
import { getKTPMaskSize } from 'packages/auth/user';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { useTranslation } from 'packages/i18n';
import { useFetch } from 'packages/network';
import { changePicture, type Picture } from 'packages/platform/images';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_VIEW_KYC_PHOTO,
  K_TRACKING_DOVRA_PAGE_VIEW_KYC_UPLOAD_ID_IMAGE_CONFIRMATION,
  K_TRACKING_DOVRA_RESIZE_IMAGE,
  K_TRACKING_DOVRA_UPLOAD_IMAGE_FAILED,
  K_TRACKING_DOVRA_UPLOAD_IMAGE_NO_RESPONSE,
  K_TRACKING_DOVRA_UPLOAD_IMAGE_SUCCESS,
} from 'packages/tracking/events';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { KTPMask } from '../../camera/masks/KTPMask';
import { PassportMask } from '../../camera/masks/PassportMask';
import { useImagePicker } from '../../camera/useImagePicker';
import { useQueryMaritalStatuses } from '../../options/queries';
import { SecureNote } from '../../SecureNote';
import { usePaperWord } from '../../usePaperWord';
import { type IdentityType, markCardAsSent, readPhoto, saveDraft, savePhoto } from '../draft/draft';
import { uploadCard, uploadPhoto, uploadRenewedCard } from './api';
import { cutCard } from './cutCard';
import { fromCard } from './fromCard';
import { PaperExamples } from './PhotoExample';
import { PhotoStep } from './PhotoStep';
import { showBottomSheetEKYCPhotoUploadError, showPhotoError, UNREADABLE } from './showBottomSheetEKYCPhotoUploadError';

type Props = {
  identityType: IdentityType;
  /**
   * Decides which address a card goes to, and whether a failed upload opens the error sheet. For a
   * passport it changes neither.
   */
  isEKYCRenewal: boolean;
  onBack?: () => void;
  /** The exchange has the photo. */
  onProceed: () => void;
};

/** Photographs the identity card or passport. What the exchange can read on a card fills the form. */
export function EKYCPhotoUpload({ identityType, isEKYCRenewal, onBack, onProceed }: Props) {
  const { t } = useTranslation();
  const tracking = useTracking();
  const { height } = useWindowDimensions();
  const width = useColumnWidth();
  const isCard = identityType === 'KTP';
  const paper = usePaperWord()(identityType);
  // Passed as a function, so the draft is read on the first render alone. With a photo saved
  // there, the step opens on the question whether it is good and not on the guide.
  const [photo, setPhoto] = useState(() => readPhoto(identityType));
  // May still be undefined when the card is sent. fromCard then keeps the marital status as the
  // text it read.
  const { data: maritalStatuses } = useQueryMaritalStatuses();
  const { show } = useImagePicker({
    MaskComponent: isCard ? KTPMask : PassportMask,
    title: t('kyc.photo.title.place_document', { identity_type: paper }),
    hideFlipButton: true,
    skipPreview: true,
  });

  const prepare = (picture: Picture) => {
    tracking.logEvent(K_TRACKING_DOVRA_RESIZE_IMAGE);
    // A passport isn't cut: the whole picture is scaled to a height of 1200. A card is cropped to
    // the area around the mask and kept at full quality, as its text is to be read.
    if (!isCard) return changePicture(picture.uri, { height: 1200, quality: 0.5 });
    const { cardWidth, cardHeight } = getKTPMaskSize();
    // The window's size is needed because the live picture fills it. From the ratio of photo to
    // window, cutCard works out how many pixels of the photo the mask covered.
    const crop = cutCard(picture, { width, height }, { width: cardWidth, height: cardHeight });
    return changePicture(picture.uri, { crop, width: 1600, quality: 1 });
  };
  const takePhoto = async () => {
    tracking.logEvent(K_TRACKING_DOVRA_PAGE_VIEW_KYC_PHOTO);
    const taken = await show().catch(() => undefined);
    if (!taken) return;
    try {
      const prepared = await coverWhile(() => prepare(taken.picture));
      // Saved before it is shown. If preparing or saving throws, the state isn't touched, and the
      // photo shown before stays on the screen.
      savePhoto(identityType, prepared);
      setPhoto(prepared);
      tracking.logEvent(K_TRACKING_DOVRA_PAGE_VIEW_KYC_UPLOAD_ID_IMAGE_CONFIRMATION);
    } catch {
      SnackbarService.show({ type: 'danger', description: t('camera.failed.snackbar') });
    }
  };

  const sendCard = useFetch(uploadCard);
  const sendRenewedCard = useFetch(uploadRenewedCard);
  const sendPassport = useFetch(uploadPhoto);
  /** Whether the photo says enough to go on. */
  const send = async (photo: Picture): Promise<boolean> => {
    // Nothing is read from a passport here, so an upload that doesn't throw is enough to go on.
    if (!isCard) await sendPassport({ photo, type: 'image_id' });
    else if (isEKYCRenewal) await sendRenewedCard(photo);
    else {
      // The first data is the body of the response, the second a field within that body.
      const card = (await sendCard(photo)).data.data.ocr_result;
      // No result and an empty one count alike. Returning here leaves the draft as it was and the
      // card unmarked, so the details of an earlier card aren't wiped by a photo that says
      // nothing.
      if (!card || Object.keys(card).length === 0) return false;
      // This replaces the card's fields as a whole: those the new card doesn't give are set to
      // undefined, so nothing of an earlier card mixes with it.
      saveDraft(fromCard(card, maritalStatuses));
    }
    // Reached by a renewed card and by a new one that was read. A failed upload has thrown before
    // this line.
    if (isCard) markCardAsSent();
    return true;
  };
  const { mutateAsync, isPending } = useMutation({ mutationFn: send });
  useLoadingPopup(isPending);

  const goOn = async () => {
    try {
      const isReadable = await mutateAsync(photo!);
      // Success here means that the upload went through. For an unreadable card this event is
      // therefore logged as well, followed by the one for no response.
      tracking.logEvent(K_TRACKING_DOVRA_UPLOAD_IMAGE_SUCCESS);
      if (isReadable) return onProceed();
      tracking.logEvent(K_TRACKING_DOVRA_UPLOAD_IMAGE_NO_RESPONSE);
      // The request itself succeeded, so there is no error to take a status from. The code is
      // given by hand to choose the text of the sheet.
      showPhotoError(UNREADABLE, takePhoto);
    } catch (error) {
      tracking.logEvent(K_TRACKING_DOVRA_UPLOAD_IMAGE_FAILED);
      // The upload of a renewed card switches off the snackbar of the request, so the message has
      // to come from here. For the other two routes this handler just logs the failure.
      if (isCard && isEKYCRenewal) showBottomSheetEKYCPhotoUploadError({ error, onRetakePhoto: takePhoto });
    }
  };

  return (
    <PhotoStep
      guide={{
        title: t('kyc.title.photo_guide'),
        examples: <PaperExamples isCard={isCard} />,
        points: [1, 2, 3].map((line) => t(`kyc.desc.photo_guide.${line}`, { type: paper })),
        note: <SecureNote text={t('kyc.verification.photo.secure.desc', { type: paper })} />,
        cta: t(isCard ? 'kyc.verification.button.photo_id' : 'kyc.verification.button.photo_paspor'),
      }}
      question={t('kyc.photo.title.clear', { type: paper })}
      photo={photo}
      isWhole={isCard}
      isEKYCRenewal={isEKYCRenewal}
      isSending={isPending}
      onTake={() => void takePhoto()}
      onSend={() => void goOn()}
      onBack={photo ? () => setPhoto(undefined) : onBack}
    />
  );
}
