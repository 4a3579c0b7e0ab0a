import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import { BottomSheetBackup } from './creation/BottomSheetBackup';
import { RestoreButton } from './restore/RestoreButton';
import { Welcome } from './Welcome';

/** Welcomes customers who have no wallet yet, or whose keys aren't on this device. */
export default function W3WOnboardingScreen() {
  const { t } = useTranslation();
  const { state } = (useRoute().params ?? {}) as { state?: 'create' | 'restore' };
  const setUp = () => BottomSheetService.show({ renderContent: ({ close }) => <BottomSheetBackup close={close} /> });
  return (
    <Welcome>
      {state === 'restore' ? (
        <RestoreButton />
      ) : (
        <Button onPress={() => void setUp()} testID="btn-set-up-wallet">
          {t('web3.wallet_creation.set_up.cta')}
        </Button>
      )}
    </Welcome>
  );
}
