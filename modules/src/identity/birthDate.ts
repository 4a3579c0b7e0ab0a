/**
 * Reads "31-12-1990". The moment is noon, so that the day stays the same wherever in Indonesia it is looked at; what is
 * no date is none, and never today.
 */
export function readBirthDate(dayMonthYear = ''): Date | undefined {
  const [day = 0, month = 0, year = 0] = dayMonthYear.split('-').map(Number);
  const noon = new Date(Date.UTC(year, month - 1, day, 12));
  return year > 0 && noon.getUTCDate() === day && noon.getUTCMonth() === month - 1 ? noon : undefined;
}

/** Noon of the same day in UTC, whatever the device's time zone: so the older requests send a day. */
export const noonOf = (day: Date): Date => new Date(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate(), 12));

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** The day as identity papers have it, and the exchange. */
export const writeBirthDate = (date: Date): string =>
  [twoDigits(date.getDate()), twoDigits(date.getMonth() + 1), date.getFullYear()].join('-');
