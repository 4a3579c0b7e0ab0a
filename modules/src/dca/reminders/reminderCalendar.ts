import { createCalendar, getCalendars } from 'packages/platform/calendar';
import type { DeviceCalendar } from 'packages/platform/calendar/types';
import { defaultKVStore } from 'packages/storage';

/** The id of the calendar that reminders go to. Kept for the device, as that calendar is. */
const K_REMINDER_CALENDAR = 'dca_reminder_calendar';

const calendar = { title: 'Reminders', color: '#0a50e2', accountName: 'Dovra Crypto' };

/**
 * The calendar that this app has made before. It is known by its id; after the app was installed anew by its account, which
 * Android keeps and iOS does not. Its title says nothing: the customer may have a calendar of that name.
 */
export const findOwn = (calendars: DeviceCalendar[], id: string | undefined): DeviceCalendar | undefined => {
  const open = calendars.filter(({ canTakeEvents }) => canTakeEvents);
  return open.find((one) => one.id === id) ?? open.find((one) => one.accountName === calendar.accountName);
};

/** The id of the calendar that takes reminders; the first one makes it. */
export async function reminderCalendar(): Promise<string> {
  const own = findOwn(await getCalendars(), defaultKVStore.getString(K_REMINDER_CALENDAR));
  const id = own?.id ?? (await createCalendar(calendar));
  defaultKVStore.set(K_REMINDER_CALENDAR, id);
  return id;
}
