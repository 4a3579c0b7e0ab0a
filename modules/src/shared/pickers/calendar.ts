import dayjs, { type Dayjs } from 'dayjs';

/** The days of a month in weeks, from Monday on or from another weekday; what belongs to other months is left out. */
export function weeksOf(month: Dayjs, firstWeekday = 1): (Dayjs | undefined)[][] {
  const first = month.startOf('month');
  const before = (first.day() - firstWeekday + 7) % 7;
  const weeks = Math.ceil((before + month.daysInMonth()) / 7);
  const dayAt = (place: number) =>
    place >= before && place < before + month.daysInMonth() ? first.add(place - before, 'day') : undefined;
  return Array.from({ length: weeks }, (_, week) => Array.from({ length: 7 }, (_, day) => dayAt(week * 7 + day)));
}

/** Whether a day lies between two others, which count in; one that isn't given is no bound. */
export const isWithin = (day: Dayjs, { min, max }: { min?: Date; max?: Date }) =>
  !(min && day.isBefore(dayjs(min), 'day')) && !(max && day.isAfter(dayjs(max), 'day'));
