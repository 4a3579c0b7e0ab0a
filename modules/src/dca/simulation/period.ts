import dayjs, { type Dayjs } from 'dayjs';

/** Whole seconds, as the exchange counts them. */
export const getEpochFromDate = (date: Date | Dayjs): number => Math.floor(date.valueOf() / 1000);

/** The day so many months ago. */
export const monthsAgo = (months: number): Dayjs => dayjs().startOf('day').subtract(months, 'month');

/** The last years until the start of today. Half a year counts as well, so it goes back by months. */
export const lastYears = (years: number) => ({
  startTimestamp: getEpochFromDate(monthsAgo(Math.round(years * 12))),
  endTimestamp: getEpochFromDate(monthsAgo(0)),
});
