import type { DCASchedule } from '../records';

/** A plan stays after its last purchase. It can only go on with another end. */
export const hasEnded = ({ end_date }: DCASchedule, now = Date.now()) => Date.parse(end_date ?? '') <= now;
