/*
 * Closes both the creation and the restoring of a wallet, with a title and text to match. The
 * button into the wallet stays disabled until the checkbox beside the backup disclaimer is ticked,
 * and unticking it disables the button again.
 */
import { SimpleCheckbox } from 'modules/shared/controls/SimpleCheckbox';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { isICloudUsed } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';
import { useState } from 'react';
import { BackupDisclaimer } from './BackupDisclaimer';
import { enterWallet } from './gate/useWeb3Gate';
import { KeySafePicture } from './pictures';
import { Step } from './Step';

/** The key is safe, or back: the wallet opens for whoever has read how it stays so. */
export default function W3WOnboardingCompletedScreen() {
  const { t } = useTranslation();
  // Without the parameter the page speaks of a new wallet.
  const isRestore = useCommonProps<'W3WOnboardingCompletedScreen'>().route.params?.isRestore ?? false;
  const [hasRead, setHasRead] = useState(false);
  // Used only where iCloud is. Elsewhere the text is the same for a new and a restored wallet, and
  // just the title tells them apart.
  const appleText = isRestore ? 'web3.restore.success.desc' : 'web3.onboard.completed_1.desc';
  return (
    <Step
      picture={<KeySafePicture />}
      title={t(isRestore ? 'web3.restore.success.title' : 'web3.onboard.completed.title')}
      text={t(isICloudUsed ? appleText : 'web3.restore.success_gdrive.desc')}
      buttons={
        <Button disabled={!hasRead} onPress={() => void enterWallet()}>
          {t('web3.onboard.completed.cta')}
        </Button>
      }
    >
      <SimpleCheckbox value={hasRead} onChange={setHasRead} label={<BackupDisclaimer />} />
    </Step>
  );
}
