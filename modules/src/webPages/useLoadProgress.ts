import { useCallback, useEffect, useState } from 'react';

const STAYS_MS = 1500;

/** How far a page has loaded, from 0 to 1, and whether that is worth showing. */
export function useLoadProgress() {
  const [progress, setHeld] = useState(0);
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    if (progress !== 1) return;
    const timer = setTimeout(() => setIsLoading(false), STAYS_MS);
    return () => clearTimeout(timer);
  }, [progress]);

  const setProgress = useCallback((next: number) => {
    // The end may be reported twice, and must not bring the bar back for good.
    if (next < 1) setIsLoading(true);
    setHeld(next);
  }, []);
  return { progress, isLoading, setProgress };
}
