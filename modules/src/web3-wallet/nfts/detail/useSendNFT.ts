import { useQueryTokenBalance, type W3WNft } from 'modules/web3-wallet/core/public';
import { tellInsufficientBalance } from 'modules/web3-wallet/parts/public';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { navigationService } from 'packages/navigation';
import { bn } from 'packages/utils/bn';

/** Leads on to the recipient, for whoever can pay the network's fee. What the wallet has of its coin is known by then. */
export function useSendNFT(nft: W3WNft) {
  const { name: blockchainName, native_token: coin } = nft.collection.blockchain;
  const query = useQueryTokenBalance(coin?.id);
  return async () => {
    const token = query.data ?? (coin && (await coverWhile(query.refetch)).data);
    // Why nobody knows is told already.
    if (coin && !token) return;
    if (coin && !bn(token?.balance ?? 0).gt(0)) {
      await tellInsufficientBalance({ blockchainName, nativeTokenId: coin.id, nativeTokenSymbol: coin.symbol });
    } else await navigationService.navigate('W3WSelectRecipientScreen', { nft });
  };
}
