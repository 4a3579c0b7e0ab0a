/*
 * Checks the pure steps between the app's plans and the exchange's: building a payload, reading a
 * schedule back, and ordering a list. The shared `schedule` and `plan` helpers give defaults, so
 * each case spells out what matters to it.
 */
import type { DCAPlan, DCASchedule } from './records';
import { readSchedule } from './schedule/wireSchedule';
import { sortDCAPlans } from './sortPlans';
import { toPlanPayload } from './toPlanPayload';

const schedule: DCASchedule = { plan: 'daily', hour: 9, interval: 0, day: 0, date: 0 };
const plan = (about: Partial<DCAPlan>) => ({ status: 'active', amount: '100000', schedule, ...about }) as DCAPlan;

test('a schedule keeps its hour on the way to the exchange and back, and an end that was never set is none', () => {
  const sent = (about: Partial<DCASchedule>) =>
    toPlanPayload({
      amount: '100000.00',
      asset: 'BTC',
      assets: [{ id: 1, allocation: 100 }],
      payment_method: 'IDRT',
      title: '',
      schedule: { ...schedule, ...about },
    });
  expect(sent({}).amount).toBe(100000);
  // Midnight of an hourly plan travels as 24, and reading turns it back into 0. Other hours, and
  // the 0 of a daily plan, go unchanged.
  expect(sent({ plan: 'hourly', hour: 0 }).schedule.hour).toBe(24);
  expect(sent({ plan: 'hourly', hour: 5 }).schedule.hour).toBe(5);
  expect(sent({ plan: 'daily', hour: 0 }).schedule.hour).toBe(0);
  expect(readSchedule(sent({ plan: 'hourly', hour: 0 }).schedule).hour).toBe(0);

  // `toEqual` overlooks undefined properties, so the end may be missing or undefined here, but not
  // null.
  expect(readSchedule({ ...schedule, end_date: '0001-01-01T00:00:00Z' })).toEqual(schedule);
  expect(readSchedule({ ...schedule, end_date: '2026-03-05T14:30:00+07:00' }).end_date).toBe(
    '2026-03-05T14:30:00+07:00',
  );
});

test('running plans come first, then the more frequent, then the larger', () => {
  const monthly = plan({ id: 'monthly', amount: '200000', schedule: { ...schedule, plan: 'monthly' } });
  const paused = plan({ id: 'paused', status: 'paused', schedule: { ...schedule, plan: 'hourly' } });
  const hourly = plan({ id: 'hourly', amount: '50000', schedule: { ...schedule, plan: 'hourly' } });
  const small = plan({ id: 'small', amount: '99000.00' });
  const large = plan({ id: 'large', amount: '250000' });
  // "small" has 99000.00 and "large" 250000: compared as text, "9" would beat "2" and swap them.
  expect(sortDCAPlans([monthly, paused, small, hourly, large]).map(({ id }) => id)).toEqual([
    'hourly',
    'large',
    'small',
    'monthly',
    'paused',
  ]);
});
