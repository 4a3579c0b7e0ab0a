import type { DCASchedule } from '../records';

/** The exchange's way to say that a time was never set, in whatever offset. */
const isNever = (time: string) => time.startsWith('0001-01-01');

/**
 * The one place that knows the exchange's own ways with a schedule: midnight of an hourly plan is 24 there, and a plan
 * without an end may have one in the year 1.
 */
export const readSchedule = ({ end_date, ...schedule }: DCASchedule): DCASchedule => ({
  ...schedule,
  hour: schedule.hour % 24,
  ...(end_date && !isNever(end_date) && { end_date }),
});

export const toWireSchedule = (schedule: DCASchedule): DCASchedule =>
  schedule.plan === 'hourly' && schedule.hour === 0 ? { ...schedule, hour: 24 } : schedule;
