import i18n from 'packages/i18n';
import { serializeErrorMessage } from 'packages/network/errors/serializeErrorMessage';
import type { ApiError } from 'packages/network/types';

/** Before what a network says, in the words of the service that looks after the keys. */
const BY_NETWORK = 'node_rejected_transaction';

const known: [said: string, text: string][] = [
  ['fee_too_low', 'web3.refusal.fee_too_low.snackbar'],
  ['underpriced', 'web3.refusal.fee_too_low.snackbar'],
  ['insufficient_funds', 'web3.refusal.insufficient_funds.snackbar'],
  ['invalid_nonce', 'web3.refusal.invalid_nonce.snackbar'],
  ['expired', 'web3.refusal.expired.snackbar'],
];

/** Why something wasn't signed, for the customer to read. */
export function refusalText(reason: string): string {
  if (!reason.includes(BY_NETWORK)) return serializeErrorMessage(reason, (key) => i18n.t(key));
  return i18n.t(known.find(([said]) => reason.includes(said))?.[1] ?? 'web3.refusal.by_network.snackbar');
}

export const isNetworksNo = (reason: string): boolean => reason.includes(BY_NETWORK);

/** Whether a network has refused a `signedMove`: on the same terms it would do so again. */
export const isRefusedByNetwork = (error: unknown): boolean =>
  isNetworksNo((error as Partial<ApiError> | undefined)?.response?.data?.code ?? '');
