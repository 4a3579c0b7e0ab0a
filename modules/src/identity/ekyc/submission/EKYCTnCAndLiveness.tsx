/*
 * Runs the last step of the identity check: the terms are read and agreed to, then the data are
 * sent. For a KTP, a try takes a selfie, uploads it and submits the draft with the liveness
 * result; for another paper it submits at once. Each try ends in one outcome, and a single
 * function turns that outcome into a screen, a popup or a snackbar. The error screen gets the same
 * try as its retry, so a new attempt doesn't pass through the button again.
 */
import { SimpleCheckbox } from 'modules/shared/controls/SimpleCheckbox';
import { deleteSavedKYCData } from 'packages/auth/user';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { endTask } from 'packages/navigation/endTask';
import { type ApiError, sameCustomer, useFetch } from 'packages/network';
import { reasonOf } from 'packages/network/errors/reasonOf';
import { changePicture, type Picture } from 'packages/platform/images';
import { Button, MarkedText, SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_KYC_SUBMIT_FORM,
  K_TRACKING_DOVRA_PAGE_VIEW_KYC_LIVENESS_PAGE,
  K_TRACKING_DOVRA_RESIZE_IMAGE,
  K_TRACKING_DOVRA_START_UPLOAD_IMAGE,
  K_TRACKING_DOVRA_UPLOAD_IMAGE_FAILED,
  K_TRACKING_DOVRA_UPLOAD_IMAGE_SUCCESS,
} from 'packages/tracking/events';
import { useRef, useState } from 'react';
import { LivenessMask } from '../../camera/masks/LivenessMask';
import { useImagePicker } from '../../camera/useImagePicker';
import { readIdentityType } from '../draft/draft';
import { IdentityScreenWrapper } from '../IdentityScreenWrapper';
import { uploadSelfie } from '../photos/api';
import { APIErrorCode } from './api';
import type { Submission } from './deliver';
import { showPopupDuplicateKTP } from './showPopupDuplicateKTP';
import { TermsPage } from './TermsPage';
import { useSubmitIdentity } from './useSubmitIdentity';

/**
 * What a try can end in: the result of the submission, a face that wasn't proven, or the limit
 * with the reason that came with it. The limit is the only outcome that is an object, and tell
 * relies on that.
 */
type Outcome = Submission | 'no-face' | { limit: string | undefined };

