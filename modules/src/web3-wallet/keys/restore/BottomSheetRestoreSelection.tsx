/*
 * A bottom sheet in which the customer picks a cloud and starts the restore from it. The choice is
 * held here and handed to the list of clouds, to the button's label and to the restore, whose
 * outcome then goes to the shared ending.
 */
import { CloudService, K_CLOUD_SERVICE } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { CloudChoice } from './CloudChoice';
import { useEndRestore } from './useEndRestore';
import { useRestoreBackup } from './useRestoreBackup';

/** Asks from which cloud the keys are to come back. */
export function BottomSheetRestoreSelection({ close }: { close: () => void }) {
  const { t } = useTranslation();
  const { isLoading, restoreBackup } = useRestoreBackup();
  const end = useEndRestore();
  const [service, setService] = useState<CloudService>(K_CLOUD_SERVICE);

  const restore = async () => {
    const outcome = await restoreBackup(service);
    // After a failure the sheet stays open, so that the customer can pick the other cloud or press
    // again.
    if (outcome === 'failed') return;
    // Closed before the ending runs, since that may show a sheet of its own.
    close();
    await end(outcome, () => void restore());
  };

  return (
    <Box px="m" pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('web3.restore.icloud.title')}
      </Text>
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" mb="m">
        {t('web3.restore_v2.ios.desc')}
      </Text>
      <CloudChoice chosen={service} onChange={setService} />
      <Button mt="xl" onPress={() => void restore()} loading={isLoading} testID="btn-restore">
        {t(service === CloudService.gDrive ? 'web3.restore.gdrive.cta' : 'web3.restore.icloud.cta')}
      </Button>
    </Box>
  );
}
