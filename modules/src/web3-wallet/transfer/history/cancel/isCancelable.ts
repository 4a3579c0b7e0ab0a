import {
  K_W3W_CANCELLABLE_CHAIN_TYPES,
  K_W3W_IN_PROGRESS_TRANSACTION_STATUS_LIST,
  K_W3W_TRANSACTION_TYPE_RECEIVE_FT,
  K_W3W_TRANSACTION_TYPE_RECEIVE_NFT,
  type W3WTransactionDetail,
} from 'modules/web3-wallet/core/public';

const isIncoming = (type: string) =>
  type === K_W3W_TRANSACTION_TYPE_RECEIVE_FT || type === K_W3W_TRANSACTION_TYPE_RECEIVE_NFT;

/** Whether a transaction can still be taken back: only who has signed it can, and only while it waits. */
export const isCancelable = ({ chain_type, status = '' }: W3WTransactionDetail, type: string): boolean =>
  K_W3W_CANCELLABLE_CHAIN_TYPES.includes(chain_type) &&
  !isIncoming(type) &&
  K_W3W_IN_PROGRESS_TRANSACTION_STATUS_LIST.includes(status);
