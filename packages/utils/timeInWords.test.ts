/*
 * Checks both wordings of a time span in English and Indonesian, at the edges where one unit gives
 * way to the next.
 */
import { distanceInWords, timeLeftInWords } from './timeInWords';

const MINUTE = 60_000;
const DAY = 1440 * MINUTE;

// Units are cut, not rounded: a day less 1 ms is still 23 hours, and 45 days are one month of 30.
test.each([
  [30_000, 'less than a minute', 'kurang dari semenit'],
  [MINUTE, '1 minute', '1 menit'],
  [5.9 * MINUTE, '5 minutes', '5 menit'],
  [DAY - 1, '23 hours', '23 jam'],
  [45 * DAY, '1 month', '1 bulan'],
  [800 * DAY, '2 years', '2 tahun'],
])('a distance of %d ms', (distance, en, id) => {
  const now = Date.now();
  // The moments change places between the languages, since a distance has no direction.
  expect([distanceInWords(now, now - distance, 'en'), distanceInWords(now - distance, now, 'id')]).toEqual([en, id]);
});

test.each([
  [33 * DAY + 4.5 * 60 * MINUTE, '33 days 4 hours', '33 hari 4 jam'],
  [2 * DAY, '2 days', '2 hari'],
  [5 * 60 * MINUTE, '5 hours', '5 jam'],
  [12 * MINUTE, '12 minutes', '12 menit'],
  [1000, '1 second', '1 detik'],
])('%d ms are left', (left, en, id) => {
  expect([timeLeftInWords(left, 'en'), timeLeftInWords(left, 'id')]).toEqual([en, id]);
});
