/*
 * Takes a send on from its recipient to the next screen: a token goes to the amount screen, an NFT
 * straight to the summary. A typed address first passes two checks, against the customer's own
 * address and then by a request, and ends in navigation or a snackbar. An address handed to choose
 * directly skips both.
 */
import { useFollow } from 'modules/shared/screen/useFollow';
import { isSameAddress, useW3WStore, useWeb3Fetch, web3Request } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import type { RouteParams } from 'packages/navigation/routes';
import { flag } from 'packages/network/form';
import { SnackbarService } from 'packages/tessel-ui';

export type ToSend = RouteParams['W3WSelectRecipientScreen'];
type Destination = RouteParams['W3WSendAmountScreen']['destination'];

const validateAddress = (address: string, blockchain_id: string) =>
  web3Request({
    url: '/v3/web3wallet/address/validate',
    method: 'post',
    data: { payload: { address, blockchain_id } },
    answer: { data: { is_valid: flag } },
  });

/**
 * An NFT names no blockchain itself here; its collection does.
 */
export const chainOf = (what: ToSend) => ('token' in what ? what.token : what.nft.collection).blockchain;

/** Goes on with a send to whoever was chosen. What was typed is checked by the exchange first. */
export function useChooseRecipient(what: ToSend) {
  const { t } = useTranslation();
  const { isBusy, follow } = useFollow();
  const validate = useWeb3Fetch(validateAddress);
  const { id, chain_type } = chainOf(what);
  const own = useW3WStore(({ W3WID }) => W3WID.getWalletAddress(chain_type));

  const choose = (destination: Destination, toDovraWallet?: string) =>
    void ('token' in what
      ? navigationService.navigate('W3WSendAmountScreen', { destination, tokenId: what.token.id, toDovraWallet })
      : navigationService.navigate('W3WSendSummaryScreen', {
          type: 'nft',
          nftDetail: what.nft,
          destination,
          amount: what.nft.amount,
        }));

  const chooseTyped = (address: string) =>
    follow(async () => {
      // Comes before the request, which an own address then never costs. Without a known own
      // address the comparison is skipped.
      if (own && isSameAddress(chain_type, address, own)) {
        const description = t('web3.send.own_wallet.error.snackbar');
        return () => SnackbarService.show({ type: 'danger', description, actionText: 'OK' });
      }
      const { is_valid } = (await validate(address, id)).data.data;
      // The outcome goes back to follow as a function and isn't run here.
      if (is_valid) return () => choose({ address });
      return () => SnackbarService.show({ type: 'danger', description: t('web3.send.error.invalid_address.snackbar') });
    });
  return { isBusy, choose, chooseTyped };
}
