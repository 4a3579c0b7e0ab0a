/*
 * Shows a sheet that asks for a backup and, once it is saved, turns into the message that the key
 * is safe. Pressing the button runs save, which uploads, reports to the caller through onUploaded
 * and then switches the content by isSaved. The sheet never closes by itself: both contents hand
 * close to their own buttons. Analytics get an event for the showing, the attempt and the success,
 * each with the screen.
 */
import {
  isICloudUsed,
  K_CLOUD_SERVICE,
  K_TRACKING_DOVRA_WEB3_BACKUP_BOTTOM_SHEET_SHOW,
  K_TRACKING_DOVRA_WEB3_BACKUP_BOTTOM_SHEET_UPLOAD,
  K_TRACKING_DOVRA_WEB3_BACKUP_BOTTOM_SHEET_UPLOAD_SUCCESS,
  useUploadBackup,
} from 'modules/web3-wallet/core/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useEffect, useState } from 'react';
import { NoKeyInCloudPicture } from '../pictures';
import { KeySafe } from './KeySafe';

/**
 * Chosen once when the module loads, since the cloud depends on the device and not on the
 * customer.
 */
const texts = isICloudUsed
  ? {
      title: 'web3.backup_required.bottom_sheet.ios.title',
      text: 'web3.backup_required.bottom_sheet.ios.desc',
      savedTitle: 'web3.restore_to_cloud.icloud.success.title',
      savedText: 'web3.restore_to_cloud.success.icloud.desc',
      savedCta: 'web3.restore_to_cloud.success.cta',
    }
  : {
      title: 'web3.backup_required.bottom_sheet.android.title',
      text: 'web3.backup_required.bottom_sheet.android.desc',
      savedTitle: 'web3.restore_to_google_drive.google_drive.success.title',
      savedText: 'web3.restore_to_google_drive.success.google_drive.desc',
      savedCta: 'web3.restore_to_google_drive.success.cta',
    };

type Props = {
  close: () => void;
  onUploaded: () => void;
  /** For the analytics: what the customer was about to do. */
  screen: string;
};

/** Asks for a backup of the key, and saves it on the spot. */
export function BottomSheetForceBackup({ close, onUploaded, screen }: Props) {
  const { t } = useTranslation();
  const tracking = useTracking();
  const { isLoading, uploadBackup } = useUploadBackup();
  const [isSaved, setIsSaved] = useState(false);

  // Logs the showing once per opening, as long as tracking and screen stay the same. The change to
  // the saved message doesn't log it again.
  useEffect(() => {
    tracking.logEvent(K_TRACKING_DOVRA_WEB3_BACKUP_BOTTOM_SHEET_SHOW, { screen });
  }, [tracking, screen]);

  // The attempt is logged before the upload and the success after it, so the difference between
  // the two counts the uploads that didn't succeed.
  const save = async () => {
    const about = { cloud: K_CLOUD_SERVICE, screen };
    tracking.logEvent(K_TRACKING_DOVRA_WEB3_BACKUP_BOTTOM_SHEET_UPLOAD, about);
    // A falsy answer ends it here: the caller hears nothing, and the sheet keeps its button for
    // another try.
    if (!(await uploadBackup())) return;
    tracking.logEvent(K_TRACKING_DOVRA_WEB3_BACKUP_BOTTOM_SHEET_UPLOAD_SUCCESS, about);
    // The caller learns of the backup at once, without waiting for the customer to close the
    // success message.
    onUploaded();
    setIsSaved(true);
  };

  if (isSaved) {
    return <KeySafe title={t(texts.savedTitle)} textKey={texts.savedText} button={t(texts.savedCta)} close={close} />;
  }
  return (
    <SheetMessage image={<NoKeyInCloudPicture />} title={t(texts.title)} text={t(texts.text)}>
      <Button onPress={() => void save()} loading={isLoading} testID="btn-back-up">
        {t('web3.backup_required.bottom_sheet.ios.cta1')}
      </Button>
      <Button variant="text-button" onPress={close}>
        {t('web3.backup_required.bottom_sheet.ios.cta2')}
      </Button>
    </SheetMessage>
  );
}
