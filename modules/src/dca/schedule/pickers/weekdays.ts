import { dayNames } from '../scheduleText';

/** The days of a week, each with the number that a schedule has for it. */
export const K_DCA_WEEKLY_SCHEDULE_OPTION = dayNames.en.map((name, value) => ({
  titles: { en: name, id: dayNames.id[value]! },
  value,
}));

export type Weekday = (typeof K_DCA_WEEKLY_SCHEDULE_OPTION)[number];
