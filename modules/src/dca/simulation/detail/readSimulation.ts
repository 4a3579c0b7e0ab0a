import type { RouteParams } from 'packages/navigation';
import type { DCASimulationParams } from '../api';

type Simulated = NonNullable<RouteParams['DCADetailScreen']>;
type Given = { [Name in keyof Simulated]?: Simulated[Name] | string };

/** What the page was opened with. An address holds texts only, and may hold less than all; nothing is worked out then. */
export function readSimulation(given: Given = {}): (DCASimulationParams & { year: number }) | undefined {
  const { amount = '', currencyGroup, interval } = given;
  const startTimestamp = Number(given.startTimestamp);
  const endTimestamp = Number(given.endTimestamp);
  const year = Number(given.year);
  if (!/^\d+$/.test(amount) || !currencyGroup || !(startTimestamp < endTimestamp) || !(year > 0)) return undefined;
  if (interval !== 'week' && interval !== 'month') return undefined;
  return { amount, currencyGroup, interval, startTimestamp, endTimestamp, year };
}
