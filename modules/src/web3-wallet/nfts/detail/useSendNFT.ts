import type { W3WNft } from 'modules/web3-wallet/core/public';
import { useSendIfPaid } from 'modules/web3-wallet/parts/public';
import { navigationService } from 'packages/navigation';

/** Leads on to the recipient, for whoever can pay the network's fee. */
export function useSendNFT(nft: W3WNft) {
  const sendIfPaid = useSendIfPaid(nft.collection.blockchain);
  return () => void sendIfPaid(() => navigationService.navigate('W3WSelectRecipientScreen', { nft }));
}
