/*
 * Creates the calendar event behind a reminder and logs it once that has worked. The order
 * matters: permission first, then the calendar that takes reminders, then the event in it. Without
 * permission nothing is looked up or written.
 */
import { useMutation } from '@tanstack/react-query';
import dayjs from 'dayjs';
import { createEvent, deviceTimeZone, requestCalendarPermission } from 'packages/platform/calendar';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_DCA_CREATE_REMINDER } from 'packages/tracking/events';
import { type DCAReminderInput, reminderEvent } from './reminder';
import { reminderCalendar } from './reminderCalendar';

/** The customer doesn't lend their calendar. */
export class CalendarRefused extends Error {}

async function createReminder(input: DCAReminderInput) {
  if ((await requestCalendarPermission()) !== 'granted') throw new CalendarRefused();
  // The current time is read at this point, so the first day is counted from the moment of
  // submitting.
  const event = reminderEvent(input, deviceTimeZone(), dayjs());
  const eventId = await createEvent(await reminderCalendar(), event);
  return { currencyGroup: input.currencyGroup, event, eventId };
}

/** Puts a reminder that comes back every week or month into the device's calendar. */
export function useMutateCreateDCAReminder() {
  const { logEvent } = useTracking();
  return useMutation({
    mutationFn: createReminder,
    // Adds the currencyGroup, which the event itself has no field for.
    onSuccess: ({ currencyGroup, event }) =>
      logEvent(K_TRACKING_DOVRA_DCA_CREATE_REMINDER, { ...event, currencyGroup }),
  });
}
