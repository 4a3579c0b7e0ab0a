import dayjs from 'dayjs';
import { getMonthName } from './dates';

/** The parts of a date in local time, for texts that arrange them in their own way. */
export const getFormattedDate = (date: Date, language: 'en' | 'id' = 'id') => ({
  date: date.getDate(),
  month: getMonthName(date.getMonth(), language),
  time: dayjs(date).format('HH:mm'),
  year: date.getFullYear(),
});
