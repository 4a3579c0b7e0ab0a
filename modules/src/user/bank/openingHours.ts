const HOUR_MS = 3_600_000;

/** Banks carry transfers out from 6 to 21 o'clock in Jakarta, which is always 7 hours ahead of UTC. */
export function isOutsideBankHours(now = Date.now()): boolean {
  const time = (now + 7 * HOUR_MS) % (24 * HOUR_MS);
  return time < 6 * HOUR_MS || time > 21 * HOUR_MS;
}

/** Saturday or Sunday there. */
export const isWeekendOnGMT7 = (now = Date.now()): boolean => [0, 6].includes(new Date(now + 7 * HOUR_MS).getUTCDay());
