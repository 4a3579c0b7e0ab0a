/**
 * Turns a span of time into words, in English or Indonesian. Both functions reduce it to whole
 * counts of the units in `SECONDS` and leave singular, plural and language to `amount`. A distance
 * names one unit and ignores direction; time left may join days with hours, and goes down to
 * seconds.
 */
const words = {
  en: {
    second: ['second', 'seconds'],
    minute: ['minute', 'minutes'],
    hour: ['hour', 'hours'],
    day: ['day', 'days'],
    month: ['month', 'months'],
    year: ['year', 'years'],
    moment: 'less than a minute',
  },
  id: {
    second: ['detik', 'detik'],
    minute: ['menit', 'menit'],
    hour: ['jam', 'jam'],
    day: ['hari', 'hari'],
    month: ['bulan', 'bulan'],
    year: ['tahun', 'tahun'],
    moment: 'kurang dari semenit',
  },
};
/**
 * Months and years have fixed lengths here, so 364 days read "12 months" and 365 read "1 year".
 */
const SECONDS = { year: 365 * 86_400, month: 30 * 86_400, day: 86_400, hour: 3600, minute: 60, second: 1 };

type TimeUnit = keyof typeof SECONDS;

const wordsOf = (language: string) => (language === 'id' ? words.id : words.en);

const amount = (count: number, unit: TimeUnit, language: string) =>
  `${count} ${wordsOf(language)[unit][count === 1 ? 0 : 1]}`;

/** How far two moments are apart, in the largest unit that fits: "5 minutes", "5 menit". */
export function distanceInWords(one: number | Date, other: number | Date, language: string): string {
  const seconds = Math.abs(Number(one) - Number(other)) / 1000;
  const units: TimeUnit[] = ['year', 'month', 'day', 'hour', 'minute'];
  // The order of `units` matters, as the first that fits wins. Below 60 seconds none does.
  const unit = units.find((unit) => seconds >= SECONDS[unit]);
  return unit ? amount(Math.floor(seconds / SECONDS[unit]), unit, language) : wordsOf(language).moment;
}

/** How long is left, as exactly as somebody who waits wants to know: "33 days 4 hours", "5 hours", "12 minutes". */
export function timeLeftInWords(milliseconds: number, language: string): string {
  // A moment already past counts as 0 and reads "0 seconds".
  const seconds = Math.max(0, Math.floor(milliseconds / 1000));
  const days = Math.floor(seconds / SECONDS.day);
  const hours = Math.floor((seconds % SECONDS.day) / SECONDS.hour);
  if (days) return [amount(days, 'day', language), ...(hours ? [amount(hours, 'hour', language)] : [])].join(' ');
  if (hours) return amount(hours, 'hour', language);
  // No remainder is needed: with days and hours both 0, this is below 60.
  const minutes = Math.floor(seconds / SECONDS.minute);
  return minutes ? amount(minutes, 'minute', language) : amount(seconds, 'second', language);
}
