import { smaller } from '../amounts.ts';
import type { Pair } from '../proMarkets.ts';

/** Futures are paid in dollars with six decimals. */
export const DOLLAR_DECIMALS = 6;

/** What a customer holds of a contract. */
export type Position = {
  contract: Pair;
  /** In the coin's smallest units; below zero for a short position. */
  units: bigint;
  /** What was paid for it; below zero for a short position, which was sold. */
  cost: bigint;
  /** Earned since it was opened, less fees. */
  realised: bigint;
  updated: number;
};

export const sizeOf = (units: bigint): bigint => (units < 0n ? -units : units);

/** Adds a trade, which is below zero for a sale, and says what it has earned. */
export function trade(position: Position, units: bigint, value: bigint): bigint {
  const isClosing = position.units !== 0n && position.units > 0n !== units > 0n;
  const closed = isClosing ? smaller(sizeOf(units), sizeOf(position.units)) : 0n;
  const cost = closed && (position.cost * closed) / sizeOf(position.units);
  const price = (value * closed) / sizeOf(units);
  position.cost += value - price - cost;
  position.units += units;
  return -price - cost;
}
