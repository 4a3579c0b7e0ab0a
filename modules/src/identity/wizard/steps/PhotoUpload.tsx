/*
 * Collects the two photos that identity verification needs and sends each one on its own, apart
 * from the form. When SingleImage hands over a picture through onUpload, `upload` picks the
 * endpoint by isReVerification and returns the URL from the answer. The form holds only the
 * resulting SentPhoto values, and the button passes them to onSubmit once the schema finds both.
 * An instruction screen comes before each camera: it is given a callback that leaves the
 * instructions and then opens the camera. The kind of paper chosen earlier decides the wording of
 * the texts and the mask of the selfie.
 */
import { Form, FormField, useForm } from 'modules/shared/form/form';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useFetch } from 'packages/network';
import type { Picture } from 'packages/platform/images';
import { SnackbarService } from 'packages/tessel-ui';
import { K_TRACKING_DOVRA_PAGE_VIEW_KYC_PHOTO } from 'packages/tracking/events';
import { mixed, object } from 'yup';
import { IdentityCardMask } from '../../camera/masks/IdentityCardMask';
import { PassportSelfieCardMask } from '../../camera/masks/PassportSelfieCardMask';
import { SelfieCardMask } from '../../camera/masks/SelfieCardMask';
import { reuploadPhoto, uploadPhoto } from '../../ekyc/photos/api';
import { usePaperWord } from '../../usePaperWord';
import { SingleImage } from '../photos/SingleImage';
import { isPassport, paperName, type SentPhoto, type StepProps } from '../types';
import { StepPage } from './StepPage';

/**
 * The keys are those of KYCValues, so the validated form can go to onSubmit without being mapped.
 */
type Photos = { photoIdentityCard: SentPhoto; photoSelfie: SentPhoto };

/**
 * Both photos are required: handleSubmit calls onSubmit only when neither is missing, otherwise
 * each field gets its own error.
 */
const photo = () => mixed<SentPhoto>().required('form.error.required');
const schema = object({ photoIdentityCard: photo(), photoSelfie: photo() });

/** A photo of the paper, and one of the customer who holds it. */
export function PhotoUpload({ values, isReVerification, onSubmit }: StepProps) {
  const { t } = useTranslation();
  const form = useForm<Photos>({ schema });
  // Without a chosen type the page speaks of a KTP, the same fallback that paperName uses.
  const { identityType = 'KTP' } = values;
  const paper = { identity_type: usePaperWord()(identityType) };

  const send = useFetch(uploadPhoto);
  const replace = useFetch(reuploadPhoto);
  // The two endpoints name the same photo differently, so each caller passes both names: the
  // identity card goes out as "image_id" the first time and as "KYC_IMAGE_ID" in a
  // re-verification. The thanks come after the await, so a request that rejects shows none and the
  // rejection reaches the caller. The result is undefined when the answer has no payload.
  const upload = async (photo: Picture, first: string, again: string, thanks: string) => {
    const { data } = await (isReVerification ? replace({ photo, type: again }) : send({ photo, type: first }));
    SnackbarService.show({ description: thanks });
    return data.payload?.url;
  };

  /** The instructions give way to the camera. */
  const after = (open: () => void) => () => {
    // Going back comes first, as the camera belongs to the page beneath the instructions. The
    // outer function only binds `open`; nothing happens until the instruction screen calls
    // onSubmit.
    void navigationService.back();
    open();
  };
  return (
    <Form {...form}>
      <StepPage
        title={t('kyc.verification.title.get_documents', paper)}
        event={K_TRACKING_DOVRA_PAGE_VIEW_KYC_PHOTO}
        button="Continue"
        onPress={() => void form.handleSubmit(onSubmit)()}
      >
        <FormField<Photos, 'photoIdentityCard'>
          name="photoIdentityCard"
          render={({ field, fieldState: { error } }) => (
            <SingleImage
              value={field.value}
              onChange={field.onChange}
              error={error && t('form.error.required')}
              label={t('kyc.form.id_photo.label', paper)}
              placeholder={t('kyc.form.id_photo.description', paper)}
              MaskComponent={IdentityCardMask}
              title={t('kyc.photo.title.place_document', paper)}
              previewTitle={t('kyc.photo.title.clear_frame', paper)}
              preOnClick={(open) =>
                void navigationService.navigate('KYCIdentityCardInstructionScreen', {
                  identity_type: paperName(values),
                  onSubmit: after(open),
                })
              }
              onUpload={(picture) =>
                upload(picture, 'image_id', 'KYC_IMAGE_ID', t('snackbar.upload_ID', { ID: paper.identity_type }))
              }
              testID="photo-identity-card"
            />
          )}
        />
        <FormField<Photos, 'photoSelfie'>
          name="photoSelfie"
          render={({ field, fieldState: { error } }) => (
            <SingleImage
              value={field.value}
              onChange={field.onChange}
              error={error && t('form.error.required')}
              label={t('kyc.form.selfie_photo.label', paper)}
              placeholder={t('kyc.form.selfie_photo.description', paper)}
              MaskComponent={isPassport(values) ? PassportSelfieCardMask : SelfieCardMask}
              title={t('kyc.selfie.title.document_selfie', paper)}
              previewTitle={t('kyc.selfie.title.id_confirm', paper)}
              initialCameraType="front"
              preOnClick={(open) =>
                void navigationService.navigate('KYCSelfieInstructionScreen', {
                  identity_type: identityType,
                  onSubmit: after(open),
                })
              }
              onUpload={(picture) => upload(picture, 'image_selfie', 'KYC_IMAGE_SELFIE', t('snackbar.upload_selfie'))}
              testID="photo-selfie"
            />
          )}
        />
      </StepPage>
    </Form>
  );
}
