/*
 * Checks the date of the first reminder, the contents of the calendar event and the choice of the
 * app's own calendar. The functions under test take the current time and the calendars as
 * arguments, so neither a clock nor a device is needed.
 */
import dayjs from 'dayjs';
import { firstReminder, reminderEvent } from './reminder';
import { findOwn } from './reminderCalendar';

// A Wednesday.
const now = dayjs('2026-12-23T08:15:00');

// Day 4 is this very Wednesday and moves on a week, although 09:00 is still ahead at 08:15: today
// never counts. Day 3, the Tuesday just gone, lands on the 29th.
test.each([
  ['week', 4, '2026-12-30'],
  ['week', 5, '2026-12-24'],
  ['week', 3, '2026-12-29'],
  ['week', 1, '2026-12-27'],
  ['month', 23, '2027-01-23'],
  ['month', 24, '2026-12-24'],
  ['month', 1, '2027-01-01'],
] as const)('by the %s on day %i, the first reminder comes on %s', (interval, day, date) => {
  // Matches only a part of the text, as format() also adds the offset of the machine's time zone.
  expect(firstReminder({ interval, day }, now).format()).toMatch(`${date}T09:00:00`);
});

test('a reminder for the 31st waits for a month that has one', () => {
  const first = firstReminder({ interval: 'month', day: 31 }, dayjs('2027-02-10'));
  expect(first.format('YYYY-MM-DD')).toBe('2027-03-31');
});

test('the event names coin and amount, and comes back with an alert', () => {
  const input = { amount: '1500000', currencyGroup: 'BTC', currencySymbol: 'BTC', day: 2, interval: 'week' } as const;
  const { startDate, endDate, ...event } = reminderEvent(input, 'Asia/Jakarta', now);
  expect(event).toEqual({
    title: 'Buy BTC for Rp 1.500.000',
    notes: 'Open Dovra to buy.',
    timeZone: 'Asia/Jakarta',
    endTimeZone: 'Asia/Jakarta',
    recurrenceRule: { frequency: 'weekly' },
    alarms: [{ relativeOffset: -5 }],
  });
  expect(Number(endDate) - Number(startDate)).toBe(30 * 60_000);
});

test("the app's calendar is known by its id, or by its account, and never by a title", () => {
  const calendar = (id: string, accountName: string, canTakeEvents = true) => ({ id, accountName, canTakeEvents });
  const own = calendar('1', 'Dovra Crypto');
  const onIphone = calendar('2', 'iCloud');
  const locked = calendar('3', 'Dovra Crypto', false);
  // A known id wins over the account name; the locked calendar is left out despite its matching
  // account.
  expect(findOwn([locked, own, onIphone], '2')).toBe(onIphone);
  expect(findOwn([locked, own, onIphone], 'gone')).toBe(own);
  expect(findOwn([locked, onIphone], undefined)).toBeUndefined();
});
