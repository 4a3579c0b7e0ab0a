import { useEffect, useEffectEvent } from 'react';

/** Runs once, when the component goes, with what it knew last. */
export function useUnmount(callback: () => void): void {
  const leave = useEffectEvent(callback);
  useEffect(() => () => leave(), []);
}
