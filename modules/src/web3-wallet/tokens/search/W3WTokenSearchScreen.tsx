/*
 * Opens the token search with the field focused and leads from a pressed row to that token's
 * receive address. The backup guard stands between the two: it gets the navigation as a function
 * to run, and a rejection goes back just as cancelling does.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import type { W3WToken } from 'modules/web3-wallet/core/public';
import { useBackupGuard } from 'modules/web3-wallet/keys/public';
import { ScreenContainer } from 'packages/components';
import { navigationService } from 'packages/navigation';
import { TokenSearch } from './TokenSearch';

/** Finds the token whose address somebody needs. */
export default function W3WTokenSearchScreen() {
  // May be undefined, in which case TokenSearch starts with all networks.
  const network = useCommonProps<'W3WTokenSearchScreen'>().route.params?.network;
  const goBack = useGoBackOrHome();
  const { handleBackupGuard } = useBackupGuard('W3WReceiveScreen');
  const receive = ({ id }: W3WToken) =>
    void handleBackupGuard({
      func: () => void navigationService.navigate('W3WReceiveAddressScreen', { tokenId: id }),
      onReject: goBack,
    });
  return (
    <ScreenContainer safeAreaBottom={false}>
      <TokenSearch
        screen="W3WTokenSearchScreen"
        initialNetwork={network}
        useTokenSettingsData
        allowSearchCustomToken
        autoFocus
        onPress={receive}
        onPressCancel={goBack}
      />
    </ScreenContainer>
  );
}
