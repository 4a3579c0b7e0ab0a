import type { LockedEarnPosition } from '../api';

const DAY_HOURS = 24;

type Time = Pick<LockedEarnPosition, 'period' | 'remaining_hours'>;

/** How much of its time a lock has behind it, from 0 to 1. */
export const elapsedPart = ({ period, remaining_hours }: Time) =>
  Math.min(1, Math.max(0, 1 - remaining_hours / (DAY_HOURS * period)));

/** Full days that have passed; the last one has not, as long as the lock is there. */
export const elapsedDays = ({ period, remaining_hours }: Time) =>
  Math.max(0, Math.floor((period * DAY_HOURS - Math.max(remaining_hours, 1)) / DAY_HOURS));

/** The text that says how long a lock still lasts, with its value. */
export function countdown(
  dueDate: string | undefined,
  remainingHours = 0,
  now = Date.now(),
): [string, { value: number }] {
  const days = Math.trunc((Date.parse(dueDate ?? '') - now) / (DAY_HOURS * 3_600_000));
  if (days >= 1) return ['history.days_countdown.label', { value: days }];
  if (remainingHours > 0) return ['earn.countdown.less_1day', { value: remainingHours }];
  return ['earn.countdown.less_1hour', { value: 1 }];
}
