import type { Dayjs } from 'dayjs';
import i18n from 'packages/i18n';
import type { CalendarEvent } from 'packages/platform/calendar/types';
import { formatNumber } from 'packages/utils/formatAmount';

export type DCAReminderInput = {
  /** Whole rupiah, digits only. */
  amount: string;
  currencyGroup: string;
  currencySymbol: string;
  /** From 1, which is Sunday, to 7 in a week; the day of the month otherwise. */
  day: number;
  interval: 'week' | 'month';
};

const STARTS_AT = 9;
const LASTS_MINUTES = 30;
const ALERT_MINUTES = -5;

/** The next such day after today, in the morning. A month without it is passed over, as calendars do. */
export function firstReminder({ day, interval }: Pick<DCAReminderInput, 'day' | 'interval'>, now: Dayjs): Dayjs {
  const morning = now.startOf('day').hour(STARTS_AT);
  if (interval === 'week') {
    const inThisWeek = morning.day(day - 1);
    return inThisWeek.isAfter(now, 'day') ? inThisWeek : inThisWeek.add(1, 'week');
  }
  let month = morning.date(1);
  while (day > month.daysInMonth() || !month.date(day).isAfter(now, 'day')) month = month.add(1, 'month');
  return month.date(day);
}

export function reminderEvent(input: DCAReminderInput, timeZone: string, now: Dayjs): CalendarEvent {
  const start = firstReminder(input, now);
  return {
    title: i18n.t('dca.notification', {
      nominal: `Rp ${formatNumber(input.amount, 0)}`,
      token_symbol: input.currencySymbol,
    }),
    notes: i18n.t('dca.notification.description'),
    startDate: start.toDate(),
    endDate: start.add(LASTS_MINUTES, 'minute').toDate(),
    timeZone,
    endTimeZone: timeZone,
    recurrenceRule: { frequency: input.interval === 'week' ? 'weekly' : 'monthly' },
    alarms: [{ relativeOffset: ALERT_MINUTES }],
  };
}
