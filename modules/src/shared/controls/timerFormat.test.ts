/*
 * Checks both formats against the same seconds: none, under an hour, exactly one, and more than a
 * day.
 */
import { timerFormat, timerFormatWithHours } from './timerFormat';

test.each([
  [0, '00:00', '00:00'],
  [65, '01:05', '01:05'],
  [3599, '59:59', '59:59'],
  [3600, '60:00', '01:00:00'],
  [90_061, '1501:01', '25:01:01'],
])('%i seconds read as a wait', (seconds, short, long) => {
  expect([timerFormat(seconds), timerFormatWithHours(seconds)]).toEqual([short, long]);
});
