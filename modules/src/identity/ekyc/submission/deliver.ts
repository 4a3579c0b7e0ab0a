import { type ApiError, isAnswerLost } from 'packages/network';
import { APIErrorCode } from './api';

export type Submission =
  /** The exchange has the customer's data. */
  | 'received'
  /** The number belongs to another account. */
  | 'duplicate'
  /** The customer has read why. */
  | 'refused'
  /** No answer came, and there is no trace of the data either. */
  | 'lost';

/**
 * Sends identity data, and looks whether they have arrived where the answer doesn't tell: it may be lost, or that to an
 * earlier try was, and then it is the customer's own number that is in use.
 */
export async function deliver(
  send: () => Promise<unknown>,
  hasArrived: () => Promise<boolean | undefined>,
): Promise<Submission> {
  try {
    await send();
    return 'received';
  } catch (error) {
    const isLost = isAnswerLost(error);
    const isDuplicate = (error as ApiError)?.response?.data?.error?.code === APIErrorCode.KYC.DuplicateID;
    if (!isLost && !isDuplicate) return 'refused';
    if (await hasArrived().catch(() => false)) return 'received';
    return isLost ? 'lost' : 'duplicate';
  }
}
