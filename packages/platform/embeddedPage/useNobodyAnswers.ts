import { useEffect, useEffectEvent } from 'react';

/**
 * Tells when nobody can be reached at the address that a frame shows: for the frame itself the browser's own error page
 * has "loaded" like any other. A new visit asks again.
 */
export function useNobodyAnswers(address: string, onSilence: () => void, visit = 0): void {
  const tell = useEffectEvent(onSilence);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit asks for itself
  useEffect(() => {
    const request = new AbortController();
    fetch(address, { method: 'HEAD', mode: 'no-cors', credentials: 'omit', signal: request.signal }).catch(
      () => request.signal.aborted || tell(),
    );
    return () => request.abort();
  }, [address, visit]);
}
