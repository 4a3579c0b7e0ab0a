import { focusManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 60_000;

/**
 * For what changes at a known moment: asks as soon as it is `due` by the device's clock, and again, ever more seldom, until
 * the answer has changed it. The clock may be ahead, and the exchange late.
 */
export function useAskUntil(isDue: boolean, ask: () => Promise<unknown>): void {
  const onTurn = useEffectEvent(ask);
  useEffect(() => {
    if (!isDue) return;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    const next = async (pause: number) => {
      if (focusManager.isFocused()) await onTurn().catch(() => {});
      if (!isOver) timer = setTimeout(() => void next(Math.min(2 * pause, LONGEST_PAUSE_MS)), pause);
    };
    void next(FIRST_PAUSE_MS);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isDue]);
}
