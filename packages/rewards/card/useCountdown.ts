import { useClock } from 'packages/network/query/useClock';

/** A second that has begun still counts, and what has passed is below zero at once. */
const wholeSeconds = (msLeft: number): number => (msLeft < 0 ? Math.floor : Math.ceil)(msLeft / 1000);

export const useHasPassed = (moment: string): boolean => useClock(Date.parse(moment), (msLeft) => msLeft < 0);

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** How long is left until a moment, second by second. */
export function useCountdown(targetDate: string, active = true) {
  const seconds = useClock(Date.parse(targetDate), wholeSeconds, active);
  const left = Math.max(0, seconds);
  return {
    seconds,
    formattedHours: twoDigits(Math.floor(left / 3600)),
    formattedMinutes: twoDigits(Math.floor(left / 60) % 60),
    formattedSeconds: twoDigits(left % 60),
  };
}
