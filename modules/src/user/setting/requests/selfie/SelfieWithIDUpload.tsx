/*
 * Takes the selfie, shrinks it and shows it for approval, or shows `SelfieGuide` while there is
 * none. The photo belongs to the `selfie` passed in, which stores it through `keep` and clears it
 * through `forget`; this component holds no copy. Which buttons and which picture appear follows
 * from whether a photo is there, and `onSubmit` can only be reached with one.
 */
import { PassportMask, useImagePicker } from 'modules/identity/camera/public';
import { useTranslation } from 'packages/i18n';
import { changePicture } from 'packages/platform/images';
import { Box, Button, Image, SnackbarService } from 'packages/tessel-ui';
import { RequestPage } from '../RequestPage';
import { useCardName } from '../useCardName';
import { SelfieGuide } from './SelfieGuide';
import type { Selfie, SelfiePhoto } from './useSelfie';

type Props = { selfie: Selfie; isSubmitButtonDisabled?: boolean; onSubmit: (photo: SelfiePhoto) => void };

/** Large enough to read the card, small enough for a slow connection. */
const WIDTH = 1024;
const QUALITY = 0.5;

/**
 * The camera's own preview is skipped because this page shows the photo and offers to take
 * another.
 */
const camera = {
  initialCameraType: 'front',
  hideFlipButton: true,
  skipPreview: true,
  MaskComponent: PassportMask,
} as const;

/** A photo of the customer with their identity card: by it the support staff know who asks. */
export function SelfieWithIDUpload({ selfie: { photo, keep, forget }, isSubmitButtonDisabled, onSubmit }: Props) {
  const { t, i18n } = useTranslation();
  // Undefined while the customer's identity type is not known, so the title and the text below
  // fall back to a general word for the card.
  const card = useCardName();
  const { show } = useImagePicker(camera);

  const takePhoto = async () => {
    // A camera that rejects is treated like one that returns nothing: no message appears, and an
    // earlier photo stays.
    const taken = await show().catch(() => undefined);
    if (!taken) return;
    try {
      // `keep` deletes the previous photo, so it runs only after the new one has been resized. If
      // resizing fails, the old photo is still there and the snackbar tells the customer.
      keep(await changePicture(taken.picture.uri, { width: WIDTH, quality: QUALITY }));
    } catch {
      SnackbarService.show({ type: 'danger', description: t('delete.selfie.failed.snackbar') });
    }
  };

  // An image that no longer loads calls `forget`, which brings back the guide and the button for a
  // new photo. While `isSubmitButtonDisabled` is set, the photo can be neither replaced nor
  // submitted.
  return (
    <RequestPage
      title={t('delete.selfie.title', { identity_type: card ?? (i18n.language === 'en' ? 'Your ID' : 'ID') })}
      text={t('delete.selfie.desc', { identity_type: card ?? 'ID' })}
      footer={
        photo ? (
          <>
            <Button
              variant="tertiary"
              onPress={() => void takePhoto()}
              disabled={isSubmitButtonDisabled}
              testID="btn-retake"
            >
              {t('delete.selfie.cta.retake')}
            </Button>
            <Button onPress={() => onSubmit(photo)} disabled={isSubmitButtonDisabled} testID="btn-continue">
              {t('delete.reason.cta')}
            </Button>
          </>
        ) : (
          <Button onPress={() => void takePhoto()} testID="btn-take-selfie">
            {t('kyc.onboarding.selfie.button')}
          </Button>
        )
      }
    >
      <Box flex={1} minHeight={280}>
        {photo ? (
          <Image
            source={photo.uri}
            contentFit="cover"
            flex={1}
            borderRadius="xs"
            accessibilityLabel={t('delete.selfie.photo.label')}
            // The system clears files that it thinks nobody needs.
            onError={forget}
            testID="img-selfie"
          />
        ) : (
          <SelfieGuide />
        )}
      </Box>
    </RequestPage>
  );
}
