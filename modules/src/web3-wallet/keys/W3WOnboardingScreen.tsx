import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import { BottomSheetBackup } from './creation/BottomSheetBackup';
import { OwnWalletPicture } from './pictures';
import { RestoreButton } from './restore/RestoreButton';
import { Step } from './Step';

/** Welcomes customers who have no wallet yet, or whose keys aren't on this device. */
export default function W3WOnboardingScreen() {
  const { t } = useTranslation();
  const { state } = (useRoute().params ?? {}) as { state?: 'create' | 'restore' };
  const setUp = () => BottomSheetService.show({ renderContent: ({ close }) => <BottomSheetBackup close={close} /> });
  return (
    <Step
      picture={<OwnWalletPicture />}
      title={t('web3.wallet_creation.welcome')}
      text={t('web3.wallet_creation.welcome.desc')}
      buttons={
        state === 'restore' ? (
          <RestoreButton />
        ) : (
          <Button onPress={() => void setUp()} testID="btn-set-up-wallet">
            {t('web3.wallet_creation.set_up.cta')}
          </Button>
        )
      }
    />
  );
}
