/*
 * Gives a function that sends the stored draft by the request that fits the paper, and resolves to
 * how it ended. Where the answer is lost or names a duplicate, deliver asks for the KYC record
 * before it decides.
 */
import { useQueryClient } from '@tanstack/react-query';
import { RetailQueryKeys, useFetch } from 'packages/network';
import { readDraft, readIdentityType } from '../draft/draft';
import type { Liveness } from '../photos/api';
import { submitCard, submitPassport } from './api';
import { deliver, type Submission } from './deliver';
import { useIsUnderReview } from './useIsUnderReview';

/** Sends the data that the customer has entered. A passport needs no proof of a living face. */
export function useSubmitIdentity() {
  const queryClient = useQueryClient();
  const sendCard = useFetch(submitCard);
  const sendPassport = useFetch(submitPassport);
  // Remembers the KYC status from when this hook was first rendered, so it must be in place before
  // anything is sent.
  const isUnderReview = useIsUnderReview();

  return async (liveness: Liveness = {}): Promise<Submission> => {
    const draft = readDraft() ?? {};
    const send = () => (readIdentityType() === 'KTP' ? sendCard(draft, liveness) : sendPassport(draft));
    const submission = await deliver(send, isUnderReview);
    // Only now can the cached record be out of date; it is marked stale without holding up the
    // result.
    if (submission === 'received') {
      void queryClient.invalidateQueries({ queryKey: [RetailQueryKeys.KYC_QUERY_KEY] });
    }
    return submission;
  };
}
