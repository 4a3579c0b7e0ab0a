import { focusManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

/**
 * Asks again and again while the app is in sight, but never before the last answer is there. For what has to go on where
 * `refetchInterval` of `useQuery` rests: on phones that can hardly keep up, and outside of queries.
 */
export function usePoll(ask: () => Promise<unknown>, everyMs: number | false): void {
  const onTick = useEffectEvent(ask);
  useEffect(() => {
    if (!everyMs) return;
    let isAsking = false;
    const tick = async () => {
      if (isAsking || !focusManager.isFocused()) return;
      isAsking = true;
      await onTick().catch(() => {});
      isAsking = false;
    };
    const timer = setInterval(() => void tick(), everyMs);
    return () => clearInterval(timer);
  }, [everyMs]);
}
