/*
 * Asks the customer to save the key's backup and moves on to the completed page once the upload
 * has succeeded. A press runs save, which needs a signed-in user and a wallet id; a failure is
 * told and leaves the customer here to press again.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import {
  forgetWhyNotSaved,
  isICloudUsed,
  tellWhyNotSaved,
  uploadBackup,
  useAuthW3W,
} from 'modules/web3-wallet/core/public';
import { openWebViewScreen } from 'packages/components/links';
import { K_LINK_MPC_WALLET_BY_LANG } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';
import { useState } from 'react';
import { KeyInCloudPicture } from './pictures';
import { Step } from './Step';

const cloud = isICloudUsed ? 'icloud' : 'gdrive';

/** Puts the key's backup into the customer's cloud; nobody goes on without it. */
export default function W3WOnboardingBackupScreen() {
  const { t, i18n } = useTranslation();
  const { route } = useCommonProps<'W3WOnboardingBackupScreen'>();
  const { user, walletID } = useAuthW3W();
  // An id given by the route comes before the one in the store.
  const walletId = route.params?.walletId || walletID;
  const [isBusy, setIsBusy] = useState(false);
  const save = async () => {
    // Without an owner there is nothing to upload for, so the press does nothing and the button
    // never turns busy.
    if (!user || !walletId) return;
    setIsBusy(true);
    forgetWhyNotSaved();
    try {
      await uploadBackup({ owner: { userId: user.user_id, walletId } });
      // The upload takes time, and the customer may have left meanwhile. Without this check the
      // completed page would replace whatever page they are on.
      if (navigationService.isInView('W3WOnboardingBackupScreen'))
        await navigationService.replace('W3WOnboardingCompletedScreen');
    } catch (error) {
      tellWhyNotSaved(error);
    } finally {
      // Runs after success and failure alike, so the button can't stay loading.
      setIsBusy(false);
    }
  };
  return (
    <Step
      picture={<KeyInCloudPicture />}
      title={t(`web3.onboard.back_up_key.${cloud}.title`)}
      text={t(`web3.onboard.back_up_key.${cloud}.desc`)}
      buttons={
        <Button onPress={() => void save()} loading={isBusy} testID="btn-back-up">
          {t('web3.onboard.back_up_key.cta')}
        </Button>
      }
    >
      <Button variant="text-button" onPress={() => void openWebViewScreen(K_LINK_MPC_WALLET_BY_LANG[i18n.language])}>
        {t('web3.onboard.back_up_key.mpc.button_text')}
      </Button>
    </Step>
  );
}