/** The last step: the customer agrees to the terms and, with an identity card, shows their face. */
export function EKYCTnCAndLiveness({ onBack }: { onBack: () => void }) {
  const { t } = useTranslation();
  const tracking = useTracking();
  const submit = useSubmitIdentity();
  const sendSelfie = useFetch(uploadSelfie);
  // Follows the terms page: true once it has loaded fully, false while it loads or after it fails.
  // The checkbox and the button are locked until then, and a tick made earlier is kept.
  const [isReady, setReady] = useState(false);
  const [isAgreed, setAgreed] = useState(false);
  // Decides whether a face is needed at all, and whether the close button is shown.
  const isCard = readIdentityType() === 'KTP';
  const { show } = useImagePicker({
    MaskComponent: LivenessMask,
    title: t('kyc.face.photo.title.take'),
    initialCameraType: 'front',
    hideFlipButton: true,
    skipPreview: true,
  });

  const takeSelfie = () => {
    tracking.logEvent(K_TRACKING_DOVRA_PAGE_VIEW_KYC_LIVENESS_PAGE);
    // A rejected picker is turned into undefined, which attempt takes as no picture and ends
    // without a message.
    return show().catch(() => undefined);
  };
  // Shrinks and uploads the selfie, then submits with the liveness result. Nothing is submitted
  // unless that result has a hash.
  const proveFace = async (picture: Picture): Promise<Outcome> => {
    try {
      tracking.logEvent(K_TRACKING_DOVRA_RESIZE_IMAGE);
      const selfie = await changePicture(picture.uri, { height: 640, quality: 0.8 });
      tracking.logEvent(K_TRACKING_DOVRA_START_UPLOAD_IMAGE);
      const liveness = (await sendSelfie(selfie)).data.data.liveness_result;
      tracking.logEvent(K_TRACKING_DOVRA_UPLOAD_IMAGE_SUCCESS);
      // The submission is returned without await, so an error in it would not reach the catch
      // below and be logged as a failed upload.
      return liveness?.hash ? submit(liveness) : 'no-face';
    } catch (error) {
      tracking.logEvent(K_TRACKING_DOVRA_UPLOAD_IMAGE_FAILED);
      // Only the status 429 means that the tries are used up. Any other failure here, be it in
      // resizing or uploading, becomes 'no-face', which offers another try.
      const isLimit = (error as ApiError)?.response?.status === APIErrorCode.KYC.LivenessTestLimitReached;
      return isLimit ? { limit: reasonOf(error) } : 'no-face';
    }
  };

  const tell = (outcome: Outcome) => {
    if (typeof outcome === 'object') {
      return navigationService.resetWithFeatureStack('FaceVerificationLimitScreen', { message: outcome.limit });
    }
    // 'refused' falls through to the empty default, because the customer has already been told
    // why.
    switch (outcome) {
      case 'received':
        // Neither call is awaited, so the customer reaches the result screen without waiting for
        // the saved data to be deleted.
        void endTask();
        void deleteSavedKYCData();
        return navigationService.resetWithFeatureStack('EKYCProcessedScreen');
      case 'no-face':
        // Retrying runs attempt again from the camera on. The terms stay agreed to.
        return navigationService.navigate('FaceVerificationErrorScreen', { onRetry: () => void attempt() });
      case 'duplicate':
        return showPopupDuplicateKTP();
      case 'lost':
        return SnackbarService.show({ type: 'danger', description: t('kyc.submit.lost.snackbar') });
      default:
    }
  };

  // One at a time: each try with a face counts, and there are few.
  const isBusy = useRef(false);
  // Takes the picture if one is needed, sends everything under a cover and tells the outcome. A
  // second call during a running try returns at once. The lock is a ref, as a state would only
  // change with the next render and let a quick second press through.
  const attempt = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    // Obtained before the camera and the requests, so that it stands for the customer who began
    // the try. If isBack says no at the end, the outcome is dropped without a word.
    const customer = sameCustomer();
    try {
      // False for a passport, undefined when no picture was taken. Only the latter stops the try;
      // a passport goes on to submit without a liveness result.
      const taken = isCard && (await takeSelfie());
      if (isCard && !taken) return;
      const outcome = await coverWhile(() => (taken ? proveFace(taken.picture) : submit()));
      if (await customer.isBack()) void tell(outcome);
    } finally {
      // Runs on the early return and on errors too, otherwise one cancelled picture would block
      // every later try.
      isBusy.current = false;
    }
  };
  const goOn = () => {
    // Logged for each press of the button, with the time in UTC. A retry from the error screen
    // calls attempt directly and logs no new agreement.
    tracking.logEvent(K_TRACKING_DOVRA_KYC_SUBMIT_FORM, { agreeTnCTimestamp: new Date().toISOString() });
    void attempt();
  };

  return (
    <IdentityScreenWrapper
      headerTitleKey="kyc.header.verification"
      customBackHandler={onBack}
      showCloseButton={isCard}
      footer={
        <>
          <SimpleCheckbox
            value={isAgreed}
            onChange={setAgreed}
            disabled={!isReady}
            label={<MarkedText i18nKey="kyc.tnc.agreement" marks={['plain', { color: 'productPrimary' }]} />}
            testID="checkbox-tnc"
          />
          <Button onPress={goOn} disabled={!isReady || !isAgreed} testID="btn-continue">
            {t('pro.futures.kyc.info.continue.cta')}
          </Button>
        </>
      }
    >
      <TermsPage onReady={setReady} />
    </IdentityScreenWrapper>
  );
}
