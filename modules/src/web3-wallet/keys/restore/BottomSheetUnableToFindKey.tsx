/*
 * Shows a sheet when no usable backup was found, and offers two ways out of it. The first depends
 * on the device: where iCloud is used it opens the iCloud settings, elsewhere it runs the caller's
 * retry. The second goes through the app switcher. Both close the sheet before they act.
 */
import { isICloudUsed } from 'modules/web3-wallet/core/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useAppSwitcher } from 'packages/navigation/appSwitcher';
import { openICloudSettings } from 'packages/platform/settings';
import { BottomSheetService, Button, Text } from 'packages/tessel-ui';
import { NoKeyInCloudPicture } from '../pictures';

/** The chosen cloud has no backup: another account may have it. Whoever has gone to trade meanwhile isn't disturbed. */
export async function showUnableToFindKey(tryAgain: () => void): Promise<void> {
  // A restore takes a while, and the customer may have left the wallet's stack before it ends.
  if (!navigationService.isInView('W3WStack')) return;
  await BottomSheetService.show({
    // With iCloud the retry that was handed in goes unused: the customer starts again by hand
    // after a visit to the settings.
    renderContent: ({ close }) => (
      <BottomSheetUnableToFindKey close={close} onPress={isICloudUsed ? openICloudSettings : tryAgain} />
    ),
  });
}

type Props = { close: () => void; onPress: () => void };

function BottomSheetUnableToFindKey({ close, onPress }: Props) {
  const { t } = useTranslation();
  const { handleOnSwitchProRetail } = useAppSwitcher();
  // Builds a press handler. Closing comes first, so that a retry that finds nothing again can show
  // a new sheet.
  const leaveBy = (way: () => void) => () => {
    close();
    way();
  };
  return (
    <SheetMessage
      image={<NoKeyInCloudPicture />}
      title={t(isICloudUsed ? 'web3.restore.icloud.not_found.title' : 'web3.restore.gdrive.not_found.title')}
      detail={
        <Text variant="label14" textAlign="center" mt="xs">
          {t(isICloudUsed ? 'web3.restore.icloud.not_found.desc' : 'web3.restore.gdrive.not_found.desc')}
        </Text>
      }
      text={t(isICloudUsed ? 'web3.restore.icloud.not_found.desc2' : 'web3.restore.gdrive.not_found.desc2')}
    >
      <Button onPress={leaveBy(onPress)}>
        {t(isICloudUsed ? 'web3.restore.icloud.not_found.cta' : 'web3.restore.gdrive.not_found.cta')}
      </Button>
      <Button variant="text-button" onPress={leaveBy(handleOnSwitchProRetail)}>
        {t('web3.restore.icloud.not_found.cta2')}
      </Button>
    </SheetMessage>
  );
}
