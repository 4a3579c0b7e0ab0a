import { getNFTName, useQueryTokenBalance, type W3WNft, type W3WToken } from 'modules/web3-wallet/core/public';
import type { RouteParams } from 'packages/navigation/routes';
import type { QueryState } from 'packages/network';
import { bn, type Decimal } from 'packages/utils/bn';
import { useAsOfNow } from './useAsOfNow';

type Params = RouteParams['W3WSendSummaryScreen'];

/** What is to be sent, be it a token or an NFT. */
export type Payment = {
  type: 'token' | 'nft';
  token?: W3WToken;
  nft?: W3WNft;
  chain: W3WToken['blockchain'];
  /** The chain's own coin, in which the fee is paid. */
  coin: { id: string; symbol: string };
  to: string;
  /** Names the customer's own wallet at the exchange, where it goes there. */
  name?: string;
  /** In whole tokens, as it was chosen: nothing for an NFT, which is no amount of anything. */
  amount: Decimal;
  /** All that there is of the chain's own coin, so the fee comes out of the amount. */
  isWholeCoin: boolean;
  isSendAll: boolean;
};

export function paymentOf(params: Params): Payment {
  const { type, destination } = params;
  const blockchain = type === 'token' ? params.token.blockchain : params.nftDetail.collection.blockchain;
  const coin = (type === 'token' && params.token.native_token) || blockchain.native_token || { id: '', symbol: '' };
  const common = { type, chain: blockchain, coin, to: destination.address };
  if (type === 'nft') return { ...common, nft: params.nftDetail, amount: bn(0), isWholeCoin: false, isSendAll: false };
  const { token, isSendAll = false, toDovraWallet } = params;
  const name = toDovraWallet && destination.name;
  return {
    ...common,
    name,
    token,
    amount: bn(params.amount),
    isSendAll,
    isWholeCoin: isSendAll && token.is_native_token,
  };
}

/** What leaves the wallet beside the fee: of the chain's own coin, all but the fee. */
export const sentOf = ({ isWholeCoin, amount }: Payment, balance: Decimal, fee: Decimal): Decimal =>
  isWholeCoin ? balance.minus(fee) : amount;

/** Whether the wallet has enough of the chain's coin for the fee, beside what is sent of it. */
export const canPayFee =
  ({ isWholeCoin, token, amount }: Payment, balance: Decimal) =>
  (fee: Decimal): boolean => {
    if (isWholeCoin) return balance.gt(fee);
    return balance.minus(token?.is_native_token ? amount : 0).gte(fee);
  };

/** "ETH 0,5", or the name of an NFT. */
export const labelOf = ({ token, nft }: Payment, sent: Decimal): string =>
  token ? `${token.symbol} ${sent.toFormat()}` : getNFTName(nft?.name, nft?.token_id ?? '');

/** How much of the chain's coin there is by now. */
export function useCoinBalance({ coin }: Payment): QueryState<Decimal> {
  const held = useAsOfNow(useQueryTokenBalance(coin.id));
  return { ...held, data: held.data && bn(held.data.balance ?? 0) };
}
