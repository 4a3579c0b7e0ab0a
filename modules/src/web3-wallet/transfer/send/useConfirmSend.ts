import { useNavigation } from '@react-navigation/native';
import { isRefusedByNetwork, trackTransaction } from 'modules/web3-wallet/core/public';
import { coverWhile } from 'packages/components/popup/coverWhile';
import i18n from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useMoneyRequest } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import type { Payment } from './payment';
import { FEE_COUNTS_MS } from './useAsOfNow';
import { type Web3Send, web3Send } from './web3Send';

/**
 * Asks for the PIN, and sends exactly what the customer has said yes to, whatever has changed on the page since: as long as
 * the fee counts, which is as old as its estimate, and not as the press. A failure leaves the PIN open, and typed again it
 * signs the same transaction. What a network has refused needs another fee, and leads back to the page that names it.
 */
export function useConfirmSend({ token, nft, chain }: Payment, renew: () => unknown) {
  const navigation = useNavigation();
  const { press, isBusy } = useMoneyRequest(web3Send);

  const leadBack = async () => {
    await coverWhile(async () => renew());
    // The customer may have gone elsewhere, or locked the app.
    if (navigationService.isInView('AuthenticatePinScreen')) await navigationService.back();
  };

  const isLate = async (estimatedAt: number) => {
    if (Math.abs(Date.now() - estimatedAt) <= FEE_COUNTS_MS) return false;
    await leadBack();
    void SnackbarService.show({ description: i18n.t('web3.send.late.snackbar') });
    return true;
  };

  const carryOut = async (send: Web3Send, estimatedAt: number) => {
    // What was wrong with the last press must not stand beside the success of this one.
    void SnackbarService.getSnackbar().then((bar) => bar.close());
    if (await isLate(estimatedAt)) return;
    const outcome = await coverWhile(() => press(send));
    if (outcome.is === 'refused' && isRefusedByNetwork(outcome.error)) return leadBack();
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

  const confirm = async (send: Web3Send, estimatedAt: number) => {
    if (await isLate(estimatedAt)) return;
    void navigationService.navigate('AuthenticatePinScreen', { onAuthenticate: () => carryOut(send, estimatedAt) });
  };
  return { confirm, isBusy };
}
