import { useProAuthGuardCallback } from 'modules/identity/public';
import { useApproved, useVerified } from 'packages/account/useVerified';
import { usePerpsKYC } from '../kyc/usePerpsKYC';

type Options = {
  /** The action only leads to what customers have already: that stays open to whoever is being verified again. */
  isForOwn?: boolean;
};

/** Makes a press handler that lets through who may trade futures, and shows all others their next step. */
export function usePerpsGuardCallback(action?: () => void, { isForOwn = false }: Options = {}): () => void {
  const { ask } = usePerpsKYC();
  const isApproved = useApproved(null).isVerified;
  const isVerifiedAgain = useVerified(null).isVerified && !isApproved;
  const check = async () => {
    const record = await ask();
    if (!record) return;
    // Who trades futures never needs the sheets.
    const { mayTradeFutures } = await import('./checks');
    if (mayTradeFutures(record)) action?.();
  };
  const guarded = useProAuthGuardCallback(() => void check());
  return isForOwn && isVerifiedAgain ? () => action?.() : guarded;
}
