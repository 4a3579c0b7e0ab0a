import { useTranslation } from 'packages/i18n';
import { getMonthName } from 'packages/utils/dates';
import type { DCASchedule } from '../records';

/** From Sunday on, as a schedule counts them. */
export const dayNames = {
  en: ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'],
  id: ['Minggu', 'Senin', 'Selasa', 'Rabu', 'Kamis', 'Jumat', 'Sabtu'],
};

const useLanguage = () => useTranslation().i18n.language;

export const useDayNames = (): string[] => dayNames[useLanguage()];

export const hourText = (hour: number) => `${hour}:00`;

/** What English puts behind a day of the month, 1st, 2nd, 3rd, 11th, and Indonesian doesn't. */
function useOrdinalSuffix(): (date: number) => string {
  const language = useLanguage();
  const isTeen = (date: number) => date > 10 && date < 14;
  return (date) => (language === 'id' ? '' : (!isTeen(date) && ['th', 'st', 'nd', 'rd'][date % 10]) || 'th');
}

/** How often a plan buys, and from when or at what time: "Every Wednesday" and "at 9:00". */
export function useScheduleText({ plan, hour, interval, day, date }: DCASchedule) {
  const { t } = useTranslation();
  const days = useDayNames();
  const suffixOf = useOrdinalSuffix();
  const time = hourText(hour);
  const rhythm = {
    hourly: () => t('dca.schedules.hourly.every_hours', { value: interval, count: interval }),
    daily: () => t('dca.schedules.daily.every_day'),
    weekly: () => t('dca.schedules.weekly.every_day', { day: days[day] }),
    monthly: () => t('dca.schedules.monthly.every_date', { date, suffix: suffixOf(date) }),
  }[plan];
  return {
    rhythm: rhythm?.() ?? '',
    time: t(plan === 'hourly' ? 'dca.schedules.hourly.upcoming' : 'dca.schedules.time', { time }),
  };
}

/** The kind of a schedule and the whole of it, as the form of a plan and its confirmation name them. */
export function useDCAScheduleLabel({ plan, hour, interval, day, date }: DCASchedule) {
  const { t } = useTranslation();
  const days = useDayNames();
  const suffixOf = useOrdinalSuffix();
  const time = hourText(hour);
  const labels = {
    hourly: () => [
      t('dca.landing.schedule.hourly.pill', { value: String(interval), count: interval }),
      t('dca.input.start_from.date.label', { timestamp: time }),
    ],
    daily: () => [t('dca.input.schedule.daily.pill'), t('dca.input.schedule.daily.label', { time })],
    weekly: () => [t('dca.input.schedule.weekly.pill'), t('dca.input.schedule.weekly.label', { day: days[day], time })],
    monthly: () => [
      t('dca.input.schedule.monthly.pill'),
      t('dca.input.schedule.monthly.label', { date, suffix: suffixOf(date), time }),
    ],
  }[plan];
  const [scheduleLabel = '', scheduleSubLabel = ''] = labels?.() ?? [];
  return { scheduleLabel, scheduleSubLabel };
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The end of a plan in the parts that texts are made of, by the device's clock; nothing for a plan without one. */
export function useEndDateText(end_date: string | undefined) {
  const language = useLanguage();
  const end = new Date(end_date ?? Number.NaN);
  if (Number.isNaN(end.getTime())) return undefined;
  const day = twoDigits(end.getDate());
  const year = String(end.getFullYear());
  const month = `${getMonthName(end.getMonth(), language)} ${year}`;
  const longMonth = getMonthName(end.getMonth(), language, true)!;
  return {
    /** "05 Mar 2026" */
    date: `${day} ${month}`,
    /** "Mar 2026" */
    month,
    /** "05 March 2026" */
    longDate: `${day} ${longMonth} ${year}`,
    longMonth,
    year,
    /** "14:30" */
    time: `${twoDigits(end.getHours())}:${twoDigits(end.getMinutes())}`,
  };
}
