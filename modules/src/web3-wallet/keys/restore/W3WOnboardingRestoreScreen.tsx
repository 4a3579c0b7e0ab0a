/*
 * The full page for a restore, with the same choice of clouds as the sheet but an ending of its
 * own. A success leads on to the completed page rather than straight into the wallet. Where iCloud
 * isn't used there is nothing to choose, and the account of the last Drive backup is shown
 * instead.
 */
import {
  CloudService,
  getLatestCloudStorage,
  isICloudUsed,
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
import { CloudChoice } from './CloudChoice';
import { LastSavedCloudStorageText } from './CloudStorageOption';
import { useRestoreBackup } from './useRestoreBackup';

/** Gets the keys of a wallet back onto this phone. */
export default function W3WOnboardingRestoreScreen() {
  // Decided before the inner component mounts, so on an unsupported device none of its queries or
  // hooks run.
  return K_IS_UNSUPPORTED_DEVICE ? <UnsupportedDevice /> : <Restore />;
}

function Restore() {
  const { t } = useTranslation();
  const { data: records } = useQueryCloudStorageLocation();
  const { isLoading, restoreBackup } = useRestoreBackup();
  // Without the list of clouds nothing changes this, so the preset service is the one restored
  // from.
  const [service, setService] = useState<CloudService>(K_CLOUD_SERVICE);

  const restore = async () => {
    // A 'failed' matches neither branch below: the page stays as it is, and the button can be
    // pressed again. A 'restored' moves on only if this page is still in view, and replaces it, so
    // that going back doesn't lead to a finished restore.
    const outcome = await restoreBackup(service);
    if (outcome === 'notFound') await showUnableToFindKey(() => void restore());
    else if (outcome === 'restored' && navigationService.isInView('W3WOnboardingRestoreScreen'))
      await navigationService.replace('W3WOnboardingCompletedScreen', { isRestore: true });
  };
  return (
    <Step
      picture={<KeyInCloudPicture />}
      title={t('web3.restore.icloud.title')}
      text={t(isICloudUsed ? 'web3.restore_v2.ios.desc' : 'web3.restore_v2.android.desc')}
      buttons={
        <>
          {!isICloudUsed && (
            <Box alignItems="center">
              <LastSavedCloudStorageText lastSavedEmail={getLatestCloudStorage(CloudService.gDrive, records)} />
            </Box>
          )}
          <Button onPress={() => void restore()} loading={isLoading} testID="btn-restore">
            {t(service === CloudService.gDrive ? 'web3.restore.gdrive.cta' : 'web3.restore.icloud.cta')}
          </Button>
        </>
      }
    >
      {isICloudUsed && <CloudChoice chosen={service} onChange={setService} />}
    </Step>
  );
}
