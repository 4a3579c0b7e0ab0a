/*
 * Takes the customer's photo with their passport, shows it for approval and uploads it. The
 * picture from the camera is made smaller and put in state, and that state decides whether
 * PhotoStep shows the guide or the photo. Sending goes through a mutation whose pending flag
 * drives both the loading popup and the buttons. The step is left forwards only after an upload
 * that succeeded.
 */
import { useMutation } from '@tanstack/react-query';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { useTranslation } from 'packages/i18n';
import { useFetch } from 'packages/network';
import { changePicture, type Picture } from 'packages/platform/images';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_VIEW_KYC_PHOTO,
  K_TRACKING_DOVRA_RESIZE_IMAGE,
  K_TRACKING_DOVRA_START_UPLOAD_IMAGE,
  K_TRACKING_DOVRA_UPLOAD_IMAGE_FAILED,
  K_TRACKING_DOVRA_UPLOAD_IMAGE_SUCCESS,
} from 'packages/tracking/events';
import { useViewEvent } from 'packages/tracking/useViewEvent';
import { useEffect, useState } from 'react';
import { PassportSelfieCardMask } from '../../camera/masks/PassportSelfieCardMask';
import { useImagePicker } from '../../camera/useImagePicker';
import { usePaperWord } from '../../usePaperWord';
import { K_KYC_STEPS, saveStep } from '../steps';
import { uploadPhoto } from './api';
import { SelfieExamples } from './PhotoExample';
import { PhotoStep } from './PhotoStep';

type Props = { onBack: () => void; onProceed: () => void };

/**
 * The order here is the order on the page. Each name is completed to a translation key, so
 * firstpoint becomes kyc.onboarding.selfie.firstpoint.
 */
const points = ['firstpoint', 'secondpoint', 'thirdpoint', 'fourthpoint'];

/** A photo of the customer with their passport. It is kept nowhere on the device. */
export function EKYCPassportSelfieUpload({ onBack, onProceed }: Props) {
  const { t } = useTranslation();
  const passport = { identity_type: usePaperWord()('Passport') };
  const tracking = useTracking();
  // Empty means the guide is on the screen. Going back with a photo clears this and returns to the
  // guide; going back without one leaves the step through onBack.
  const [photo, setPhoto] = useState<Picture>();
  const { show } = useImagePicker({
    MaskComponent: PassportSelfieCardMask,
    title: t('kyc.photo.title.place_document', passport),
    initialCameraType: 'front',
    hideFlipButton: true,
    skipPreview: true,
  });
  useViewEvent(K_TRACKING_DOVRA_PAGE_VIEW_KYC_PHOTO);
  // Whoever has been led back here from a later step begins here the next time, too.
  useEffect(() => saveStep(K_KYC_STEPS.SelfieUpload), []);

  const takePhoto = async () => {
    // A rejected picker counts the same as one that gives nothing: the step stays as it was, and a
    // photo taken earlier is still there.
    const taken = await show().catch(() => undefined);
    if (!taken) return;
    tracking.logEvent(K_TRACKING_DOVRA_RESIZE_IMAGE);
    try {
      // State changes only once the smaller picture is ready. If the conversion fails, the
      // snackbar appears and the previous photo, if there was one, remains.
      setPhoto(await coverWhile(() => changePicture(taken.picture.uri, { width: 1024, quality: 0.5 })));
    } catch {
      SnackbarService.show({ type: 'danger', description: t('camera.failed.snackbar') });
    }
  };

  const { mutateAsync, isPending } = useMutation({ mutationFn: useFetch(uploadPhoto) });
  useLoadingPopup(isPending);
  const goOn = async () => {
    tracking.logEvent(K_TRACKING_DOVRA_START_UPLOAD_IMAGE);
    try {
      // The photo is there, because PhotoStep offers the button that leads here only when it has
      // one.
      await mutateAsync({ photo: photo!, type: 'image_selfie' });
      tracking.logEvent(K_TRACKING_DOVRA_UPLOAD_IMAGE_SUCCESS);
      onProceed();
    } catch {
      // The error ends here, so the customer stays on this step with the same photo and can press
      // the button again without taking a new one.
      tracking.logEvent(K_TRACKING_DOVRA_UPLOAD_IMAGE_FAILED);
    }
  };

  return (
    <PhotoStep
      guide={{
        title: t('kyc.onboarding.selfie.title', passport),
        examples: <SelfieExamples />,
        points: points.map((point) => t(`kyc.onboarding.selfie.${point}`, passport)),
        cta: t('kyc.onboarding.selfie.button'),
      }}
      question={t('kyc.selfie.title.id_confirm', passport)}
      photo={photo}
      isSending={isPending}
      onTake={() => void takePhoto()}
      onSend={() => void goOn()}
      onBack={photo ? () => setPhoto(undefined) : onBack}
    />
  );
}
