/*
 * Saves the QRIS poster to the phone's photo library and handles a refused permission. Saving runs
 * in a fixed order: permission, capture, storing, message, removal of the temporary picture. Apart
 * from that, the hook checks at each focus of the page whether access is refused, and if so offers
 * the way to the settings as a prompt.
 */
import { useFocusEffect } from '@react-navigation/native';
import { PopupService } from 'packages/components';
import i18n, { useTranslation } from 'packages/i18n';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { arePicturesRefused, maySavePictures, savePicture } from 'packages/platform/photoLibrary';
import { openAppSettings } from 'packages/platform/settings';
import { deleteViewPicture, takeViewPicture } from 'packages/platform/viewPicture';
import { usePrompt } from 'packages/prompts';
import { SnackbarService } from 'packages/tessel-ui';
import { type RefObject, useCallback, useState } from 'react';
import type { View } from 'react-native';

const NAME = 'dovra_deposit_qris_image';

const explainRefusal = () =>
  PopupService.show({
    title: i18n.t('deposit.qris.access.title'),
    description: i18n.t('deposit.qris.access.desc'),
    confirmText: i18n.t('deposit.qris.access.cta1'),
    cancelText: i18n.t('deposit.qris.access.cta2'),
    swipeDirection: null,
    onConfirm: () => void openAppSettings(),
  });

/** Puts a picture of the poster into the phone's library. */
export function useSaveQrisCode(poster: RefObject<View | null>) {
  const { t } = useTranslation();
  const [isSaving, setIsSaving] = useState(false);
  const [isRefused, setRefused] = useState(false);

  // Whoever has said no before learns it at once, not only when the code has to be saved in a hurry.
  useFocusEffect(
    useCallback(() => {
      // The answer may come after the page has lost focus. This flag keeps a late one from raising
      // the prompt over another page.
      let isInView = true;
      void arePicturesRefused().then((areThey) => setRefused(areThey && isInView));
      return () => {
        isInView = false;
        // Withdraws the prompt on leaving; the next focus asks again, as the permission may have
        // changed by then.
        setRefused(false);
      };
    }, []),
  );
  usePrompt({ kind: 'guide', isDue: isRefused, open: explainRefusal });

  const storeToGallery = async () => {
    // A refusal ends here with the explanation alone, without a message of success or failure.
    if (!(await maySavePictures())) return void explainRefusal();
    const picture = await takeViewPicture(poster, NAME);
    await savePicture(picture, NAME);
    SnackbarService.show({ type: 'success', description: t('deposit.qris.save_code.snackbar') });
    // By now the picture is in the library, so a failed clean-up is only reported to the monitor
    // and doesn't turn the success into an error.
    await deleteViewPicture(picture).catch(errorMonitor.captureException);
  };
  const save = async () => {
    setIsSaving(true);
    // Catching here means that the next step runs after a failure too, and the button doesn't keep
    // loading.
    await storeToGallery().catch((error) => {
      errorMonitor.captureException(error);
      SnackbarService.show({ type: 'danger', description: t('deposit.qris.save_code.failed') });
    });
    setIsSaving(false);
  };
  return { save, isSaving };
}
