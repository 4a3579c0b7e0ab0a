import type * as onPhones from './index';

/** A page can't write into any calendar: who would offer it asks here first. */
export const hasCalendar: boolean = false;
export const deviceTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;
export const requestCalendarPermission: typeof onPhones.requestCalendarPermission = async () => 'blocked';
export const getCalendars: typeof onPhones.getCalendars = async () => [];
export const openCalendarAt: typeof onPhones.openCalendarAt = async () => {};

const refuse = async () => {
  throw new Error('A browser has no calendar');
};
export const createCalendar: typeof onPhones.createCalendar = refuse;
export const createEvent: typeof onPhones.createEvent = refuse;
