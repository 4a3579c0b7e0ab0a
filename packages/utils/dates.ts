const months = {
  en: {
    short: ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'],
    long: [
      'January',
      'February',
      'March',
      'April',
      'May',
      'June',
      'July',
      'August',
      'September',
      'October',
      'November',
      'December',
    ],
  },
  id: {
    short: ['Jan', 'Feb', 'Mar', 'Apr', 'Mei', 'Jun', 'Jul', 'Ags', 'Sep', 'Okt', 'Nov', 'Des'],
    long: [
      'Januari',
      'Februari',
      'Maret',
      'April',
      'Mei',
      'Juni',
      'Juli',
      'Agustus',
      'September',
      'Oktober',
      'November',
      'Desember',
    ],
  },
};

const weekdays = {
  en: ['Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa', 'Su'],
  id: ['Sn', 'Sl', 'Rb', 'Km', 'Jm', 'Sb', 'Mg'],
};

/** From Monday on, as short as a calendar needs them. */
export const getWeekdayNames = (language: 'en' | 'id' = 'id') => weekdays[language];

/** `index` 0 is January. */
export const getMonthName = (index = 0, language: 'en' | 'id' = 'id', isLong = false) =>
  months[language][isLong ? 'long' : 'short'][index];

/** The server's whole seconds as the milliseconds that the app counts in; now, when they are no number. */
export function getDateFromEpoch(seconds: number): number {
  const time = Math.trunc(seconds) * 1000;
  return Number.isFinite(time) ? time : Date.now();
}
