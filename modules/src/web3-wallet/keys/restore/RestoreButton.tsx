/*
 * A button that starts a restore in one of two ways. Where iCloud is used it opens the sheet with
 * the choice, which runs its own restore; elsewhere it restores from Drive itself and passes the
 * outcome on.
 */
import { CloudService, isICloudUsed } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import { BottomSheetRestoreSelection } from './BottomSheetRestoreSelection';
import { useEndRestore } from './useEndRestore';
import { useRestoreBackup } from './useRestoreBackup';

/** Gets the keys back: from Google at once, while on an iPhone the customer first says from which cloud. */
export function RestoreButton() {
  const { t } = useTranslation();
  const { isLoading, restoreBackup } = useRestoreBackup();
  const end = useEndRestore();

  // Hands itself on as the retry, so each new try ends the same way.
  const restore = async () => end(await restoreBackup(CloudService.gDrive), () => void restore());
  const choose = () =>
    BottomSheetService.show({ renderContent: ({ close }) => <BottomSheetRestoreSelection close={close} /> });

  return (
    <Button onPress={() => void (isICloudUsed ? choose() : restore())} loading={isLoading} testID="btn-restore">
      {t('web3.wallet_creation.restore.cta')}
    </Button>
  );
}
