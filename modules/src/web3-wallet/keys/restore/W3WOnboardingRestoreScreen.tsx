import {
  CloudService,
  getLatestCloudStorage,
  K_CLOUD_SERVICE,
  K_IS_UNSUPPORTED_DEVICE,
} from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button } from 'packages/tessel-ui';
import { useState } from 'react';
import { useQueryCloudStorageLocation } from '../cloud/useQueryCloudStorageLocation';
import { UnsupportedDevice } from '../gate/UnsupportedDevice';
import { KeyInCloudPicture } from '../pictures';
import { Step } from '../Step';
import { showUnableToFindKey } from './BottomSheetUnableToFindKey';
import { CloudStorageOption, LastSavedCloudStorageText } from './CloudStorageOption';
import { useRestoreBackup } from './useRestoreBackup';

const isApple = K_CLOUD_SERVICE === CloudService.iCloud;

/** Gets the keys of a wallet back onto this phone. */
export default function W3WOnboardingRestoreScreen() {
  return K_IS_UNSUPPORTED_DEVICE ? <UnsupportedDevice /> : <Restore />;
}

function Restore() {
  const { t } = useTranslation();
  const { data: records } = useQueryCloudStorageLocation();
  const { isLoading, restoreBackup } = useRestoreBackup();
  const [service, setService] = useState<CloudService>(K_CLOUD_SERVICE);
  const driveEmail = getLatestCloudStorage(CloudService.gDrive, records);

  const restore = async () => {
    const outcome = await restoreBackup(service);
    if (outcome === 'notFound') await showUnableToFindKey(() => void restore());
    else if (outcome === 'restored' && navigationService.isInView('W3WOnboardingRestoreScreen'))
      await navigationService.replace('W3WOnboardingCompletedScreen', { isRestore: true });
  };
  return (
    <Step
      picture={<KeyInCloudPicture />}
      title={t('web3.restore.icloud.title')}
      text={t(isApple ? 'web3.restore_v2.ios.desc' : 'web3.restore_v2.android.desc')}
      buttons={
        <>
          {!isApple && (
            <Box alignItems="center">
              <LastSavedCloudStorageText lastSavedEmail={driveEmail} />
            </Box>
          )}
          <Button onPress={() => void restore()} loading={isLoading} testID="btn-restore">
            {t(service === CloudService.gDrive ? 'web3.restore.gdrive.cta' : 'web3.restore.icloud.cta')}
          </Button>
        </>
      }
    >
      {isApple && (
        <>
          <CloudStorageOption
            cloudService={CloudService.iCloud}
            isSelected={service === CloudService.iCloud}
            lastSavedEmail={getLatestCloudStorage(CloudService.iCloud, records)}
            title="iCloud"
            onPress={setService}
          />
          <CloudStorageOption
            cloudService={CloudService.gDrive}
            isSelected={service === CloudService.gDrive}
            lastSavedEmail={driveEmail}
            title="Google Drive"
            onPress={setService}
          />
        </>
      )}
    </Step>
  );
}
