import { CloudService, getLatestCloudStorage, K_CLOUD_SERVICE } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { useQueryCloudStorageLocation } from '../cloud/useQueryCloudStorageLocation';
import { CloudStorageOption } from './CloudStorageOption';
import { useEndRestore } from './useEndRestore';
import { useRestoreBackup } from './useRestoreBackup';

/** On an iPhone the backup may lie in two clouds. */
export function BottomSheetRestoreSelection({ close }: { close: () => void }) {
  const { t } = useTranslation();
  const { data: records } = useQueryCloudStorageLocation();
  const { isLoading, restoreBackup } = useRestoreBackup();
  const end = useEndRestore();
  const [service, setService] = useState<CloudService>(K_CLOUD_SERVICE);
  const emailOf = (cloud: CloudService) => getLatestCloudStorage(cloud, records);

  const restore = async () => {
    const outcome = await restoreBackup(service);
    if (outcome === 'failed') return;
    close();
    await end(outcome, () => void restore());
  };

  const option = { onPress: setService };
  return (
    <Box px="m" pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('web3.restore.icloud.title')}
      </Text>
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" mb="m">
        {t('web3.restore_v2.ios.desc')}
      </Text>
      <CloudStorageOption
        {...option}
        cloudService={CloudService.iCloud}
        isSelected={service === CloudService.iCloud}
        lastSavedEmail={emailOf(CloudService.iCloud)}
        title="iCloud"
      />
      <CloudStorageOption
        {...option}
        cloudService={CloudService.gDrive}
        isSelected={service === CloudService.gDrive}
        lastSavedEmail={emailOf(CloudService.gDrive)}
        title="Google Drive"
      />
      <Button mt="xl" onPress={() => void restore()} loading={isLoading} testID="btn-restore">
        {t(service === CloudService.gDrive ? 'web3.restore.gdrive.cta' : 'web3.restore.icloud.cta')}
      </Button>
    </Box>
  );
}
