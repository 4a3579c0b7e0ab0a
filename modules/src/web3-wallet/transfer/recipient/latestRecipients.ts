import {
  isSameAddress,
  K_W3W_TRANSACTION_TYPE_SEND_FT,
  K_W3W_TRANSACTION_TYPE_SEND_NFT,
  mapStatus,
  type W3WHistoryItem,
} from 'modules/web3-wallet/core/public';

const MOST = 5;

type What = {
  isNFT: boolean;
  /** Addresses of another kind of chain are of no use. */
  chainType: string;
  /** The customer's own at the exchange, which has a row of its own. */
  ownAddress?: string;
};

/**
 * To whom the customer has sent the like of it, the latest first. Strangers can write into a wallet's history as well: they
 * move nothing at all out of it to an address that looks like a friend's. So only what has really gone counts.
 */
export function latestRecipients(history: W3WHistoryItem[], { isNFT, chainType, ownAddress }: What): string[] {
  const type = isNFT ? K_W3W_TRANSACTION_TYPE_SEND_NFT : K_W3W_TRANSACTION_TYPE_SEND_FT;
  const sends = history.filter(({ transaction }) => {
    const { isFailed, isCancelled, isCancelling } = mapStatus(transaction.transaction_status);
    const isGone = !isFailed && !isCancelled && !isCancelling;
    return isGone && transaction.transaction_type === type && transaction.blockchain?.chain_type === chainType;
  });
  const recipients = sends.flatMap(({ tokens, nfts }) => {
    const [sent] = (isNFT ? nfts : tokens) ?? [];
    return sent?.to && Number(sent.amount) > 0 && !isSameAddress(chainType, sent.to, ownAddress) ? [sent.to] : [];
  });
  return [...new Set(recipients)].slice(0, MOST);
}
