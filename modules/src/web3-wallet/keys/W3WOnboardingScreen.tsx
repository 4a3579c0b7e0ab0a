import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import { useState } from 'react';
import { BottomSheetBackup } from './creation/BottomSheetBackup';
import { useCreation } from './creation/createWallet';
import W3WOnboardingCreateWalletScreen from './creation/W3WOnboardingCreateWalletScreen';
import { RestoreButton } from './restore/RestoreButton';
import { Welcome } from './Welcome';

/** Welcomes customers who have no wallet yet, or whose keys aren't on this device. */
export default function W3WOnboardingScreen() {
  const { t } = useTranslation();
  const { state } = (useRoute().params ?? {}) as { state?: 'create' | 'restore' };
  // Whoever has looked at something else meanwhile finds it going on.
  const [isBeingMade] = useState(() => useCreation.getState().state === 'running');
  if (isBeingMade) return <W3WOnboardingCreateWalletScreen />;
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
