import type { DCAPlanKind, DCASchedule } from './records';

/** Hours between two purchases of an hourly plan. */
export const K_DCA_AVAILABLE_INTERVAL_HOUR_OPTIONS = [1, 2, 3, 4, 6, 8, 12];

/** The exchange's reason when a customer has as many plans as they may. */
export const K_ERROR_CODE_DCA_MAX_PLAN_LIMIT = '2300-0006';

/** What a new plan starts with. */
export const K_INITIAL_SCHEDULE: DCASchedule = { plan: 'daily', hour: 10, interval: 0, day: 0, date: 25 };

export const K_SCHEDULE_PILL_LABEL: Record<DCAPlanKind, string> = {
  hourly: 'dca.input.schedule.hourly.pill',
  daily: 'dca.input.schedule.daily.pill',
  weekly: 'dca.input.schedule.weekly.pill',
  monthly: 'dca.input.schedule.monthly.pill',
};
