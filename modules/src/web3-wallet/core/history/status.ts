/** How a transaction of the web3 wallet stands, as the exchange says it. */
export const K_W3W_TRANSACTION_STATUS_INITIATED = 'INITIATED';
export const K_W3W_TRANSACTION_STATUS_PENDING = 'PENDING';
export const K_W3W_TRANSACTION_STATUS_SUBMITTED = 'SUBMITTED';
export const K_W3W_TRANSACTION_STATUS_MODIFIED = 'MODIFIED';
export const K_W3W_TRANSACTION_STATUS_CANCELLING = 'CANCELLING';
export const K_W3W_TRANSACTION_STATUS_CANCELLED = 'CANCELLED';
export const K_W3W_TRANSACTION_STATUS_FAILED = 'FAILED';
export const K_W3W_TRANSACTION_STATUS_COMPLETED = 'COMPLETED';

/** What a transaction did. */
export const K_W3W_TRANSACTION_TYPE_SEND_FT = 'SEND_FT';
export const K_W3W_TRANSACTION_TYPE_RECEIVE_FT = 'RECEIVE_FT';
export const K_W3W_TRANSACTION_TYPE_SEND_NFT = 'SEND_NFT';
export const K_W3W_TRANSACTION_TYPE_RECEIVE_NFT = 'RECEIVE_NFT';
export const K_W3W_TRANSACTION_TYPE_SWAP = 'SWAP';
export const K_W3W_TRANSACTION_TYPE_SWAP_TOKEN_APPROVE = 'SWAP_TOKEN_APPROVE';
export const K_W3W_TRANSACTION_TYPE_CONTRACT_CALL = 'CONTRACT_CALL';

/** Under way; what is being canceled isn't one of these, and so can't be canceled twice. */
export const K_W3W_IN_PROGRESS_TRANSACTION_STATUS_LIST: readonly string[] = [
  K_W3W_TRANSACTION_STATUS_INITIATED,
  K_W3W_TRANSACTION_STATUS_PENDING,
  K_W3W_TRANSACTION_STATUS_SUBMITTED,
  K_W3W_TRANSACTION_STATUS_MODIFIED,
];

/** A status that came later than this app is none of these. */
export const mapStatus = (status: string) => ({
  isInprogress: K_W3W_IN_PROGRESS_TRANSACTION_STATUS_LIST.includes(status),
  isCancelling: status === K_W3W_TRANSACTION_STATUS_CANCELLING,
  isCancelled: status === K_W3W_TRANSACTION_STATUS_CANCELLED,
  isFailed: status === K_W3W_TRANSACTION_STATUS_FAILED,
  isCompleted: status === K_W3W_TRANSACTION_STATUS_COMPLETED,
});

/** Money may still move by it, or come back. */
export function isUnderWay(status: string): boolean {
  const { isInprogress, isCancelling } = mapStatus(status);
  return isInprogress || isCancelling;
}
