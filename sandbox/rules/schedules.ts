import { Refusal } from '../answers.ts';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const NO_END = '0001-01-01T00:00:00Z';

const kinds = ['hourly', 'daily', 'weekly', 'monthly'] as const;

/** When a plan buys, as the app writes it: hours and days are those of the customer's own clock. */
type Schedule = {
  plan: (typeof kinds)[number];
  hour: number;
  interval: number;
  day: number;
  date: number;
  end_date?: string;
};

/** The same, with the clock that is meant: so many hours ahead of UTC. */
export type Timetable = { schedule: Schedule; offset: number; end?: number };

export function readTimetable(sent: unknown, offset: number): Timetable {
  const schedule = { ...(sent as Schedule) };
  const { plan, hour, interval, day, date, end_date } = schedule;
  const end = end_date && end_date !== NO_END ? Date.parse(end_date) : undefined;
  const isWithin = (value: number, least: number, most: number) =>
    Number.isInteger(value) && value >= least && value <= most;
  const isSound =
    kinds.includes(plan) &&
    isWithin(hour, 0, plan === 'hourly' ? 24 : 23) &&
    (plan !== 'hourly' || [1, 2, 3, 4, 6, 8, 12].includes(interval)) &&
    (plan !== 'weekly' || isWithin(day, 0, 6)) &&
    (plan !== 'monthly' || isWithin(date, 1, 28)) &&
    !Number.isNaN(end);
  if (isSound) return { schedule, offset, end };
  throw new Refusal(400, 'err_dca_schedule', { en: 'Check the schedule.', id: 'Cek lagi jadwalnya.' });
}

/** The next purchase after a moment, whether or not the plan has ended by then. */
export function nextPurchase({ schedule, offset }: Timetable, after: number): number {
  const { plan, interval, day, date } = schedule;
  const first = schedule.hour % 24;
  const hours = Array.from({ length: 24 }, (_, hour) => hour).filter((hour) =>
    plan === 'hourly' ? hour % interval === first % interval : hour === first,
  );
  let midnight = Math.floor((after + offset * HOUR) / DAY) * DAY;
  for (;;) {
    const today = new Date(midnight);
    const isDay =
      (plan !== 'weekly' || today.getUTCDay() === day) && (plan !== 'monthly' || today.getUTCDate() === date);
    const next = hours.map((hour) => midnight + (hour - offset) * HOUR).find((time) => isDay && time > after);
    if (next !== undefined) return next;
    midnight += DAY;
  }
}

/** An hourly plan begins at its hour if that is still to come today, and with the next purchase otherwise. */
export function firstPurchase(timetable: Timetable, now: number): number {
  const { schedule, offset } = timetable;
  const midnight = Math.floor((now + offset * HOUR) / DAY) * DAY;
  const start = midnight + ((schedule.hour % 24) - offset) * HOUR;
  return schedule.plan === 'hourly' && start > now ? start : nextPurchase(timetable, now);
}

/** The schedule on the clock of whoever asks. */
export function scheduleIn({ schedule, offset: own, end }: Timetable, offset: number): Schedule {
  const end_date = end === undefined ? NO_END : inOffset(end, offset);
  if (offset === own) return { ...schedule, end_date };
  const hours = (schedule.hour % 24) + offset - own;
  const days = Math.floor(hours / 24);
  return {
    ...schedule,
    hour: Math.floor(hours - days * 24),
    day: schedule.plan === 'weekly' ? (schedule.day + days + 7) % 7 : schedule.day,
    // No plan names the last days of a month, which is where the first may land.
    date: schedule.plan === 'monthly' ? Math.min(28, Math.max(1, schedule.date + days)) : schedule.date,
    end_date,
  };
}

/** "2026-10-25T10:00:00+07:00" */
function inOffset(time: number, offset: number): string {
  const local = new Date(time + offset * HOUR).toISOString().slice(0, 19);
  if (!offset) return `${local}Z`;
  const minutes = Math.abs(offset * 60);
  const part = (value: number) => String(Math.floor(value)).padStart(2, '0');
  return `${local}${offset < 0 ? '-' : '+'}${part(minutes / 60)}:${part(minutes % 60)}`;
}
