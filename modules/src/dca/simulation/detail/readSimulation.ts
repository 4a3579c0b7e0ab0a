import type { RouteParams } from 'packages/navigation';
import type { DCASimulationParams } from '../api';

type Given = Partial<NonNullable<RouteParams['DCADetailScreen']>>;

/** What the page was opened with. An address holds texts only, and may hold less than all; nothing is worked out then. */
export function readSimulation(given: Given = {}): (DCASimulationParams & { year: number }) | undefined {
  const { amount, currencyGroup, interval } = given;
  const [startTimestamp, endTimestamp, year] = [given.startTimestamp, given.endTimestamp, given.year].map(Number);
  const isWhole = /^\d+$/.test(amount ?? '') && currencyGroup && (interval === 'week' || interval === 'month');
  if (!isWhole || !(startTimestamp! < endTimestamp!) || !(year! > 0)) return undefined;
  return {
    amount: String(amount),
    currencyGroup,
    interval,
    startTimestamp: startTimestamp!,
    endTimestamp: endTimestamp!,
    year: year!,
  };
}
