import { useIsCovered } from 'packages/network/query/useIsCovered';
import { useCallback, useSyncExternalStore } from 'react';

/** A second that has begun still counts, and what has passed is below zero at once. */
const secondsUntil = (moment: string): number => {
  const seconds = (Date.parse(moment) - Date.now()) / 1000;
  return seconds < 0 ? Math.floor(seconds) : Math.ceil(seconds);
};

/**
 * Something about the seconds until a moment. The clock is read, and no ticks are counted, so that a phone that slept is
 * right when it wakes. Its caller is drawn again when the answer changes; it rests when the moment has come, and while
 * another screen lies above.
 */
function useClock<Value>(moment: string, read: (seconds: number) => Value, isActive = true): Value {
  const isCovered = useIsCovered(isActive);
  const isRunning = isActive && !isCovered && secondsUntil(moment) >= 0;
  const subscribe = useCallback(
    (look: () => void) => {
      const timer = isRunning ? setInterval(look, 1000) : undefined;
      return () => clearInterval(timer);
    },
    [isRunning],
  );
  return useSyncExternalStore(subscribe, () => read(secondsUntil(moment)));
}

export const useHasPassed = (moment: string): boolean => useClock(moment, (seconds) => seconds < 0);

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** How long is left until a moment, second by second. */
export function useCountdown(targetDate: string, active = true) {
  const seconds = useClock(targetDate, (left) => left, active);
  const left = Math.max(0, seconds);
  return {
    seconds,
    formattedHours: twoDigits(Math.floor(left / 3600)),
    formattedMinutes: twoDigits(Math.floor(left / 60) % 60),
    formattedSeconds: twoDigits(left % 60),
  };
}
