import { useQueryClient } from '@tanstack/react-query';
import { type ApiError, isAnswerLost, RetailQueryKeys, useFetch } from 'packages/network';
import { fetchKYC } from '../../api';
import { readDraft, readIdentityType } from '../draft/draft';
import type { Liveness } from '../photos/api';
import { APIErrorCode, submitCard, submitPassport } from './api';

export type Submission =
  /** The exchange has the customer's data. */
  | 'received'
  /** The number belongs to another account. */
  | 'duplicate'
  /** The customer has read why. */
  | 'refused'
  /** No answer came, and there is no trace of the data either. */
  | 'lost';

/** Sends the data that the customer has entered. A passport needs no proof of a living face. */
export function useSubmitIdentity() {
  const queryClient = useQueryClient();
  const sendCard = useFetch(submitCard);
  const sendPassport = useFetch(submitPassport);
  const askForRecord = useFetch(fetchKYC);

  /** The answer to an earlier try may have been lost: then it is the customer's own number that is in use. */
  const isReceived = async () => {
    try {
      const { payload } = (await askForRecord()).data;
      return payload?.status === 'pending' || payload?.status === 'approved';
    } catch {
      return false;
    }
  };

  return async (liveness: Liveness = {}): Promise<Submission> => {
    const draft = readDraft() ?? {};
    try {
      await (readIdentityType() === 'KTP' ? sendCard(draft, liveness) : sendPassport(draft));
    } catch (error) {
      const isLost = isAnswerLost(error);
      const isDuplicate = (error as ApiError)?.response?.data?.error?.code === APIErrorCode.KYC.DuplicateID;
      if (!isLost && !isDuplicate) return 'refused';
      if (!(await isReceived())) return isLost ? 'lost' : 'duplicate';
    }
    void queryClient.invalidateQueries({ queryKey: [RetailQueryKeys.KYC_QUERY_KEY] });
    return 'received';
  };
}
