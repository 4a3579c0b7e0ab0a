import { useIsFocused, useRoute } from '@react-navigation/native';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import { useEffect, useState } from 'react';
import { BottomSheetBackup } from './creation/BottomSheetBackup';
import { useCreation } from './creation/createWallet';
import W3WOnboardingCreateWalletScreen from './creation/W3WOnboardingCreateWalletScreen';
import { useWeb3Gate } from './gate/useWeb3Gate';
import { RestoreButton } from './restore/RestoreButton';
import { Welcome } from './Welcome';

/** Welcomes customers who have no wallet yet, or whose keys aren't on this device. */
export default function W3WOnboardingScreen() {
  const { t } = useTranslation();
  const { state } = (useRoute().params ?? {}) as { state?: 'create' | 'restore' };
  const { data: finding } = useWeb3Gate();
  const isInView = useIsFocused();
  useEffect(() => {
    // The wallet is there by now, or the browser's button has led back from it.
    if (isInView && finding === 'open') void navigationService.reset('W3WMainScreen');
  }, [isInView, finding]);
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
