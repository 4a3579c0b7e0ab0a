import { steadyNow } from 'packages/utils/steadyNow';
import { useCallback, useEffect, useState } from 'react';

/**
 * Whole seconds until something is allowed again. The clock decides, not the ticks: while the customer reads the message
 * in another app, none arrive.
 */
export function useCountdown(from: number) {
  const [run, setRun] = useState(() => ({ from, startedAt: steadyNow() }));
  const [seconds, setSeconds] = useState(from);
  const isRunning = seconds > 0;

  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => {
      const passed = Math.round((steadyNow() - run.startedAt) / 1000);
      setSeconds(Math.max(0, run.from - passed));
    }, 1000);
    return () => clearInterval(timer);
  }, [run, isRunning]);

  const restart = useCallback((next: number) => {
    setSeconds(next);
    setRun({ from: next, startedAt: steadyNow() });
  }, []);

  return { seconds, restart };
}
