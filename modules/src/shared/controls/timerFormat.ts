const MINUTE = 60;
const HOUR = 3600;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "02:05": a wait, in whole seconds. An hour reads 60:00. */
export const timerFormat = (seconds: number): string =>
  `${twoDigits(Math.floor(seconds / MINUTE))}:${twoDigits(seconds % MINUTE)}`;

/** The same with hours in front, as soon as there are any. */
export const timerFormatWithHours = (seconds: number): string =>
  seconds < HOUR ? timerFormat(seconds) : `${twoDigits(Math.floor(seconds / HOUR))}:${timerFormat(seconds % HOUR)}`;
