import { useNavigation } from '@react-navigation/native';
import { trackTransaction } from 'modules/web3-wallet/core/public';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { navigationService } from 'packages/navigation';
import { useMoneyRequest } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import { useIsOpen } from 'packages/utils/useIsOpen';
import type { Payment } from './payment';
import { type Web3Send, web3Send } from './web3Send';

/**
 * Asks for the PIN, and sends exactly what the customer has said yes to, whatever has changed on the page since. A failure
 * leaves the PIN open, and typed again it signs the same transaction.
 */
export function useConfirmSend({ token, nft, chain }: Payment, refreshFee: () => unknown) {
  const navigation = useNavigation();
  const { press, isBusy } = useMoneyRequest(web3Send);
  const isOpen = useIsOpen();

  const carryOut = async (send: Web3Send) => {
    // What was wrong with the last press must not stand beside the success of this one.
    void SnackbarService.getSnackbar().then((bar) => bar.close());
    const outcome = await coverWhile(() => press(send));
    // The fee may have been too low by then, already for the exchange: whoever goes back finds the present one.
    if (outcome.is !== 'done' && isOpen.current) void refreshFee();
    if (outcome.is !== 'done') return;
    const transactionID = outcome.data.dovra_transaction_id;
    const amount = send.sent;
    const common = { amountOut: amount, network: chain.name };
    if (nft) {
      trackTransaction('Send NFT', { ...common, nftTokenId: nft.token_id });
      return navigationService.resetWithWeb3Home('W3WSendNFTSuccessScreen', { amount, transactionID, nft });
    }
    if (!token) return;
    trackTransaction('Send Token', { ...common, tokenIdOut: token.id, tokenNameOut: token.name });
    const isFromToken = navigation.getState()?.routes.some(({ name }) => name === 'W3WTokenDetailScreen');
    return navigationService.resetWithWeb3Home('W3WSendSuccessScreen', {
      amount,
      transactionID,
      entryScreen: isFromToken ? 'W3WTokenDetailScreen' : 'W3WMainScreen',
      token,
    });
  };

  const confirm = (send: Web3Send) =>
    navigationService.navigate('AuthenticatePinScreen', { onAuthenticate: () => carryOut(send) });
  return { confirm, isBusy };
}
