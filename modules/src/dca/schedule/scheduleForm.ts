import { number, type ObjectSchema, object, string } from 'yup';
import { K_DCA_AVAILABLE_INTERVAL_HOUR_OPTIONS } from '../constants';
import type { DCAPlanKind, DCASchedule } from '../records';
import { endWithPurchase } from './end/endDates';
import { K_DCA_WEEKLY_SCHEDULE_OPTION, type Weekday } from './pickers/weekdays';

export type EndDates = { [Kind in DCAPlanKind]?: string };

/** A schedule as its pickers take it. What another kind of plan needs stays as it was chosen. */
export type ScheduleValues = {
  plan: DCAPlanKind;
  hour: number;
  /** The place in the list of those that are offered. */
  interval: number;
  day: Weekday;
  date: number;
  /** Each kind of plan has its own. */
  endDateState: EndDates;
};

/** "end_of_month" is no kind of its own here. */
export const offeredKinds = (plans: string[] = []) => plans.filter((plan) => plan !== 'end_of_month') as DCAPlanKind[];

export const toValues = (schedule: DCASchedule, plan: DCAPlanKind, endDateState: EndDates = {}): ScheduleValues => ({
  plan,
  hour: schedule.hour,
  interval: Math.max(0, K_DCA_AVAILABLE_INTERVAL_HOUR_OPTIONS.indexOf(schedule.interval)),
  day: K_DCA_WEEKLY_SCHEDULE_OPTION[schedule.day] ?? K_DCA_WEEKLY_SCHEDULE_OPTION[0]!,
  date: schedule.date,
  endDateState,
});

/** The schedule of the chosen kind alone. */
export function toSchedule({ plan, hour, interval, day, date, endDateState }: ScheduleValues): DCASchedule {
  const schedule: DCASchedule = {
    plan,
    hour,
    interval: plan === 'hourly' ? K_DCA_AVAILABLE_INTERVAL_HOUR_OPTIONS[interval]! : 0,
    day: plan === 'weekly' ? day.value : 0,
    date: plan === 'monthly' ? date : 0,
  };
  const endDate = endDateState[plan];
  return endDate ? { ...schedule, end_date: endWithPurchase(endDate, schedule) } : schedule;
}

const endDates = object({ hourly: string(), daily: string(), weekly: string(), monthly: string() });
const common = { hour: number().required(), endDateState: endDates };
const schemas = {
  hourly: object({ ...common, interval: number() }),
  daily: object(common),
  weekly: object({
    ...common,
    day: object({ titles: object({ en: string(), id: string() }), value: number().required().min(0).max(6) }),
  }),
  monthly: object({ ...common, date: number().required().min(1).max(31) }),
};

/** What has to be chosen for a kind of plan. */
export const createDynamicSchema = (plan: DCAPlanKind) => schemas[plan] as unknown as ObjectSchema<ScheduleValues>;
