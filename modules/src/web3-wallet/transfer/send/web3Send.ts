import {
  type EvmTransfer,
  type NftTransfer,
  postNftTransferEVM,
  postNftTransferSolana,
  postTokenTransferEVM,
  postTokenTransferSolana,
  signedMove,
  type TokenTransfer,
} from 'modules/web3-wallet/core/public';
import i18n from 'packages/i18n';

/** All that the customer has agreed to. */
export type Web3Send = {
  /** As they read it: "USDC 10". */
  label: string;
  /** What leaves the wallet beside the fee, in whole tokens. */
  sent: string;
} & (
  | { kind: 'tokenEVM'; transfer: TokenTransfer & EvmTransfer }
  | { kind: 'nftEVM'; transfer: NftTransfer & EvmTransfer }
  | { kind: 'tokenSolana'; transfer: TokenTransfer }
  | { kind: 'nftSolana'; transfer: NftTransfer }
);

function postSend(send: Web3Send) {
  if (send.kind === 'tokenEVM') return postTokenTransferEVM(send.transfer);
  if (send.kind === 'nftEVM') return postNftTransferEVM(send.transfer);
  return send.kind === 'tokenSolana' ? postTokenTransferSolana(send.transfer) : postNftTransferSolana(send.transfer);
}

/** Tokens and NFTs on their way to somebody's address. */
export const web3Send = signedMove<Web3Send>({
  name: 'web3Send',
  what: ({ label }) => i18n.t('money.web3_send.label', { label }),
  deedOf: ({ transfer }) => ({ ...transfer, gas: undefined }),
  prepare: async (send, ask) => (await ask(postSend(send))).data.data,
  list: () => ({ name: 'W3WTransactionHistoryScreen' }),
});
