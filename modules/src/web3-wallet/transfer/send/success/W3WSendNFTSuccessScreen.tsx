/*
 * Tells that an NFT send is under way, from the NFT and the transaction ID in the route params.
 * Done leads to the web3 main screen, details to that transaction.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { K_W3W_TRANSACTION_TYPE_SEND_NFT } from 'modules/web3-wallet/core/public';
import { OnItsWay } from './OnItsWay';

/** An NFT is on its way to somebody. */
export default function W3WSendNFTSuccessScreen() {
  const { route, t, navigationService } = useCommonProps<'W3WSendNFTSuccessScreen'>();
  // The name may be missing, and trim then takes off a blank left at either end of the title.
  const { nft, transactionID } = route.params;
  return (
    <OnItsWay
      title={t('web3.send.in_progress.title', { currency: nft.name ?? '', send_amount: `#${nft.token_id}` }).trim()}
      text={t('web3.send.in_progress.desc')}
      onDone={() => navigationService.reset('W3WMainScreen')}
      onDetails={() =>
        navigationService.resetWithWeb3Home('W3WTransactionDetailScreen', {
          transactionID,
          transactionType: K_W3W_TRANSACTION_TYPE_SEND_NFT,
        })
      }
    />
  );
}
