import { useProAuthGuardCallback } from 'modules/identity/public';
import { usePerpsKYC } from '../kyc/usePerpsKYC';

/** Makes a press handler that lets through who may trade futures, and shows all others their next step. */
export function usePerpsGuardCallback(action?: () => void): () => void {
  const { ask } = usePerpsKYC();
  const check = async () => {
    const record = await ask();
    if (!record) return;
    // Who trades futures never needs the sheets.
    const { mayTradeFutures } = await import('./checks');
    if (mayTradeFutures(record)) action?.();
  };
  return useProAuthGuardCallback(() => void check());
}
