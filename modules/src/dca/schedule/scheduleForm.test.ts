/*
 * Checks that a schedule survives the way into the form and back, through toValues and toSchedule,
 * and that an end date lands on a purchase. End dates are read and written by the device's clock,
 * so the tests that depend on it call travelTo before they touch a date. The rest covers the
 * offered kinds, the monthly schema and the first day on which a plan can end.
 */
import dayjs from 'dayjs';
import type { DCASchedule } from '../records';
import { firstEndDay, writeEndDate } from './end/endDates';
import { createDynamicSchema, type EndDates, offeredKinds, toSchedule, toValues } from './scheduleForm';

/**
 * A declaration alone produces no code, so the test environment has to provide this as a global.
 */
declare const travelTo: (zone: string) => void;

const base = { hour: 10, interval: 0, day: 0, date: 0 };
/**
 * Into the form and back. By default the schedule's end is filed under its own kind; another plan
 * stands for a customer who switches kinds in the form.
 */
const saved = (schedule: DCASchedule, ends: EndDates = { [schedule.plan]: schedule.end_date }, plan = schedule.plan) =>
  toSchedule(toValues(schedule, plan, ends));

describe.each([
  ['Asia/Jakarta', '+07:00', '+07:00'],
  ['UTC', 'Z', 'Z'],
  ['Asia/Kathmandu', '+05:45', '+05:45'],
  // Behind UTC, and with another offset in summer.
  ['America/New_York', '-05:00', '-04:00'],
])('in %s', (zone, winter, summer) => {
  beforeEach(() => travelTo(zone));

  test.each<[DCASchedule]>([
    [{ ...base, plan: 'hourly', hour: 0, interval: 6, end_date: `2027-02-14T18:00:00${winter}` }],
    [{ ...base, plan: 'daily', hour: 0, end_date: `2027-07-01T00:00:00${summer}` }],
    [{ ...base, plan: 'daily', hour: 23, end_date: `2027-02-28T23:00:00${winter}` }],
    [{ ...base, plan: 'weekly', day: 3, end_date: `2027-07-07T10:00:00${summer}` }],
    [{ ...base, plan: 'monthly', date: 28, end_date: `2027-02-28T23:59:59${winter}` }],
    [{ ...base, plan: 'monthly', date: 1 }],
  ])('a schedule that nobody changes comes back as it was: %j', (schedule) => {
    // The daily, weekly and monthly ends here already have their purchase, so endWithPurchase has
    // to return their text untouched. An hourly end is never moved.
    expect(saved(schedule)).toEqual(schedule);
  });

  test('an end date from the calendar becomes the last purchase', () => {
    // The calendar hands over midnight, which is before the purchase at 10:00, so the end moves
    // forward to that hour.
    const day = writeEndDate(dayjs('2027-07-07').startOf('day'));
    expect(day).toBe(`2027-07-07T00:00:00${summer}`);
    expect(saved({ ...base, plan: 'daily' }, { daily: day }).end_date).toBe(`2027-07-07T10:00:00${summer}`);
    // The month picker hands over the end of the 28th. With purchases on the 10th, the end moves
    // back to the last second of that day.
    const month = writeEndDate(dayjs('2027-02-01').endOf('month'));
    expect(month).toBe(`2027-02-28T23:59:59${winter}`);
    expect(saved({ ...base, plan: 'monthly', date: 10 }, { monthly: month }).end_date).toBe(
      `2027-02-10T23:59:59${winter}`,
    );
  });
});

test('the end of a plan stays where it is when its owner travels', () => {
  travelTo('Asia/Jayapura');
  // Two hours further east this end reads 01:59:59 on the 11th. That is still within 24 hours of
  // the purchase on the 10th at 10:00, so the text stays.
  const monthly: DCASchedule = { ...base, plan: 'monthly', date: 10, end_date: '2027-10-10T23:59:59+07:00' };
  const daily: DCASchedule = { ...base, plan: 'daily', hour: 12, end_date: '2027-10-10T10:00:00+07:00' };
  expect([saved(monthly), saved(daily)]).toEqual([monthly, daily]);

  // Home again from New York and Kathmandu: the exchange tells day, hour and end by the clock of the one who asks.
  travelTo('Asia/Jakarta');
  // The monthly end is compared with 28 March first, which is still to come, and then with 28
  // February at 22:00, not quite 14 hours before it. The daily end is 15 minutes after its
  // purchase, within the one hour allowed.
  const abroad: DCASchedule[] = [
    { ...base, plan: 'monthly', hour: 22, date: 28, end_date: '2027-03-01T11:59:59+07:00' },
    { ...base, plan: 'daily', hour: 11, end_date: '2027-10-10T11:15:00+07:00' },
  ];
  // Passing saved to map directly would hand it the index as its ends.
  expect(abroad.map((schedule) => saved(schedule))).toEqual(abroad);
});

test('only what the chosen kind needs goes back', () => {
  const weekly: DCASchedule = { ...base, plan: 'weekly', day: 5, date: 25 };
  const ends = { weekly: '2027-07-09T10:00:00+07:00' };
  // The end is filed under weekly, so the daily plan has none, and day and date go back to 0.
  expect(saved(weekly, ends, 'daily')).toEqual({ ...base, plan: 'daily' });
  // Nothing was chosen for it yet.
  expect(saved(weekly, ends, 'hourly')).toEqual({ ...base, plan: 'hourly', interval: 1 });
});

test('kinds keep their order, and a monthly plan needs a day', () => {
  expect(offeredKinds(['hourly', 'end_of_month', 'daily'])).toEqual(['hourly', 'daily']);
  expect(offeredKinds(undefined)).toEqual([]);
  const isComplete = (date: number) =>
    createDynamicSchema('monthly').isValidSync(toValues({ ...base, plan: 'daily', date }, 'monthly'));
  // 0 is the date that other kinds of plan carry, and the monthly schema takes it as not chosen.
  expect([0, 1, 28].map(isComplete)).toEqual([false, true, true]);
});

test('a plan can end today while its purchase is still to come', () => {
  // The purchase is at 10. Once that hour has begun, today is closed, and the first day rolls over
  // into the next month.
  const at = (time: string) => firstEndDay(dayjs(`2027-10-31T${time}`), 10).format('YYYY-MM-DD');
  expect([at('09:15'), at('10:00'), at('23:59')]).toEqual(['2027-10-31', '2027-11-01', '2027-11-01']);
});
