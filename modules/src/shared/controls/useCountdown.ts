import { useCallback, useEffect, useState } from 'react';

/**
 * Whole seconds until something is allowed again. The clock decides, not the ticks: while the customer reads the message
 * in another app, none arrive.
 */
export function useCountdown(from: number) {
  const [run, setRun] = useState(() => ({ from, startedAt: Date.now() }));
  const [seconds, setSeconds] = useState(from);
  const isRunning = seconds > 0;

  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => {
      const passed = Math.round((Date.now() - run.startedAt) / 1000);
      // A clock that is set back must not make anybody wait longer.
      setSeconds((last) => Math.max(0, Math.min(last, run.from - passed)));
    }, 1000);
    return () => clearInterval(timer);
  }, [run, isRunning]);

  const restart = useCallback((next: number) => {
    setSeconds(next);
    setRun({ from: next, startedAt: Date.now() });
  }, []);

  return { seconds, restart };
}
