/**
 * A birthday is a day, wherever in the world it is looked at: within the app it is a text, "31-12-1990". As a moment it
 * would be another day in another time zone.
 */
export type BirthDate = string;

const twoDigits = (number: number) => String(number).padStart(2, '0');
const write = (day: number, month: number, year: number): BirthDate =>
  [twoDigits(day), twoDigits(month), year].join('-');

/** Moments of the exchange are meant on Jakarta's clock, and so is the midnight that older versions of the app have kept. */
const JAKARTA_MS = 7 * 3_600_000;

/**
 * Reads a day as the exchange has it, "31-12-1990" or "1990-12-31", and a moment as text or number. What is no date is none,
 * and never today.
 */
export function readBirthDate(wire: string | number | null | undefined): BirthDate | undefined {
  const [, day, month, year] = /^(\d{1,2})-(\d{1,2})-(\d{4})$/.exec(String(wire)) ?? [];
  const [, isoYear, isoMonth, isoDay] = /^(\d{4})-(\d{2})-(\d{2})$/.exec(String(wire)) ?? [];
  if (day) return real(Number(day), Number(month), Number(year));
  if (isoYear) return real(Number(isoDay), Number(isoMonth), Number(isoYear));
  // Milliseconds may come as a text.
  const when = /^-?\d{9,}$/.test(String(wire)) ? Number(wire) : wire;
  const moment = new Date(when || Number.NaN).getTime() + JAKARTA_MS;
  if (Number.isNaN(moment)) return undefined;
  const there = new Date(moment);
  return write(there.getUTCDate(), there.getUTCMonth() + 1, there.getUTCFullYear());
}

/** No 31st of February. */
function real(day: number, month: number, year: number): BirthDate | undefined {
  const date = new Date(Date.UTC(year, month - 1, day));
  return date.getUTCDate() === day && date.getUTCMonth() === month - 1 ? write(day, month, year) : undefined;
}

/** For what shows a day by the device's own clock, such as the wheels that it is chosen on. */
export function toDate(birthDate: BirthDate): Date {
  const [day = 0, month = 0, year = 0] = birthDate.split('-').map(Number);
  return new Date(year, month - 1, day, 12);
}

export const fromDate = (date: Date): BirthDate => write(date.getDate(), date.getMonth() + 1, date.getFullYear());

/** Noon of that day in UTC, which is the same day in all of Indonesia: so the older requests send it. */
export function noonOf(birthDate: BirthDate): Date {
  const [day = 0, month = 0, year = 0] = birthDate.split('-').map(Number);
  return new Date(Date.UTC(year, month - 1, day, 12));
}
