export type CalendarPermission =
  | 'granted'
  /** Not given, or taken back; the system will ask again. */
  | 'denied'
  /** Only the system's settings can change it. */
  | 'blocked';

export type DeviceCalendar = {
  id: string;
  /** The account that it belongs to. */
  accountName?: string;
  canTakeEvents: boolean;
};

export type NewCalendar = { title: string; color: string; accountName: string };

export type CalendarEvent = {
  title: string;
  notes: string;
  startDate: Date;
  endDate: Date;
  /** Names of time zones, as "Asia/Jakarta". */
  timeZone: string;
  endTimeZone: string;
  /** Goes on for ever, on the weekday or the day of the month on which it starts. */
  recurrenceRule: { frequency: 'weekly' | 'monthly' };
  /** Minutes from the start, less than 0 for before. */
  alarms: { relativeOffset: number }[];
};
