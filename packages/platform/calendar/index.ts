import {
  AlarmMethod,
  CalendarAccessLevel,
  createCalendar as createInKit,
  EntityTypes,
  ExpoCalendar,
  type Frequency,
  getCalendars as getFromKit,
  requestCalendarPermissions,
} from 'expo-calendar';
import { getCalendars as getCalendarSettings } from 'expo-localization';
import { Linking, Platform } from 'react-native';
import type { CalendarEvent, CalendarPermission, DeviceCalendar, NewCalendar } from './types';

/** Whether reminders can be written into a calendar of the device. */
export const hasCalendar: boolean = true;

export const deviceTimeZone = (): string => getCalendarSettings()[0]?.timeZone ?? 'Asia/Jakarta';

/** Asks the customer, unless the answer is known. */
export async function requestCalendarPermission(): Promise<CalendarPermission> {
  const { granted, canAskAgain } = await requestCalendarPermissions();
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

export const getCalendars = async (): Promise<DeviceCalendar[]> =>
  (await getFromKit(EntityTypes.EVENT)).map(({ id, source, allowsModifications }) => ({
    id,
    accountName: source?.name,
    canTakeEvents: allowsModifications,
  }));

/** Gives the new calendar's id. iOS puts it into the account of its own default calendar, whatever is asked for. */
export async function createCalendar({ title, color, accountName }: NewCalendar): Promise<string> {
  const calendar = await createInKit({
    title,
    name: title,
    color,
    entityType: EntityTypes.EVENT,
    accessLevel: CalendarAccessLevel.OWNER,
    ownerAccount: 'personal',
    allowsModifications: true,
    isSynced: true,
    isVisible: true,
    source: { name: accountName, type: 'local', isLocalAccount: true },
  });
  return calendar.id;
}

/** Gives the new event's id. */
export async function createEvent(calendarId: string, event: CalendarEvent): Promise<string> {
  const calendar = await ExpoCalendar.get(calendarId);
  const created = await calendar.createEvent({
    ...event,
    recurrenceRule: { frequency: event.recurrenceRule.frequency as Frequency },
    alarms: event.alarms.map((alarm) => ({ ...alarm, method: AlarmMethod.ALERT })),
  });
  return created.id;
}

/** iOS counts the seconds from 2001 on. */
const IOS_EPOCH = Date.UTC(2001, 0, 1);

/** Opens the calendar app at that moment, where there is one. */
export async function openCalendarAt(moment: Date): Promise<void> {
  const address =
    Platform.OS === 'ios'
      ? `calshow:${Math.floor((Number(moment) - IOS_EPOCH) / 1000)}`
      : `content://com.android.calendar/time/${Math.floor(Number(moment) / 1000) * 1000}`;
  await Linking.openURL(address).catch(() => {});
}
